import { CampaignMap } from '#blocks/LevelGround';

export default () => <CampaignMap scenery="map3_1" zenith="#0a0f30" />;

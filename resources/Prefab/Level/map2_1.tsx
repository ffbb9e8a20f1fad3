import { CampaignMap } from '#blocks/LevelGround';

export default () => <CampaignMap scenery="map2_1" zenith="#0b0e36" />;

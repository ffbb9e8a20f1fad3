import { CampaignMap } from '#blocks/LevelGround';

export default () => <CampaignMap scenery="map1_1" zenith="#0c0d34" />;

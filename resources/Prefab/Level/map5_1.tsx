import { CampaignMap } from '#blocks/LevelGround';

export default () => <CampaignMap scenery="map5_1" zenith="#140b2c" />;

import { CampaignMap } from '#blocks/LevelGround';

export default (place?: number) => <CampaignMap place={place} scenery="map5_1" zenith="#140b2c" />;

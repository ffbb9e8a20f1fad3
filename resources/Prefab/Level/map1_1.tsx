import { CampaignMap } from '#blocks/LevelGround';

export default (place?: number) => <CampaignMap place={place} scenery="map1_1" zenith="#0c0d34" />;

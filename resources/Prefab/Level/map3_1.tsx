import { CampaignMap } from '#blocks/LevelGround';

export default (place?: number) => <CampaignMap place={place} scenery="map3_1" zenith="#0a0f30" />;

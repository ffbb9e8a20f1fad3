import { CampaignMap } from '#blocks/LevelGround';

export default (place?: number) => <CampaignMap place={place} scenery="map4_1" zenith="#081030" />;

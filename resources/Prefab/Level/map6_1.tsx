import { CampaignMap } from '#blocks/LevelGround';

export default (place?: number) => <CampaignMap place={place} scenery="map6_1" zenith="#0c0620" />;

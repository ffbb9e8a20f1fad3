import { CampaignMap } from '#blocks/LevelGround';

export default () => <CampaignMap scenery="map4_1" zenith="#081030" />;

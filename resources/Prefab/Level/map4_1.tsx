import { CampaignMap } from '#blocks/LevelGround';

export default () => <CampaignMap scenery="map4_1" zenith="#081030" doors={[1900, 3600]} />;

import { CampaignMap } from '../../blocks/LevelGround';

export default () => <CampaignMap scenery="map4_1" doors={[1900, 3600]} />;

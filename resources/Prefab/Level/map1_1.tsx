import { CampaignMap } from '../../blocks/LevelGround';

export default () => <CampaignMap scenery="map1_1" doors={[1900, 3600]} />;

import { CampaignMap } from '../../blocks/LevelGround';

export default () => <CampaignMap scenery="map3_1" doors={[1900, 3600]} />;

import { CampaignMap } from '../../blocks/LevelGround';

export default () => <CampaignMap scenery="map5_1" doors={[1900, 3600]} />;

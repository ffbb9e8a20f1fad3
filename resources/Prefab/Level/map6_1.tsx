import { CampaignMap } from '#blocks/LevelGround';

export default () => <CampaignMap scenery="map6_1" zenith="#0c0620" />;

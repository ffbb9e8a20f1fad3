import { qualityBadges } from '#drawing/badges';

export default qualityBadges('en');

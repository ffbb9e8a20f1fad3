import { qualityBadges } from '#drawing/badges';

export default qualityBadges('zh_tw');

import { FightingHero } from '#blocks/Heroes';

export default () => <FightingHero figure="hero_8" />;

import { ShownHero } from '#blocks/Heroes';

export default () => <ShownHero figure="hero_3" />;

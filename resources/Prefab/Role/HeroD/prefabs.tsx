import { partners, ShownHero } from '#blocks/Heroes';

/** The same on the screens outside battle. */
export default Object.fromEntries(partners.map(figure => [figure, () => <ShownHero figure={figure} />]));

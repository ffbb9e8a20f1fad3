import { FightingHero, partners } from '#blocks/Heroes';

/** The hero and his partners in a fight. */
export default Object.fromEntries(partners.map(figure => [figure, () => <FightingHero figure={figure} />]));

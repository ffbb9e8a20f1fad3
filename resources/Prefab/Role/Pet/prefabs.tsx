import { Pet } from '#blocks/Pets';

const KINDS = 27;

/** All pets, `pet_<key>`. */
export default Object.fromEntries(
  Array.from({ length: KINDS }, (_, i) => `pet_${i + 1}`).map(figure => [figure, () => <Pet figure={figure} />]),
);

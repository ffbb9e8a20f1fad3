import { ShownDemon } from '#blocks/Demons';
import { demons } from '#blocks/demonBodies';

const bosses = ['b1', 'b2', 'b3', 'b4', 'b5', 'b6'];

/** The bosses as screens show them. */
export default Object.fromEntries(bosses.map(key => [key, () => <ShownDemon figure={key} {...demons[key]} />]));

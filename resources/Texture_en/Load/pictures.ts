import { gameTitle } from '#drawing/gameTitle';
import type { Pictures } from '#drawing/Picture';

export default { title: () => gameTitle('en') } satisfies Pictures;

import { Follow } from '#battle/Follow';

/** The darkness of the night, with a lit place that goes with the hero: a picture with a hole, larger than the screen. */
export class LightFollow extends Follow {}

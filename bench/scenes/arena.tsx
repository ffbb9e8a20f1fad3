/*
 * Puts the arena on a node of 750 by 1334, ready to be added to a game.
 */
import { Arena } from '#bench/arena/Arena';

export default () => <node name="arena" size={[750, 1334]} with={Arena} />;

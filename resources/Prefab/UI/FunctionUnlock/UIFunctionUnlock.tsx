import { Announce } from '#blocks/Announce';
import { UIFunctionUnlock } from '#hub/unlocks/UIFunctionUnlock';

export default () => <Announce with={UIFunctionUnlock} rays={0x9ff0d2} light={0x4fcfa0} />;

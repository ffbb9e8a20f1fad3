import { UIFunctionUnlock } from '../../../../src/hub/screens/UIFunctionUnlock';
import { Announce } from '../../../blocks/Announce';

export default () => <Announce with={UIFunctionUnlock} rays={0x9ff0d2} light={0x4fcfa0} />;

import { UIGetNewProp } from '../../../../src/talents/screens/UIGetNewProp';
import { Announce } from '../../../blocks/Announce';

export default () => <Announce with={UIGetNewProp} rays={0xd7a3ff} light={0x8c5cf0} />;

import { Announce } from '#blocks/Announce';
import { UIGetNewProp } from '#talents/screens/UIGetNewProp';

export default () => <Announce with={UIGetNewProp} rays={0xd7a3ff} light={0x8c5cf0} />;

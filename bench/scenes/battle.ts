import { startBattle } from '../battle';

export default startBattle;

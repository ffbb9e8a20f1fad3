import { UIFairyPanel } from '../../../../src/hub/screens/UIFairyPanel';
import { Screen } from '../../../blocks/Boards';

export default () => <Screen with={UIFairyPanel} />;

import { Screen } from '#blocks/Boards';
import { UIFairyPanel } from '#hub/screens/UIFairyPanel';

export default () => <Screen with={UIFairyPanel} />;

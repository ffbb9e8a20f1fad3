import { Screen } from '#blocks/Boards';
import { UIFairyPanel } from '#items/screens/UIFairyPanel';

export default () => <Screen with={UIFairyPanel} />;

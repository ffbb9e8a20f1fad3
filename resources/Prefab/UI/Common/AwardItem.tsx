import { WonItem } from '#blocks/Items';

export default () => <WonItem />;

import { ItemSlot } from '#blocks/Items';

export default () => <ItemSlot side={132} />;

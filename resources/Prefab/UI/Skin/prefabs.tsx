import { PartnerCard } from '#blocks/Partners';

/** Cells that the partner screen fills its list with. */
export default { skinItem: PartnerCard };

import { OfferCard } from '#blocks/Shop';

export default OfferCard;

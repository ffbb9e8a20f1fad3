/*
 * Shows a plain video offer with UITownTickets attached to it.
 */
import { VideoOffer } from '#blocks/Offers';
import { UITownTickets } from '#modes/tower/screens/UITownTickets';

export default () => <VideoOffer with={UITownTickets} title="UITownTickets_1" icon="Texture/PropIcon/icon_prop_dj_9" />;

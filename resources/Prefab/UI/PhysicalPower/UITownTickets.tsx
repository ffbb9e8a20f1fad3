import { UITownTickets } from '../../../../src/modes/screens/UITownTickets';
import { VideoOffer } from '../../../blocks/Offers';

export default () => <VideoOffer with={UITownTickets} title="UITownTickets_1" icon="Texture/PropIcon/icon_prop_dj_9" />;

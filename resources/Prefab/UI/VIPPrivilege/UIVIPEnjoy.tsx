import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { UIVIPEnjoy } from '#features/vip/screens/UIVIPEnjoy';
import { LanguageSprite } from '#frame/language/LanguageSprite';

export default () => (
  <Popup title="UIVIPEnjoy_1" size={[690, 900]} with={UIVIPEnjoy} closable={false} around="bg">
    <Sprite picture="Texture/ShoppingMall/wqbx_bg_2" size={[644, 200]} y={274} />
    <Puppet skeleton="spine/Role/People/masterToad" idle="idle" x={-198} y={186} scale={0.86} />
    <Sprite x={98} y={312} scale={0.86} with={[LanguageSprite, { dataID: 'VIPPrivilege/viptc_zi_2' }]} />
    <Words k="UIVIPEnjoy_2" fontSize={24} x={98} y={244} room={370} />
    <Words k="UIVIPEnjoy_3" look="gain" fontSize={24} x={98} y={208} room={370} />
    <Layout link="itemGroup" direction="column" gap={4} anchor={[0.5, 1]} y={164} width={620} />
    <PushButton link="ad" look="gold" k="UIVIPEnjoy_4" y={-376} size={[300, 96]} />
  </Popup>
);

import { Plaque, Popup } from '#blocks/Boards';
import { IconButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { UIBoxProbability } from '#features/shop/screens/UIBoxProbability';

/** The qualities one below the other, the rarest at the bottom. */
const Quality = ({ quality }: { quality: number }) => (
  <node y={98 - quality * 58}>
    <Sprite link="qualityBgGroup" picture={`Texture/Common/quality/ty_pzd_${quality}`} size={[492, 60]} />
    <Words link="qualityNameGroup" fontSize={26} align="left" x={-216} y={4} room={250} />
    <Words link="probabilityGroup" fontSize={28} align="right" x={216} y={4} room={130} />
  </node>
);

export default () => (
  <Popup size={[580, 866]} with={UIBoxProbability} closable={false} around="bg">
    <Sprite link="boxBg" picture="Texture/ShoppingMall/wqbx_bg_1" size={[540, 250]} y={226} />
    <Puppet link="boxImage" skeleton="spine/Effect/shopBoxes" x={-168} y={144} scale={0.8} />
    <Words link="boxLevel" look="headline" fontSize={62} x={96} y={226} />
    <IconButton link="left" picture={`${kit}arrow_left`} x={-12} y={226} />
    <IconButton link="right" picture={`${kit}arrow_right`} x={206} y={226} />
    {[1, 2, 3, 4, 5, 6, 7, 8].map(quality => (
      <Quality quality={quality} />
    ))}
    <Plaque width={470} y={424} />
  </Popup>
);

import { Bar } from '#blocks/Bars';
import { Board, Plaque, Screen } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { Purse } from '#blocks/Counters';
import { Lock } from '#blocks/Entries';
import { kit } from '#blocks/kit';
import { Landscape } from '#blocks/Landscape';
import { Badge, Hint } from '#blocks/Marks';
import { Keeper, Offers } from '#blocks/Shop';
import { Tab, Tabs } from '#blocks/Tabs';
import { Words } from '#blocks/Words';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { ShopBox } from '#features/shop/ShoppingMallDataManager';
import { BoxStand } from '#features/shop/screens/BoxStand';
import { OpenBoxItem } from '#features/shop/screens/OpenBoxItem';
import { UIShoppingMall } from '#features/shop/screens/UIShoppingMall';
import { VipIntegral } from '#features/vip/screens/VipIntegral';
import { RedPointType } from '#frame/types/RedPointType';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Spray } from '#frame/widgets/Spray';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { LockItem } from '#hub/unlocks/LockItem';

/** The board stands on the tabs of the hub; its upper edge is the counter. */
const FLOOR = 172;
const BOARD = 826;

interface OpeningProps {
  size: OpenBoxItem['size'];
  x: number;
}

const Opening = ({ size, x }: OpeningProps) => (
  <ButtonExt link="openBoxItemBtn buttons" size={[216, 100]} x={x} y={-112} with={[OpenBoxItem, { size }]}>
    <Sprite picture={`${kit}button_${size === 'video' ? 'gold' : 'jade'}`} size={[228, 112]} />
    <Words link="des" fontSize={25} y={20} room={190} />
    <Sprite link="boxAd" picture={`${kit}film`} size={[34, 34]} x={-58} y={-16} />
    <Sprite link="boxToken" size={[40, 40]} x={-58} y={-16} />
    <Sprite link="boxBuy" picture="Texture/Common/icon/ty_icon_6" size={[36, 36]} x={-58} y={-16} />
    <Words link="boxCount" fontSize={25} x={20} y={-16} room={126} />
    <Sprite link="red" picture={`${kit}red_point`} x={98} y={40} />
  </ButtonExt>
);

interface StandProps {
  link: string;
  box: ShopBox;
  k: string;
  y: number;
  feature?: FunctionType;
}

/** A taste of what may be inside. */
const inBoxes = {
  [ShopBox.Weapon]: [1, 5, 9, 11, 14, 17].map(weapon => `Texture/WeaponIcon/weapon_${weapon}_${(weapon % 5) + 2}`),
  [ShopBox.Spell]: [1, 2, 5, 7, 10, 13].map(spell => `Texture/DaoismIcon/icon_daoism_${spell}`),
};

const Stand = ({ link, box, k, y, feature }: StandProps) => (
  <node y={y} with={feature ? [LockItem, { functionType: feature }] : []}>
    <node link={link} with={[BoxStand, { box }]}>
      <Sprite picture={`Texture/ShoppingMall/wqbx_bg_${box}`} size={[680, 220]} y={56} />
      <Puppet link="anim" skeleton="spine/Effect/shopBoxes" x={-214} y={-32} scale={0.84} />
      <Spray link="spray" pictures={inBoxes[box]} x={-214} y={60} />
      <Words k={k} look="headline" fontSize={44} align="left" x={-84} y={122} room={240} />
      <Words link="level" fontSize={28} align="left" x={-84} y={76} room={100} />
      <PushButton link="issue" look="violet" k="UIShoppingMall_6" size={[124, 66]} fontSize={24} x={250} y={112} />
      <Bar link="scheduleBar" caption="scheduleLabel" width={388} x={112} y={36} height={26} />
      <Opening size="video" x={-226} />
      <Opening size="one" x={0} />
      <Opening size="ten" x={226} />
    </node>
    {!!feature && (
      <Lock size={[690, 330]}>
        <Sprite picture={`${kit}plate`} tint={0x1a1230} opacity={190} size={[690, 336]} y={2} />
      </Lock>
    )}
  </node>
);

const inside = { left: 0, right: 0, top: 122, bottom: 26 };

export default () => (
  <Screen with={UIShoppingMall}>
    <Landscape scenery="map1_1" />
    <node size={[738, BOARD]} edges={{ bottom: FLOOR, centerX: 0 }}>
      <Keeper link="keeper" y={BOARD / 2 - 18} />
      <Board size={[738, BOARD]}>
        <Plaque title="UIMain_1" width={340} y={BOARD / 2 - 8} />
        <Tabs edges={{ top: 56, centerX: 0 }}>
          <Tab k="UIShoppingMall_1" size={[224, 62]}>
            <Badge type={RedPointType.BoxShop} x={98} y={18} />
          </Tab>
          <Tab k="UIShoppingMall_2" size={[224, 62]}>
            <Badge type={RedPointType.PropShop} x={98} y={18} />
          </Tab>
          <Tab k="UIShoppingMall_3" size={[224, 62]}>
            <Badge type={RedPointType.VIPShop} x={98} y={18} />
          </Tab>
        </Tabs>
        <node link="counters" edges={inside}>
          <Stand link="weaponBox" box={ShopBox.Weapon} k="UIShoppingMall_4" y={170} />
          <Stand
            link="spellBox"
            box={ShopBox.Spell}
            k="UIShoppingMall_5"
            y={-164}
            feature={FunctionType.TaoistMagicBox}
          />
        </node>
        <node link="counters" edges={inside}>
          <Offers link="everydayShop" shop={2} edges={{ top: 0, bottom: 0, centerX: 0 }} />
        </node>
        <node link="counters" edges={inside}>
          <Offers link="vipShop" shop={3} edges={{ top: 0, bottom: 0, centerX: 0 }} />
        </node>
      </Board>
    </node>
    <Purse first={{ with: VipIntegral, icon: 'Texture/PropIcon/gbsd_icon_1' }} />
    <Hint />
  </Screen>
);

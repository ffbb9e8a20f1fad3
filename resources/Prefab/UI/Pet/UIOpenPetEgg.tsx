/*
 * Lays out the popup for hatching pet eggs: three kinds to choose from, the chosen egg at large
 * with arrows beside it, its level and odds, and the hatch buttons. UIOpenPetEgg sits on the
 * popup, and the kinds form one ToggleGroup. Links for each kind are put together from its name,
 * so the list of names in the popup decides which links exist.
 */
import { Bar } from '#blocks/Bars';
import { Plate, Popup, Sheet } from '#blocks/Boards';
import { OddsButton, PushButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { ToggleGroup } from '#engine/controls/Toggle';
import type { NodeProps } from '#engine/jsx-runtime';
import { Sprite } from '#engine/visuals/Sprite';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { Flotage } from '#frame/widgets/Flotage';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { Turning } from '#frame/widgets/Turning';
import { PetEggItem } from '#pets/screens/PetEggItem';
import { UIOpenPetEgg } from '#pets/screens/UIOpenPetEgg';

/**
 * The widest row, three choices of 204 in steps of 214, takes 632 and so stays inside the 706.
 */
const BOARD = [706, 1120] as const;
/**
 * Ten less than the step of 214 between choices. The lit frame is wider, 212, and just fits into
 * that step without meeting its neighbour.
 */
const CHOICE = [204, 156] as const;
/**
 * At 158 to either side of the middle, two buttons of 296 leave a gap of 20.
 */
const HATCH = [296, 98] as const;

/**
 * The props come after the picture, so a caller sets place and link and could even replace the
 * picture itself.
 */
const Mark = (props: NodeProps) => <Sprite picture={`${kit}red_point`} {...props} />;

/**
 * The kind numbers both the egg picture and the caption, and the name starts two links: middle
 * gives middleCount and middleRed. Kinds have to stay within 1 to 3, since the captions from
 * UIOpenPetEgg_4 on belong to other parts of the popup.
 */
const Choice = ({ kind, name, x }: { kind: number; name: string; x: number }) => (
  <ToggleExt link="toggleGroup" size={CHOICE} x={x}>
    <Plate size={CHOICE} />
    <Sprite link="lit" picture={`${kit}chosen`} size={[212, 158]} y={5} />
    <Sprite picture={`Texture/Pet/PetEgg/cwd_icon_${kind}`} size={[92, 92]} y={22} />
    <Words link={`${name}Count`} fontSize={24} align="right" x={88} y={0} />
    <Words k={`UIOpenPetEgg_${kind}`} fontSize={20} lineHeight={1} y={-42} room={176} wrap />
    <Mark link={`${name}Red`} x={88} y={66} />
  </ToggleExt>
);

/**
 * Only the egg picture is inside the floating node, so the glow, the texts and the arrows hold
 * still. The arrow buttons measure 110 by 200 around pictures of 80, which gives a finger more
 * room than the eye sees.
 */
const Chosen = () => (
  <node y={152}>
    <Sprite picture={`${kit}rays`} size={[440, 440]} tint={0xffb35a} opacity={150} with={Turning} />
    <Sprite picture={`${kit}glow`} glow size={[360, 360]} tint={0xff9a4a} opacity={160} />
    <node with={Flotage}>
      <Sprite link="eggIcon" size={[232, 232]} y={-10} />
    </node>
    <Words link="eggName" look="title" fontSize={40} y={140} room={480} />
    <Words link="useCount" fontSize={25} y={-136} room={480} />
    <ButtonExt link="leftBtn" size={[110, 200]} x={-270}>
      <Sprite link="leftSptire" picture={`${kit}arrow_left`} size={[80, 80]} />
    </ButtonExt>
    <ButtonExt link="rightBtn" size={[110, 200]} x={270}>
      <Sprite link="rightSprite" picture={`${kit}arrow_right`} size={[80, 80]} />
    </ButtonExt>
  </node>
);

/**
 * The four odds fill two rows from left to right: 0 and 2 stand at -152, 1 and 3 at 152, and the
 * first two are the upper row. Tiles of 296 in columns 304 apart leave 8 between them, while the
 * row step of 62 equals their height, so the rows touch.
 */
const Odds = () => (
  <Sheet size={[650, 268]} y={-154}>
    <Words link="eggLevel" look="paper" fontSize={30} align="left" x={-296} y={88} room={110} />
    <Bar link="scheduleBar" caption="scheduleLabel" width={380} height={28} x={20} y={88} />
    <OddsButton x={268} y={86} />
    <Words k="UIOpenPetEgg_4" look="paper" fontSize={24} y={38} room={600} />
    {[0, 1, 2, 3].map(i => (
      <PetEggItem link="petEggGroup" x={i % 2 ? 152 : -152} y={i < 2 ? -16 : -78}>
        <Sprite link="bg" picture="Texture/Common/quality/ty_pzd_1" size={[296, 62]} y={-3} />
        <Words link="probabilityName" fontSize={24} align="left" x={-126} room={140} />
        <Words link="probability" fontSize={24} align="right" x={126} room={110} />
      </PetEggItem>
    ))}
  </Sheet>
);

/**
 * Names and kinds come from one list: index 0 becomes kind 1 at x -214, index 2 kind 3 at 214. The
 * tenfold and the ad button have the same place and size, so they should not be shown together.
 * Marks and the residue text are children of their buttons and so disappear with them.
 */
export default () => (
  <Popup with={UIOpenPetEgg} title="UIPet_3" size={BOARD} closable={false} around="bg">
    <node y={408} with={ToggleGroup}>
      {['primary', 'middle', 'advanced'].map((name, i) => (
        <Choice kind={i + 1} name={name} x={(i - 1) * 214} />
      ))}
    </node>
    <Chosen />
    <Odds />
    <Words link="freeTime" look="gain" fontSize={25} x={-158} y={-320} room={290} />
    <PushButton link="hatch" k="UIOpenPetEgg_5" size={HATCH} fontSize={30} x={-158} y={-400}>
      <Mark link="hatchRed" x={138} y={38} />
    </PushButton>
    <PushButton link="tenHatch" look="jade" k="UIOpenPetEgg_6" size={HATCH} fontSize={30} x={158} y={-400}>
      <Mark link="tenHatchRed" x={138} y={38} />
    </PushButton>
    <PushButton link="adHatch" look="gold" size={HATCH} x={158} y={-400}>
      <Words link="adHatchLabel" outline="#8f4520" fontSize={30} lineHeight={1} x={30} y={4} room={200} wrap />
      <Words link="residue" fontSize={23} y={-76} room={280} />
    </PushButton>
  </Popup>
);

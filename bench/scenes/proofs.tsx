/*
 * Lays out small cases whose result can be worked out beforehand, with names on the spots to look
 * at. The mask is 60 wide, so it reaches 30 to each side: the point at 20 is uncovered, the one at
 * 40 cut. The bar is 200 wide and half filled from the left, which puts -40 in the full part and
 * 40 in the empty one. Half opacity inside half opacity leaves about a quarter, 0.502 × 0.502 ≈
 * 0.25. Moving or resizing a piece shifts the spots that go with it.
 */
import { Screen } from '#blocks/Boards';
import { kit } from '#blocks/kit';
import { Button } from '#engine/controls/Button';
import { EditBox } from '#engine/controls/EditBox';
import { ScrollView } from '#engine/controls/ScrollView';
import { Label } from '#engine/visuals/Label';
import { Mask } from '#engine/visuals/Mask';
import { Plain } from '#engine/visuals/Plain';
import { Sprite } from '#engine/visuals/Sprite';

/**
 * The colour due at plain, front and mirrored; the place called grey starts from it as well.
 */
const green = '#30a060';
/**
 * Shows up where green is due if the priorities or the mirroring fail.
 */
const blue = '#3060c0';
/**
 * Larger than the mask on purpose of the case: 20 must be cut off on every side.
 */
const box = [100, 100] as const;
/** Pictures on a sheet each: with them, more sheets are seen than the graphics card has places to spare. */
const pictures = [
  ...['AdvanceNotice/tgyg_bg_3', 'Air/drop', 'BG/night/halo', 'BG/night/moon', 'Film/rope', 'PropIcon/icon_prop_dj_31'],
  ...['GemCompound/GemIcon/gdbs_icon_6', 'PetSkillIcon/icon_pet_skill_help_2', 'RoleEquip/AttachQuickIcon/fl_icon_28'],
  ...['RoleEquip/EquipContrast/zbdb_icon_1', 'RoleEquip/GrowUp/djcz_icon_1', 'RoleGeniusIcon/icon_genius_28'],
  ...['ShoppingMall/sold_out', 'TownTower/ytsd_icon_1', 'TownTower/zyt_zi_1', 'VIPPrivilege/viptc_zi_2'],
];

/** Places whose colours and touches a test knows beforehand. */
export default () => (
  <Screen>
    {pictures.map((picture, i) => (
      <Sprite picture={`Texture/${picture}`} x={40 * i - 300} y={620} size={[30, 30]} />
    ))}
    <Plain name="plain" color={green} size={box} x={-300} y={500} />
    <Plain name="grey" color={green} size={box} x={-180} y={500} grey />
    <node opacity={128} x={-60} y={500}>
      <Plain color="#000000" size={box} />
      <node opacity={128}>
        <Plain name="quarter" color="#ffffff" size={box} />
      </node>
    </node>
    <node x={60} y={500}>
      <Plain name="front" color={green} size={box} priority={2} />
      <Plain color={blue} size={box} priority={1} />
    </node>
    <node x={250} y={500} scale={[-2, 1]}>
      <Plain name="mirrored" color={green} size={[40, 100]} x={-25} />
      <Plain color={blue} size={[40, 100]} x={25} />
    </node>
    <Mask x={-300} y={380} size={[60, 60]}>
      <Plain color={green} size={box} />
      <node name="uncovered" x={20} />
      <node name="cut" x={40} />
    </Mask>
    <Sprite
      picture={`${kit}bar_green`}
      x={-60}
      y={380}
      size={[200, 60]}
      fill={{ direction: 'right', start: 0, range: 0.5 }}
    >
      <node name="full" x={-40} />
      <node name="empty" x={40} />
    </Sprite>
    <Button name="button" y={200} size={[300, 100]}>
      <Plain color={blue} size={[300, 100]} />
      <Label name="pressed" text="0" />
    </Button>
    <ScrollView name="list" y={-150} size={[400, 100]}>
      <node link="content" size={[400, 500]} />
    </ScrollView>
    <EditBox name="field" y={0} size={[400, 80]} with={[Plain, { color: '#2a1a52' }]}>
      <Label link="words" />
      <Label link="hint" text="Your name" />
    </EditBox>
  </Screen>
);

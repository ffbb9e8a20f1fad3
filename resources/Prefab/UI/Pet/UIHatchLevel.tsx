/*
 * Shows a table of hatching chances for one level at a time, with arrows on both sides of the
 * level to step through them. Three egg pictures head the columns, and eight rows each hold a name
 * and three chances. UIHatchLevel sits on the popup, and HatchLevelItem wraps each row.
 */
import { Popup } from '#blocks/Boards';
import { IconButton } from '#blocks/Buttons';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { HatchLevelItem } from '#pets/screens/HatchLevelItem';
import { UIHatchLevel } from '#pets/screens/UIHatchLevel';

/**
 * Half the height is 465, which bounds the y of everything inside: the heading stands at 364, the
 * closing note at -380.
 */
const BOARD = [690, 930] as const;
/**
 * The height of 66 goes with the step of 68 between rows, leaving a gap of 2.
 */
const ROW = [610, 66] as const;
/** Middles of the columns of the three eggs. */
const COLUMNS = [-60, 90, 240];

/**
 * Rows run from 190 down to 190 - 7 * 68 = -286. The chances in a row are made in the order of
 * COLUMNS, the same order that numbers the egg pictures from 1, so the first chance stands under
 * the first egg. Columns are 150 apart with a text room of 130, which keeps neighbours from
 * touching.
 */
export default () => (
  <Popup with={UIHatchLevel} title="UIHatchLevel_1" size={BOARD} paper closable={false} around="bg">
    <Words link="level" look="paper" fontSize={36} y={364} />
    <IconButton link="leftBtn" picture={`${kit}arrow_left`} x={-130} y={364} />
    <IconButton link="rightBtn" picture={`${kit}arrow_right`} x={130} y={364} />

    <Words k="UIHatchLevel_3" look="paper" fontSize={26} x={-217} y={276} room={150} />
    {COLUMNS.map((x, i) => (
      <Sprite picture={`Texture/Pet/PetEgg/cwd_icon_${i + 1}`} size={[92, 92]} x={x} y={276} />
    ))}
    {Array.from({ length: 8 }, (_, i) => (
      <HatchLevelItem link="hatchLevelGroup" y={190 - i * 68}>
        <Sprite link="bg" picture="Texture/Common/quality/ty_pzd_1" size={ROW} y={-3} />
        <Sprite picture={`${kit}chip`} size={[436, 50]} x={82} />
        <Words link="hatchName" fontSize={25} x={-217} room={146} />
        {COLUMNS.map(x => (
          <Words link="probabilities" fontSize={26} x={x} room={130} />
        ))}
      </HatchLevelItem>
    ))}
    <Words k="UIHatchLevel_2" look="story" fontSize={23} y={-380} room={590} wrap />
  </Popup>
);

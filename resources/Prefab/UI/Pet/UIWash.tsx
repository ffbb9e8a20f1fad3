/*
 * Lays out a table of eight rows, each with a picture, a name and two chances: at the present
 * level and at the next.
 */
import { Popup } from '#blocks/Boards';
import { kit } from '#blocks/kit';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';
import { UIWash } from '#pets/screens/UIWash';
import { WashItem2 } from '#pets/screens/WashItem2';

const BOARD = [660, 790] as const;
/**
 * Rows are 68 apart, so a height of 66 leaves a gap of 2.
 */
const ROW = [580, 66] as const;
/** Middles of the columns: now, and at the next level. */
const COLUMNS = [40, 204];

/**
 * Rows run from y 196 down to 196 - 7 * 68 = -280. Both chances in a row share the link
 * probabilities, so the order of COLUMNS decides which comes first.
 */
export default () => (
  <Popup with={UIWash} title="UIWash_1" plaque={450} size={BOARD} paper closable={false} around="bg">
    <Words link="presentLevel" look="paper" fontSize={22} lineHeight={1} x={COLUMNS[0] - 10} y={268} room={160} wrap />
    <Words link="nextLevel" look="paper" fontSize={22} lineHeight={1} x={COLUMNS[1]} y={268} room={160} wrap />
    {Array.from({ length: 8 }, (_, i) => (
      <WashItem2 link="washGroup" y={196 - i * 68}>
        <Sprite link="bg" picture="Texture/Common/quality/ty_pzd_1" size={ROW} y={-3} />
        <Sprite picture={`${kit}chip`} size={[334, 50]} x={118} />
        <Sprite link="hatchIcon" size={[80, 52]} x={-240} />
        <Words link="hatchName" fontSize={24} x={-130} room={134} />
        {COLUMNS.map(x => (
          <Words link="probabilities" fontSize={26} x={x} room={140} />
        ))}
      </WashItem2>
    ))}
  </Popup>
);

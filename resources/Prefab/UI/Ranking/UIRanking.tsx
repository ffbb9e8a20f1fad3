/*
 * Lays out the ranking as a scrolling list. The list gets Row as its itemPrefab, the function
 * itself and not a finished row, so it can build rows when it needs them. Each row has its own
 * RankingItem.
 */
import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { ItemSlot } from '#blocks/Items';
import { Words } from '#blocks/Words';
import type { NodeProps } from '#engine/jsx-runtime';
import { Mask } from '#engine/visuals/Mask';
import { Sprite } from '#engine/visuals/Sprite';
import { RankingItem } from '#features/ranking/screens/RankingItem';
import { UIRanking } from '#features/ranking/screens/UIRanking';
import { ScrollList } from '#frame/widgets/ScrollList';

const ROW = [650, 236] as const;

/**
 * Centres the slots around the middle of the background. With two slots x is -41 and 41; with five
 * it runs from -164 to 164. Each slot gets the same link, so only order tells them apart.
 */
const Group = ({ x, width, slots, link }: NodeProps & { width: number; slots: number; link: string }) => (
  <node x={x} y={-8}>
    <Sprite link="schoolBg" size={[width, 106]} />
    {Array.from({ length: slots }, (_, i) => (
      <ItemSlot link={link} side={76} x={(i - (slots - 1) / 2) * 82} y={3} />
    ))}
  </node>
);

/**
 * The two groups span -309 to -123 and -115 to 311, so a change to a width or a slot count needs a
 * new x as well.
 */
const Row = () => (
  <node size={ROW} with={RankingItem}>
    <Sprite link="bg" size={ROW} />
    <Sprite link="trophy" size={[74, 74]} x={-276} y={74} />
    <Words link="rankingName" fontSize={28} align="left" x={-232} y={76} room={250} />
    <Words link="heat" rich fontSize={21} align="right" x={304} y={76} room={290} />
    <Group link="weaponGroup" width={186} slots={2} x={-216} />
    <Group link="propGroup" width={426} slots={5} x={98} />
    <PushButton link="talent" look="violet" k="UIRanking_2" size={[210, 62]} x={-110} y={-82} />
    <PushButton link="apply" look="gold" k="UIRanking_3" size={[210, 62]} x={120} y={-82} />
  </node>
);

/**
 * The content is anchored at its top and has no height here, since that depends on the rows.
 */
export default () => (
  <Popup title="UIRanking_1" size={[716, 1160]} with={UIRanking}>
    <ScrollList link="InfiniteScroll" size={[660, 1030]} y={-20} itemPrefab={Row} with={Mask}>
      <node link="content" anchor={[0.5, 1]} width={660} />
    </ScrollList>
  </Popup>
);

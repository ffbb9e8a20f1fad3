/*
 * Announces a new prop in violet light, with a wrapped description that keeps 30 clear on both
 * sides.
 */
import { Announce } from '#blocks/Announce';
import { Sheet } from '#blocks/Boards';
import { Words } from '#blocks/Words';
import { UIGetNewProp } from '#spells/screens/UIGetNewProp';

export default () => (
  <Announce with={UIGetNewProp} rays={0xd7a3ff} light={0x8c5cf0}>
    <Sheet size={[600, 150]}>
      <Words link="des" look="story" rich fontSize={25} lineHeight={1.2} room={540} wrap />
    </Sheet>
  </Announce>
);

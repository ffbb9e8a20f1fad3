/*
 * Lays out a scrolling tower of talents above a plate that describes one of them.
 */
import { Plate, Popup } from '#blocks/Boards';
import { Words } from '#blocks/Words';
import { ScrollView } from '#engine/controls/ScrollView';
import { Mask } from '#engine/visuals/Mask';
import { UIRankingGenius } from '#features/ranking/screens/UIRankingGenius';

/**
 * The content is anchored at its bottom, so the tower grows upward. Its three groups start empty
 * and are filled at run time; lines come before skills so that the icons lie over them.
 */
export default () => (
  <Popup title="UIRoleGenius_3" size={[690, 1160]} with={UIRankingGenius}>
    <ScrollView link="tower" size={[640, 800]} y={96} with={Mask}>
      <node link="content" anchor={[0.5, 0]} width={640}>
        <node link="levels" />
        <node link="lineGroup" />
        <node link="skillGroup" />
      </node>
    </ScrollView>
    <Plate size={[640, 230]} y={-432}>
      <Words link="geniusName" look="title" fontSize={32} y={82} room={600} />
      <Words link="geniusDes" rich fontSize={23} y={16} room={600} wrap />
      <Words link="geniusHint" look="dim" fontSize={21} y={-74} room={600} />
    </Plate>
  </Popup>
);

import { UIFlutterText } from '#battle/floatingTexts/UIFlutterText';
import { Words } from '#blocks/Words';

export default () => (
  <node with={UIFlutterText}>
    <Words link="text" fontSize={36} />
  </node>
);

import { UIBattleFail } from '#battle/screens/UIBattleFail';
import { Plate, Sheet } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { LootBox } from '#blocks/LootBox';
import { Hint } from '#blocks/Marks';
import { Result } from '#blocks/Results';
import { Words } from '#blocks/Words';
import { Sprite } from '#engine/visuals/Sprite';

interface WayProps {
  link: string;
  icon: string;
  /** Keys of the way's name and of what it brings. */
  name: string;
  gain: string;
  y: number;
  /** The first one is what helps most. */
  look?: 'red' | 'jade';
}

const Way = ({ link, icon, name, gain, y, look = 'jade' }: WayProps) => (
  <Plate y={y} size={[584, 116]}>
    <Sprite picture={`Texture/Main/${icon}`} size={[78, 78]} x={-238} />
    <Words k={name} fontSize={27} align="left" x={-188} y={29} room={300} />
    <Words k={gain} rich look="dim" fontSize={19} align="left" x={-188} y={-18} room={304} lineHeight={1.05} wrap />
    <PushButton link={link} look={look} k="UIAdvanceNotice_2" x={204} size={[156, 84]} />
  </Plate>
);

export default () => (
  <Result with={UIBattleFail} headline="UIBattleFail_8" size={[662, 720]}>
    <Sheet y={222} size={[606, 210]} />
    <LootBox y={222} scale={0.66} size={[903, 312]} />
    <Words k="UIBattleFail_1" fontSize={24} y={88} room={590} />
    <Way link="roleTo" icon="page_2" name="UIBattleFail_2" gain="UIBattleFail_3" y={10} look="red" />
    <Way link="openBox" icon="page_1" name="UIBattleFail_4" gain="UIBattleFail_5" y={-116} />
    <Way link="goPet" icon="function_11" name="UIBattleFail_6" gain="UIBattleFail_7" y={-242} />
    <Hint />
  </Result>
);

/*
 * Lays out the full-screen drawing of a pet in two stages: an egg to tap, then the new pet with
 * its light, name, quality and special skill. Both stages are in the tree from the start under the
 * links firstInterface and secondInterface, and nothing here picks between them. The choice
 * buttons and the skip tick stand outside both, so hiding a stage leaves them alone. UIPetDrawCard
 * is the class attached to the screen.
 */
import { Around, Plaque, Screen, Shade, Sheet } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { everywhere } from '#blocks/everywhere';
import { kit } from '#blocks/kit';
import { Tick } from '#blocks/Tick';
import { Words } from '#blocks/Words';
import { Layout } from '#engine/controls/Layout';
import { Puppet } from '#engine/skeleton/Puppet';
import { Sprite } from '#engine/visuals/Sprite';
import { Glide } from '#frame/widgets/Glide';
import { Turning } from '#frame/widgets/Turning';
import { PetPlace } from '#pets/screens/PetPlace';
import { UIPetDrawCard } from '#pets/screens/UIPetDrawCard';

/** Where pets stand, and the middle of their light. */
const GROUND = 20;
/**
 * The rays, the large glow and the fanfare share this height and so stay concentric, 180 above the
 * pet's feet.
 */
const LIGHT = 200;
const SHEET = [670, 262] as const;

const Egg = () => (
  <node link="firstInterface" edges={everywhere}>
    <Around link="firstBtn" />
    <Sprite picture={`${kit}glow`} glow size={[1000, 1000]} tint={0xff9a4a} opacity={150} />
    <Puppet link="petEggOpen" skeleton="spine/Effect/petEgg" y={-130} scale={1.5} />
    <Words k="UIPetDrawCard_1" look="dim" fontSize={27} y={-420} />
  </node>
);

/**
 * The description is anchored at its top left, so longer text grows downward from y 2 and never up
 * into the skill name. Frame and icon share a centre, which leaves 17 of the 112 frame visible on
 * each side of the 78 icon.
 */
const Special = () => (
  <Sheet size={SHEET} y={-308}>
    <Words link="temper" look="story" fontSize={28} lineHeight={1.1} y={82} room={610} wrap />
    <Sprite link="skillFrame" size={[112, 112]} x={-258} y={-42} />
    <Sprite link="skillIcon" size={[78, 78]} x={-258} y={-42} />
    <Words link="skillName" look="paper" fontSize={28} align="left" x={-188} y={22} room={500} />
    <Words
      link="skillDes"
      look="story"
      rich
      fontSize={25}
      lineHeight={1.1}
      align="left"
      anchor={[0, 1]}
      x={-188}
      y={2}
      room={510}
      wrap
    />
  </Sheet>
);

/**
 * The pet's wrapper glides from scale 0.2 to 1, overshooting a little through backOut. PetPlace
 * keeps its own scale of 3 inside, so the pet goes from 0.6 to 3 in effect and the two scales can
 * be tuned apart.
 */
const NewPet = () => (
  <node link="secondInterface" edges={everywhere}>
    <Sprite link="rays" picture={`${kit}rays`} size={[1500, 1500]} y={LIGHT} with={Turning} />
    <Sprite picture={`${kit}glow`} glow size={[760, 760]} y={LIGHT} tint={0xffd98a} opacity={140} />
    <Around link="closeSecond" leadsOn>
      <Words k="UIPetDrawCard_3" look="dim" fontSize={25} y={-470} />
    </Around>
    <Puppet link="petEggOpen2" skeleton="spine/Effect/fanfare" y={LIGHT} scale={1.3} />
    <Plaque title="UIPetDrawCard_2" width={480} y={508} />
    <Sprite picture={`${kit}glow`} glow size={[620, 130]} y={GROUND} tint={0xffd98a} opacity={150} />
    <node y={GROUND} scale={0.2} with={[Glide, { scale: 1, seconds: 0.35, easing: 'backOut' }]}>
      <PetPlace link="petPos" scale={3} />
    </node>
    <Words link="petName" look="headline" fontSize={64} y={-62} room={640} />
    <Sprite link="qualityBg" size={[150, 50]} y={-134} />
    <Special />
  </node>
);

/**
 * With both buttons shown, the row is 300 + 20 + 230 = 550 wide.
 */
const Choices = () => (
  <Layout link="choices" gap={20} height={90} y={-542}>
    <PushButton link="again" look="violet" k="UIPetDrawCard_5" size={[300, 84]} fontSize={27}>
      <Sprite link="againEgg" size={[76, 76]} x={-102} y={8} />
      <Words link="againCount" fontSize={25} x={-80} y={-18} />
    </PushButton>
    <PushButton link="thirdlyBtn" look="jade" k="UIPetDrawCard_6" size={[230, 84]} fontSize={27} />
  </Layout>
);

export default () => (
  <Screen with={UIPetDrawCard}>
    <Shade />
    <Shade opacity={200} />
    <Egg />
    <NewPet />
    <Choices />
    <Tick width={280} link="skipToggle" k="UIPetDrawCard_4" y={-622} />
  </Screen>
);

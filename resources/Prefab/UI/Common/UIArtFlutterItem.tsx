import { ArtFlutterItem } from '#battle/floatingTexts/ArtFlutterItem';
import { UIArtFlutterItem } from '#battle/floatingTexts/UIArtFlutterItem';
import { Label } from '#engine/visuals/Label';
import { LanguageLabel } from '#frame/language/LanguageLabel';

interface Look {
  fontSize: number;
  /** From the top of the letters to their foot. */
  colors: readonly string[];
  outline?: string;
}

const looks = {
  plain: { fontSize: 40, colors: ['#ffffff', '#f4ead0'] },
  wound: { fontSize: 40, colors: ['#ffe0d0', '#f0413a'] },
  critWound: { fontSize: 50, colors: ['#ffe0d0', '#f0413a'], outline: '#3a0f1a' },
  crit: { fontSize: 66, colors: ['#fff3a0', '#ffb52e', '#e8501e'], outline: '#3a0f1a' },
  pet: { fontSize: 40, colors: ['#ffe6ff', '#d464ff'] },
  block: { fontSize: 38, colors: ['#f2f6ff', '#9aa6c8'] },
  shield: { fontSize: 38, colors: ['#e6fbff', '#5cc9e6'] },
  gain: { fontSize: 42, colors: ['#eaffc8', '#4fd06a'], outline: '#0c3a2a' },
  experience: { fontSize: 36, colors: ['#fff7c8', '#ffd65a'] },
  energy: { fontSize: 40, colors: ['#d8fff4', '#35c9b4'], outline: '#0c3a48' },
} satisfies Record<string, Look>;

const styled = ({ fontSize, colors, outline = '#1a1230' }: Look) => ({
  font: 'title' as const,
  fontSize,
  gradient: colors,
  outline: { color: outline, width: fontSize * 0.16 },
});

const Word = ({ look, k, scale = 1, ...place }: { look: Look; k: string; scale?: number; x?: number; y?: number }) => (
  <Label {...styled({ ...look, fontSize: look.fontSize * scale })} {...place} with={[LanguageLabel, { dataID: k }]} />
);

/** A number, with an optional word above or before it, and the signs of large numbers behind it. */
const Count = ({ link, look, word, wordY = 0 }: { link: string; look: Look; word?: string; wordY?: number }) => (
  <node link={link} with={ArtFlutterItem}>
    {word && <Word look={look} k={word} scale={0.6} y={wordY} />}
    <Label link="wordart" {...styled(look)} />
    <node link="unit">
      <node link="calculate">
        <Word look={look} k="FloatExtension_4" scale={0.7} x={look.fontSize * 0.45} />
      </node>
      <node link="thousand">
        <Word look={look} k="FloatExtension_3" scale={0.7} x={look.fontSize * 0.45} />
      </node>
    </node>
  </node>
);

/** Every style in which a number or a word jumps up in a battle. */
export default () => (
  <node with={UIArtFlutterItem}>
    <node link="fontFather">
      <Label link="white" {...styled(looks.plain)} />
      <Count link="critBg" look={looks.crit} word="UIArtFlutterItem_3" wordY={52} />
      <Count link="critWoundBg" look={looks.critWound} word="UIArtFlutterItem_3" wordY={42} />
      <Count link="petBg" look={looks.pet} />
      <Count link="blockBg" look={looks.block} word="UIArtFlutterItem_4" wordY={34} />
      <Count link="shieldBg" look={looks.shield} />
      <Count link="recoverBg" look={looks.gain} />
      <Count link="expBg" look={looks.experience} word="UIArtFlutterItem_5" wordY={32} />
      <Count link="attackBg" look={looks.plain} />
      <Count link="woundBg" look={looks.wound} />
      <node link="dodgeBg">
        <Word look={looks.plain} k="UIArtFlutterItem_1" />
      </node>
      <node link="immuneBg">
        <Word look={looks.block} k="UIArtFlutterItem_2" />
      </node>
      <node link="energyBg">
        <Label link="energyFont" {...styled(looks.energy)} />
      </node>
    </node>
  </node>
);

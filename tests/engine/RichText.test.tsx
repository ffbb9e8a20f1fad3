import { describe, expect, test } from 'vitest';
import { RichText } from '#engine/visuals/RichText';

/** Each line as "words[how they differ]" pieces. */
function read(text: string, maxWidth = 0) {
  const label = (<RichText text={text} fontSize={20} color="#ffffff" maxWidth={maxWidth} />).getComponent(RichText)!;
  return label.lines.map(({ spans }) =>
    spans
      .map(({ text, style: { color, fontSize, outline }, underlined }) => {
        const marks = [
          color !== '#ffffff' && color,
          fontSize !== 20 && fontSize,
          outline && `${outline.color}/${outline.width}`,
          underlined && 'u',
        ].filter(Boolean);
        return text + (marks.length > 0 ? `[${marks.join(' ')}]` : '');
      })
      .join(''),
  );
}

describe('tags in texts', () => {
  test.each([
    ['colour', 'by <color=#DE4746>5%</color> more', ['by 5%[#DE4746] more']],
    ['colour by name', '<color=red>Frenzy</color>', ['Frenzy[#e04b4e]']],
    [
      'outline with a colour within',
      '<outline color=black width=3>1. <color=#EDAD3F>Inn</color></outline>',
      ['1. [#1a1230/3]Inn[#EDAD3F #1a1230/3]'],
    ],
    ['underline and size', '<size=26>Rest</size> <u>well</u>', ['Rest[26] well[u]']],
    [
      'both kinds of line breaks, through a tag',
      '<color=#00ff00>a\r\nb\nc</color>',
      ['a[#00ff00]', 'b[#00ff00]', 'c[#00ff00]'],
    ],
    ['an unclosed tag', 'a<color=#00ff00>b', ['ab[#00ff00]']],
    ['an unopened and an unknown tag', 'a</color>b<wave speed=3>c</wave>', ['abc']],
    ['a tag closed before the one within', '<color=#00ff00>a<u>b</color>c</u>d', ['a[#00ff00]b[#00ff00 u]cd']],
    ['settings that make no sense', '<color=>a</color><size=big>b</size>', ['ab']],
    ['signs that are no tags', '1 < 2 > 0 <3', ['1 < 2 > 0 <3']],
    ['nothing', '', ['']],
  ])('%s', (_, text, lines) => {
    expect(read(text).map(line => line)).toEqual(lines);
  });

  test('lines break without regard to tags, and large letters need more room', () => {
    expect(read('火<color=#ff0000>火火火</color>火', 60)).toEqual(['火火火[#ff0000]', '火[#ff0000]火']);
    expect(read('<size=40>火</size>火火', 60)).toEqual(['火[40]火', '火']);
  });
});

import { Popup } from '#blocks/Boards';
import { PushButton } from '#blocks/Buttons';
import { TextField } from '#blocks/Fields';
import { ScrollColumn } from '#blocks/Lists';
import { Layout } from '#engine/controls/Layout';
import { type DeveloperAction, developerActions } from '#hub/developer/developerActions';
import { TestItem } from '#hub/developer/TestItem';
import { UITest } from '#hub/developer/UITest';

const LINKS = ['inputField', 'inputField2', 'inputField3'];
/** Widths of one, two and three fields. */
const WIDTHS = [[382], [187, 187], [106, 100, 160]];

const words = (text: string) => (text.startsWith('UITest_') ? { k: text } : { text });

const Row = ({ label, fields = [] }: DeveloperAction) => (
  <TestItem link="itemGroup" with={[Layout, { gap: 8, justify: 'start', hug: false }]} size={[650, 76]}>
    <PushButton link="button" look="violet" size={[258, 72]} fontSize={23} {...words(label)} />
    {fields.map((hint, i) => (
      <TextField link={LINKS[i]} size={[WIDTHS[fields.length - 1][i], 60]} {...words(hint)} />
    ))}
  </TestItem>
);

export default () => (
  <Popup with={UITest} size={[710, 1200]} closable={false}>
    <ScrollColumn y={42} size={[660, 1050]} gap={6}>
      {developerActions.map(Row)}
    </ScrollColumn>
    <PushButton link="close" look="jade" k="UITest_56" y={-542} size={[260, 80]} />
  </Popup>
);

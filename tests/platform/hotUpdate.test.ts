import { expect, it } from 'vitest';
import { Node } from '#engine/Node';
import { UIMessage } from '#frame/screens/UIMessage';
import { HotUpdate } from '#platform/hotUpdate/HotUpdate';
import type { HotUpdateCallbacks } from '#platform/hotUpdate/HotUpdateService';
import { openGrownGame } from '#tests/hub/screens/grownGame';
import { screen } from '#tests/player';

it('an update is fetched once the player has agreed, also to pay for it, and looked for again after a failure', async () => {
  const game = await openGrownGame();
  const done: string[] = [];
  let tell!: HotUpdateCallbacks;
  const update = new Node('update').addComponent(HotUpdate);
  update.hot = {
    isLocalNetwork: false,
    start: callbacks => void (tell = callbacks),
    checkAgain: () => void done.push('check'),
    download: () => void done.push('download'),
    clearStorage: () => void done.push('clear'),
  };
  game.root.add(update.node);
  const confirm = async () => {
    await game.run(0.5);
    const box = screen(UIMessage);
    const question = box.des.text;
    game.press(box.confirm.node);
    await game.run(0.5);
    return question;
  };

  tell.needUpdate(1_048_575);
  await confirm();
  expect(done).toEqual(['clear']);
  expect(await confirm()).toMatch(/1024KB$/);
  expect(done).toEqual(['clear', 'download']);

  tell.progress({ fraction: 0.125, totalBytes: 13_107_200, bytes: 1_572_864, totalFiles: 8, files: 1 });
  expect([update.data.prompt, update.data.progress]).toEqual(['Updating: 1.5M/12.5M (12%)', '12.50']);
  tell.fail();
  await game.run(4.9);
  expect(done).toHaveLength(2);
  await game.run(0.2);
  expect(done.at(-1)).toBe('check');
});

import { expect, it } from 'vitest';
import { Engine } from '#engine/Engine';
import { GameComponent } from '#frame/GameComponent';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { startHeadless } from './headless';

it('a screen hears what happens while it is shown, and nothing while it waits for its next opening', () => {
  startHeadless();
  const { root } = Engine.running.tree;
  const screen = root.add(<GameComponent />);
  const heard: string[] = [];
  screen.getComponent(GameComponent)!.on(GameEvent.Event_TextChange, said => heard.push(said));
  const say = (text: string) => vell.message.dispatchEvent(GameEvent.Event_TextChange, text);
  say('shown');
  screen.detach();
  say('put away');
  root.add(screen);
  say('shown again');
  screen.destroy();
  say('gone');
  expect(heard).toEqual(['shown', 'shown again']);
});

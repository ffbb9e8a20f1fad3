import { expect, test } from 'vitest';
import { MessageBus } from '#engine/services/MessageBus';

test('a message is heard before its sender goes on, whoever sends, comes or goes meanwhile', () => {
  const bus = new MessageBus();
  const heard: string[] = [];
  const owner = {};
  const late = () => heard.push('late');
  const leaving = () => heard.push('leaving');
  const first = (_: string, round: number) => {
    heard.push(`first ${round}`);
    bus.on('bell', late, owner);
    bus.off('bell', leaving, owner);
    if (round === 1) bus.dispatchEvent('bell', 2);
  };
  const once = () => {
    heard.push('once');
    bus.off('bell', once, owner);
  };
  for (const handler of [first, first, once, leaving]) bus.on('bell', handler, owner);

  bus.dispatchEvent('bell', 1);
  expect(heard.splice(0), 'who came hears the next message only; who left hears nothing').toEqual([
    'first 1',
    'first 2',
    'once',
    'late',
  ]);
  bus.dispatchEvent('bell', 3);
  expect(heard).toEqual(['first 3', 'late']);
});

import type { Figure } from '#drawing/Figure';

/** A figure that can do one thing, with nothing but the pictures that this shows: for where it has to be there at once. */
export function only(animation: string, { skeleton, pictures }: Figure): Figure {
  const { slots, skins, animations } = skeleton;
  const changes = animations[animation].slots ?? {};
  const isShown = (slot: string, name: string) =>
    slots.some(it => it.name === slot && it.attachment === name) ||
    changes[slot]?.attachment?.some(key => key.name === name);
  const attachments = Object.fromEntries(
    Object.entries(skins.find(({ name }) => name === 'default')!.attachments).map(([slot, regions]) => [
      slot,
      Object.fromEntries(Object.entries(regions).filter(([name]) => isShown(slot, name))),
    ]),
  );
  const regions = Object.values(attachments).flatMap(Object.entries);
  return {
    skeleton: {
      ...skeleton,
      skins: [{ name: 'default', attachments }],
      animations: { [animation]: animations[animation] },
    },
    pictures: Object.fromEntries(regions.map(([name, { path = name }]) => [path, pictures[path]])),
  };
}

import { BattleStop } from '#battle/screens/BattleStop';
import type { Component } from '#engine/Component';
import { Glide } from '#frame/widgets/Glide';
import { Popup, type PopupProps } from './Boards';

interface BattlePopupProps extends Omit<PopupProps, 'with'> {
  /** The class of the popup. */
  screen: new () => Component;
  /** What is heard when it opens. */
  sound?: string;
}

/** A popup over a battle, which stands still meanwhile. */
export const BattlePopup = ({ screen, sound = 'button', ...popup }: BattlePopupProps) => (
  <Popup
    name={screen.name}
    scale={0.8}
    with={[[BattleStop, { sound }], screen, [Glide, { scale: 1, seconds: 0.22, easing: 'backOut' }]]}
    {...popup}
  />
);

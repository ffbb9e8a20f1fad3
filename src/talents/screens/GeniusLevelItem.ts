import { Component } from '#engine/Component';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { Node } from '#engine/Node';
import { Label } from '#engine/visuals/Label';
import { genius_info } from '#tables/genius_info';

/** The hero's level that opens a tier of the talent tower, and the way to it from the tier below. */
export class GeniusLevelItem extends Component.links({ scheduleBg: Node, scheduleBar: ProgressBar, level: Label }) {
  UpdateItem(tierLevel: number): void {
    this.level.text = tierLevel;
    this.scheduleBg.active = tierLevel !== genius_info.getAll()[0].Level;
  }

  /** 0 to 1. */
  SetSchedule(progress: number): void {
    this.scheduleBar.value = progress;
  }
}

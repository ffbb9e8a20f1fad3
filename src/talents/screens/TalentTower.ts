import { ScrollView } from '#engine/controls/ScrollView';

/** The view on the talent tower, which stands on the lower edge of what can be scrolled, however little of it there is. */
export class TalentTower extends ScrollView {
  /** From the ground to above the top. */
  towerHeight = 0;

  override update(): void {
    const height = Math.max(this.towerHeight, this.node.height);
    if (height !== this.content.height) {
      this.content.height = height;
      this.offset = Math.min(this.offset, this.end);
    }
    super.update();
  }
}

import { EnemyAddition } from '#battle/EnemyAddition';
import { Level } from '#battle/levels/Level';

/** Bare ground to fight on, 4000 wide. */
export class Ring extends Level {
  getEnemyAddition = () => new EnemyAddition();
  getBoxAwardList = () => [];
  isWon = () => false;
  recordWin(): void {}
  recordDefeat(): void {}
  override update(): void {}

  static make = () => (
    <node with={Ring}>
      <node link="elements" />
      <node link="bulletParent" />
      <node link="ui" />
      <node link="startPos" x={1000} y={-200} />
      <node link="leftBoundary" />
      <node link="rightBoundary" x={4000} />
    </node>
  );
}

import { UIID } from '#frame/screens/UIID';
import { RandomExtension } from '#frame/util/RandomExtension';
import { vell } from '#frame/vell';
import { GameItemManager } from '#items/GameItemManager';
import { listedRewards } from '#items/rewards';
import { dig_b_info } from '#tables/dig_b_info';
import { dig_gift_info } from '#tables/dig_gift_info';
import { currentLayer } from './digging';
import { TreasureHuntDataManager } from './TreasureHuntDataManager';
import { statueOf } from './tombLayout';

const GRADES = [1, 2, 3, 4, 5, 6] as const;

/** The statue of the current layer while it is opened: its grade is settled, and the player watches it rise. */
export class Statue {
  /** 1 for the one on a single brick, 2 and 3 for the larger ones. */
  readonly size = statueOf(TreasureHuntDataManager.getInstance().GetTreasureHuntList());
  readonly grade: number;
  /** Which of the steps raise the grade that is shown. */
  readonly steps: readonly boolean[];

  constructor(stepCount: number) {
    const odds = dig_b_info.row(this.size);
    this.grade = RandomExtension.GetRandomIndex(GRADES.map(grade => odds[`Type${grade}`])) + 1;
    this.steps = draw(odds[`Type${this.grade as 1}_g`], stepCount);
  }

  /** What is shown after so many steps. */
  gradeAfter(steps: number): number {
    return this.grade - this.steps.slice(steps).filter(isRise => isRise).length;
  }

  /** Hands out what is inside, once. `done` runs when the player has looked at it. */
  take(done: () => void): void {
    const statue = currentLayer().rewards.find(({ isTreasure }) => isTreasure)!;
    if (statue.isGet) return;
    TreasureHuntDataManager.getInstance().SetTreasureHuntAwardIsGet(statue);
    // Another popup of rewards that is still open would keep this one from showing, and `done` from running.
    const isShown = !vell.gui.has(UIID.UIAwardPopup);
    GameItemManager.instance.AddGameItems(this.gift(), isShown, done);
    if (!isShown) done();
  }

  private gift() {
    const gifts = dig_gift_info.getAll();
    const row = gifts.find(({ Treasure, Type }) => Treasure === this.size && Type === this.grade);
    if (!row) vell.log.error(`No gift for a statue of size ${this.size} and grade ${this.grade}`);
    const { Gift_lx: Giftprop, Gift_l: GiftType, Gift_n: GiftCount } = row ?? gifts[0];
    return listedRewards({ Giftprop, GiftType, GiftCount });
  }
}

/** So many of the places, every choice as likely as any other. */
function draw(count: number, places: number): boolean[] {
  const free = Array.from({ length: places }, (_, place) => place);
  const drawn = Array.from({ length: Math.min(count, places) }, () => {
    const [place] = free.splice(vell.random.getRandomInt(0, free.length), 1);
    return place;
  });
  return Array.from({ length: places }, (_, place) => drawn.includes(place));
}

import { TaskDataManager } from '#features/tasks/TaskDataManager';
import { TaskType } from '#features/tasks/TaskType';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { VideoType } from '#frame/loginAndVideos/VideoType';
import { refuse } from '#frame/screens/notices';
import { GameItemData } from '#frame/types/GameItemData';
import { GameItemType } from '#frame/types/GameItemType';
import { RedPointType } from '#frame/types/RedPointType';
import { RandomExtension } from '#frame/util/RandomExtension';
import { vell } from '#frame/vell';
import { RoleEquipDataManager } from '#gear/RoleEquipDataManager';
import { GuideManager } from '#guides/GuideManager';
import { GuideType } from '#guides/GuideType';
import { RedPointManager } from '#hub/badges/RedPointManager';
import { FunctionType } from '#hub/unlocks/FunctionType';
import { refuseLocked } from '#hub/unlocks/unlocked';
import { GameItemManager } from '#items/GameItemManager';
import { held, spend } from '#items/props';
import { reveal } from '#items/reveal';
import { showAwards } from '#items/showAwards';
import { PlayerDataManager } from '#items/wallet/PlayerDataManager';
import { RoleTaoistMagicDataManager } from '#spells/RoleTaoistMagicDataManager';
import type { prop_box_info } from '#tables/prop_box_info';
import { prop_dj_info } from '#tables/prop_dj_info';
import { purchasesLeft } from './offers';
import { BOX_TOKENS, ShopBox, ShoppingMallDataManager } from './ShoppingMallDataManager';

const items = () => GameItemManager.instance;
const shop = () => ShoppingMallDataManager.getInstance();

const BOXES = {
  [ShopBox.Weapon]: {
    /** Offers in `prop_dj`: one box, ten, and some for a video. */
    offers: { one: 1, ten: 2, video: 3 },
    placement: VideoType.weapon_box,
    task: TaskType.OpenWeaponBox,
    grow: (exp: number) => shop().AddWeaponBoxExp(exp),
    prize: (quality: number) => items().GetWeaponOrMagicByQuality(quality),
    /** While this guide runs, the box holds what the guide speaks of. */
    guide: GuideType.StoreGuide,
    guidePrize: () => items().GetWeaponOrMagicByQualityAndTypeAndId(2, 10),
  },
  [ShopBox.Spell]: {
    offers: { one: 4, ten: 5, video: 6 },
    placement: VideoType.prop_box,
    task: TaskType.OpenTaoistBox,
    grow: (exp: number) => shop().AddPropBoxExp(exp),
    prize: (quality: number, drawn: GameItemData[]) => items().GetTaoistMagicByQuality(quality, drawn),
    guide: GuideType.TaoistMagicBoxGuide,
    guidePrize: () => GameItemData.of(GameItemType.TaoistMagicAdvancementMaterial, 1, 1, 2),
  },
};

const QUALITIES = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** Seconds that a box takes to open. */
const SHOW = 1.3;

/**
 * A button of the box shop as the player sees it. How it is paid is settled when the offer is made: tokens first,
 * diamonds when there are not enough. After each opening, offers are made anew.
 */
export class BoxOffer {
  readonly boxes: number;
  /** The row with the price; null when tokens pay. */
  readonly row: prop_dj_info | null;
  private readonly level: prop_box_info;

  constructor(
    readonly box: ShopBox,
    size: 'one' | 'ten' | 'video',
  ) {
    this.level = shop().boxLevel(box)!;
    const row = prop_dj_info.row(BOXES[box].offers[size]);
    this.boxes = row.Type_n;
    this.row = size !== 'video' && held(BOX_TOKENS[box]) >= this.boxes ? null : row;
  }

  /** `begun` runs when the boxes are paid and their lids spring open, `done` when what was in them is seen. */
  open(done: () => void, begun: () => void = () => {}): boolean {
    if (this.box === ShopBox.Spell && !knowsSpells()) return refuseLocked(FunctionType.TaoistMagicBox);
    const unpack = () => {
      begun();
      return this.unpack(done);
    };
    if (!this.row) {
      const token = BOX_TOKENS[this.box];
      if (held(token) === 0) vell.log.error(`OpenBoxItem 使用宝箱失败，物品不存在${this.box}`);
      return spend(token, this.boxes) && unpack();
    }

    const { row } = this;
    const isFull = this.box === ShopBox.Weapon && RoleEquipDataManager.getInstance().IsWeaponFull();
    if (isFull) return refuse('OpenBoxItem_n_5');
    if (purchasesLeft(row) <= 0) return refuse('OpenBoxItem_n_6');
    const paid = () => {
      shop().AddBuyCount(row.ID);
      return unpack();
    };
    if (row.AD !== 0) {
      SDKManager.showVideo(BOXES[this.box].placement, paid);
      return true;
    }
    if (row.BuyPrice === -1) {
      vell.log.error(`OpenBoxItem 配置错误${row.ID}`);
      return false;
    }
    return PlayerDataManager.getInstance().useDiamond(row.BuyPrice) ? paid() : refuse('OpenBoxItem_n_7');
  }

  private unpack(done: () => void): true {
    const { grow, task } = BOXES[this.box];
    const prizes = this.draw();
    grow(this.level.Exp * this.boxes);
    TaskDataManager.getInstance().AddTaskProgress(task, this.boxes);
    items().AddGameItems(prizes);
    reveal(SHOW, () => {
      showAwards(prizes);
      done();
      const { Shop, BoxShop, WeaponBox, TaoistMagicBox } = RedPointType;
      RedPointManager.instance.updateRedPointEvent(Shop, BoxShop, WeaponBox, TaoistMagicBox);
    });
    return true;
  }

  private draw(): GameItemData[] {
    const { prize, guide, guidePrize } = BOXES[this.box];
    const isGuided = GuideManager.running === guide;
    const weights = QUALITIES.map(quality => this.level[`Type_${quality}`]);
    const drawn: GameItemData[] = [];
    for (let i = 0; i < this.boxes; i++) {
      const quality = RandomExtension.GetRandomIndex(weights) + 1;
      const item = isGuided ? guidePrize() : prize(quality, drawn);
      if (item) drawn.push(item);
    }
    return drawn;
  }
}

/** A spell box holds something for the spells that the player knows. */
const knowsSpells = () => RoleTaoistMagicDataManager.getInstance().Data.haveTaoistMagic.length > 0;

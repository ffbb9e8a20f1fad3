import { EditBox } from '#engine/controls/EditBox';
import { Slider } from '#engine/controls/Slider';
import { Label } from '#engine/visuals/Label';
import { Sprite } from '#engine/visuals/Sprite';
import { GiftCodes } from '#features/giftCodes/GiftCodes';
import { GameComponent } from '#frame/GameComponent';
import { phrase } from '#frame/language/phrase';
import { text } from '#frame/language/text';
import { AccountDataManager } from '#frame/loginAndVideos/AccountDataManager';
import { SDKManager } from '#frame/loginAndVideos/SDKManager';
import { SaveManager } from '#frame/saving/SaveManager';
import { tell } from '#frame/screens/notices';
import { openedScreen } from '#frame/screens/openScreen';
import { UIID } from '#frame/screens/UIID';
import { UIMessage } from '#frame/screens/UIMessage';
import { GameEvent } from '#frame/types/GameEvent';
import { vell } from '#frame/vell';
import { ButtonExt } from '#frame/widgets/ButtonExt';
import { ComboBox } from '#frame/widgets/ComboBox';
import { ToggleExt } from '#frame/widgets/ToggleExt';
import { RoleDataManager } from '#hero/RoleDataManager';
import { Archive, type ArchiveData } from '#platform/cloudSave/Archive';
import { OptionsDataManager } from './OptionsDataManager';

/** The languages, in the order in which the game lists them; each calls itself by its own name. */
const LANGUAGES = ['简体中文', '繁體中文', 'English'];

/** Sound, language, gift codes, and the way to begin anew. */
export class UISetting extends GameComponent.links({
  icon: Sprite,
  userID: Label,
  fighting: Label,
  versions: Label,
  musicToggle: ToggleExt,
  soundToggle: ToggleExt,
  musicSlider: Slider,
  soundSlider: Slider,
  comboBox: ComboBox,
  redeemCode: EditBox,
  cdkBtn: ButtonExt,
  delete: ButtonExt,
  /** For devices with a cloud that keeps archives; hidden until there is one. */
  upload: ButtonExt,
  loadBtn: ButtonExt,
  close: ButtonExt,
  bg: ButtonExt,
}) {
  private readonly giftCodes = new GiftCodes();

  override onLoad(): void {
    this.on(GameEvent.Event_RefreshHead, () => this.showPlayer());
    this.on(GameEvent.Event_TextChange, () => this.showPlayer());
    this.comboBox.setData(LANGUAGES);
  }

  override onEnable(): void {
    const { MusicVolume, SoundVolume, IsMusic, IsSound } = this.options.Data;
    this.musicSlider.value = MusicVolume / 100;
    this.soundSlider.value = SoundVolume / 100;
    this.musicToggle.checked = IsMusic;
    this.soundToggle.checked = IsSound;
    this.comboBox.setSelectedIndex(Math.max(0, vell.language.languages.indexOf(vell.language.current)));
    this.showPlayer();
  }

  override start(): void {
    this.musicSlider.onSlide(part => this.MusicSliderChange(part));
    this.soundSlider.onSlide(part => this.SoundSliderChange(part));
    this.musicToggle.addListener(on => this.OnMusicToggle(on));
    this.soundToggle.addListener(on => this.OnSoundToggle(on));
    this.comboBox.setSelectCallback(row => this.OnSelectLanguage(row));
    this.cdkBtn.onClick(() => this.OnCDK());
    this.delete.onClick(() => this.OnReset());
    this.upload.onClick(() => this.UploadArchive());
    this.loadBtn.onClick(() => this.OnSynchronization());
    this.close.onClick(() => this.hide());
    this.bg.onClick(() => this.hide());
  }

  private showPlayer(): void {
    this.userID.text = AccountDataManager.getInstance().Data.openId;
    this.fighting.text = RoleDataManager.getInstance().GetRoleBattleInfo();
    this.versions.text = phrase(text('UISetting_n_2'), `V${SDKManager.GameVersion}`);
  }

  private MusicSliderChange(part: number): void {
    this.options.SetMusicVolume(100 * part);
  }

  private SoundSliderChange(part: number): void {
    this.options.SetSoundVolume(100 * part);
  }

  /** The page behind may have another music than the one that was switched off. */
  private OnMusicToggle(on: boolean): void {
    this.options.SetMusicStatus(on);
    if (on) openedScreen('UIMain')?.RefreshMusic();
  }

  private OnSoundToggle(on: boolean): void {
    this.options.SetSoundEffectStatus(on);
  }

  private OnSelectLanguage(row: number): void {
    vell.language.setLanguage(vell.language.languages[row]);
  }

  private OnCDK(): void {
    const { redeemCode } = this;
    this.giftCodes.redeem(redeemCode.text, () => {
      redeemCode.text = '';
    });
  }

  private OnReset(): void {
    UIMessage.ask({ title: text('UISetting_n_10'), mes: text('UISetting_n_9'), click: reset });
  }

  private UploadArchive(): void {
    tell('UISetting_n_14');
  }
  private OnSynchronization(): void {
    tell('UISetting_n_14');
  }

  private hide(): void {
    this.options.Save();
    vell.gui.remove(UIID.UISetting);
  }

  private get options(): OptionsDataManager {
    return OptionsDataManager.getInstance();
  }

  // ---- for devices with a cloud and players with pictures; nothing calls these yet -------------------------------------

  /** Whether an archive may take the place of the records without a question. `prompts` says why not, or asks it. */
  static ResetAndSyncCloud(archive: Partial<ArchiveData> | null, prompts = false): boolean {
    const no = (act: () => void) => {
      if (prompts) act();
      return false;
    };
    if (!archive) return no(() => tell('UISetting_n_24'));
    const { roleData } = archive;
    if (!roleData?.roleLevelDic) return no(() => tell('UISetting_n_23'));
    const hero = RoleDataManager.getInstance();
    const { reincarnationCount, roleLevelDic } = roleData;
    const rebirths = reincarnationCount - hero.Data.reincarnationCount;
    if (rebirths < 0) return no(() => UISetting.OnOverwritePrompt(text('UISetting_n_21'), archive));
    const isAhead = rebirths > 0 || (roleLevelDic[reincarnationCount] ?? 0) >= hero.GetRoleLevel();
    return isAhead || no(() => UISetting.OnOverwritePrompt(text('UISetting_n_22'), archive));
  }

  static OnOverwritePrompt(mes: string, archive: Partial<ArchiveData>): void {
    const click = () => {
      Archive.SetData(archive);
      tell('UISetting_n_19');
      SDKManager.restart();
    };
    UIMessage.ask({ title: text('UISetting_n_18'), mes, click, cancel: () => tell('UISetting_n_20') });
  }

  /** Lets the game stand still behind the settings. */
  SuspendTime(): void {
    vell.game.hold('settings');
  }
  ResumeTime(): void {
    vell.game.release('settings');
  }

  /** Shows a picture from elsewhere as the player's. */
  loadIconByUrl(address: string): Promise<void> {
    return new Promise((done, fail) => {
      const show = () => {
        this.icon.picture = address;
        done();
      };
      vell.res.load([address], show, reason => {
        vell.log.error(`loadRemote 图片失败${reason}`);
        fail(new Error(reason));
      });
    });
  }
}

function reset(): void {
  SaveManager.ClearAllStorage();
  tell('UISetting_n_12');
  SDKManager.restart();
}

import { strFromU8 } from 'fflate';
import { fill } from '#engine/fill';
import { perGame } from '#engine/perGame';
import { StorageManager } from '#frame/saving/StorageManager';
import { vell } from '#frame/vell';
import { Archive } from './Archive';
import { fromArchiveText, fromBase64, toArchiveText } from './archiveText';

/** What a service that keeps archives answers; without `data` the player has none there. */
export interface ArchiveReply {
  /** 0 when all went well. */
  code: number;
  msg?: string;
  data?: unknown;
}

interface State {
  autoUpTime: number;
  upLoadSuccessAction?: () => void;
  upLoadFailAction?: () => void;
  downLoadSuccessAction?: () => void;
  downLoadFailAction?: () => void;
  downLoadAndGetArchiveSuccessAction?: (archive: unknown) => void;
  downLoadAndGetArchiveFailAction?: (reason: string) => void;
}

/** Seconds until the next upload when one has failed. */
const SOON = 30;

/**
 * Packs all records into one text and reads them back. No service keeps such texts for this edition: uploads end here,
 * and nothing comes down. One that is added has to answer to the members that end with "Success" and "Fail".
 */
export class CloudSaveManager {
  static readonly KEY = 'archive';
  /** Seconds between two uploads. */
  static readonly AUTO_UP_INTERVAL = 120;

  /** Who waits for an answer, and when the next upload is due. */
  private static get state(): State {
    return perGame(CloudSaveManager, () => ({ autoUpTime: CloudSaveManager.AUTO_UP_INTERVAL }));
  }

  /** Seconds until the next upload. */
  static get autoUpTime(): number {
    return CloudSaveManager.state.autoUpTime;
  }

  // ---- texts -------------------------------------------------------------------------------------------------------

  static readonly JSONStringify = StorageManager.JSONStringify;
  static readonly JSONParse = StorageManager.JSONParse;
  static readonly compressString = toArchiveText;

  /** Answers an empty text when that fails. */
  static compressObjectToString(value: unknown): string {
    try {
      return CloudSaveManager.compressString(CloudSaveManager.JSONStringify(value));
    } catch (error) {
      vell.log.error(`压缩字符串失败:${(error as Error).message}`);
      return '';
    }
  }

  /** Also reads texts that were only put into Base64. Throws when there is no archive in it. */
  static decompressStringToObject2(text: string): unknown {
    const json = CloudSaveManager.decompressString(text);
    return json ? CloudSaveManager.JSONParse(json) : CloudSaveManager.decompressStringToObject(text);
  }

  /** Answers an empty text when that fails. */
  static decompressString(text: string): string {
    try {
      return fromArchiveText(text);
    } catch (error) {
      vell.log.error(`解压字符串失败:${(error as Error).message}`);
      return '';
    }
  }

  static decompressStringToObject(text: string): unknown {
    return CloudSaveManager.JSONParse(strFromU8(fromBase64(text)));
  }

  /** For services that take long texts only piece by piece. */
  static splitStringByLength(text: string, length: number): string[] {
    return Array.from({ length: Math.ceil(text.length / length) }, (_, i) => text.slice(i * length, (i + 1) * length));
  }

  // ---- up ----------------------------------------------------------------------------------------------------------

  static upLoadArchive(success?: () => void, fail?: () => void): void {
    CloudSaveManager.send(Archive.GetData(), success, fail);
  }

  /** Lets the player begin anew wherever he plays next. */
  static upLoadEmptyArchive(success?: () => void, fail?: () => void): void {
    CloudSaveManager.send('', success, fail);
  }

  static upLoadArchiveSuccess(): void {
    vell.log.info(' 存档上传完成');
    CloudSaveManager.state.upLoadSuccessAction?.();
  }

  static upLoadArchiveFail(): void {
    vell.gui.toast('存档上传失败');
    CloudSaveManager.state.upLoadFailAction?.();
  }

  static startAutoUpLoadArchive(): void {
    vell.timer.schedule(CloudSaveManager.updateAutoTime, 1, 'real');
  }

  static updateAutoTime(): void {
    const { state } = CloudSaveManager;
    if (--state.autoUpTime > 0) return;
    const upload = () =>
      CloudSaveManager.upLoadArchive(undefined, () => {
        state.autoUpTime = SOON;
      });
    CloudSaveManager.downLoadAndGetArchive(upload, upload);
  }

  // ---- down --------------------------------------------------------------------------------------------------------

  /** Fetches the player's archive and puts it in the place of his records. */
  static downLoadArchive(success?: () => void, fail?: () => void): void {
    fill(CloudSaveManager.state, { downLoadSuccessAction: success, downLoadFailAction: fail });
    vell.log.error('当前平台没有实现下载云存档的接口');
  }

  static downLoadArchiveSuccess(reply?: ArchiveReply): void {
    if (reply?.code !== 0) {
      CloudSaveManager.downLoadArchiveFail(reply ? (reply.msg ?? '') : ' 消息为空');
      return;
    }
    try {
      const text = String(reply.data ?? '');
      if (text) Archive.SetData(CloudSaveManager.decompressStringToObject2(text));
      else vell.log.info('存档为空，用本地存档');
    } catch (error) {
      const { message } = error as Error;
      vell.log.error(`云存档数据解析错误: ${message}`);
      vell.timer.scheduleOnce(() => vell.gui.toast(message), 1, 'real');
      CloudSaveManager.downLoadArchiveFail(' 读取云存档错误！');
      return;
    }
    CloudSaveManager.state.downLoadSuccessAction?.();
  }

  static downLoadArchiveFail(reason: string): void {
    vell.gui.toast(` 下载存档错误：${reason}`);
    vell.log.error(` 下载存档错误：${reason}`);
    CloudSaveManager.state.downLoadFailAction?.();
  }

  /** Fetches the archive and only hands it over. */
  static downLoadAndGetArchive(success: (archive: unknown) => void, fail: (reason: string) => void): void {
    fill(CloudSaveManager.state, {
      downLoadAndGetArchiveSuccessAction: success,
      downLoadAndGetArchiveFailAction: fail,
    });
    fail('当前平台下载云存档失败');
  }

  static downLoadAndGetArchiveSuccess(reply?: ArchiveReply): void {
    const { downLoadAndGetArchiveSuccessAction: success, downLoadAndGetArchiveFailAction: fail } =
      CloudSaveManager.state;
    let archive: unknown;
    let reason = '';
    if (reply && reply.code !== 0) reason = '云存档下载失败';
    else if (reply && !reply.data) reason = '云存档为空';
    else {
      try {
        archive = CloudSaveManager.decompressStringToObject2(String(reply?.data));
      } catch (error) {
        reason = '云存档数据解析错误';
        vell.log.error(`${reason}: ${(error as Error).message}`);
      }
    }
    if (reason) fail?.(reason);
    else success?.(archive);
  }

  static downLoadAndGetArchiveFail(reason: string): void {
    vell.gui.toast(` 获取云存档错误：${reason}`);
    vell.log.error(` 获取云存档错误：${reason}`);
    CloudSaveManager.state.downLoadAndGetArchiveFailAction?.(reason);
  }

  private static send(value: unknown, success?: () => void, fail?: () => void): void {
    const autoUpTime = CloudSaveManager.AUTO_UP_INTERVAL;
    fill(CloudSaveManager.state, { upLoadSuccessAction: success, upLoadFailAction: fail, autoUpTime });
    CloudSaveManager.compressObjectToString(value);
  }
}

/** What is heard of an update while it is looked for and fetched. */
export interface HotUpdateCallbacks {
  progress(done: { fraction: number; totalBytes: number; bytes: number; totalFiles: number; files: number }): void;
  needUpdate(totalBytes: number): void;
  noNeedUpdate(): void;
  fail(): void;
  success(): void;
}

/**
 * Fetches newer resources for games that are installed on a device. What it fetches runs after the restart: it must check the
 * signature of the list of files, and each file against that list, before it keeps anything, and call `fail` otherwise.
 */
export interface HotUpdateService {
  /** Only there a download costs the player nothing. */
  readonly isLocalNetwork: boolean;
  /** Looks for an update now; the callbacks tell the outcome. */
  start(callbacks: HotUpdateCallbacks): void;
  checkAgain(): void;
  download(): void;
  /** Removes what earlier updates have left. */
  clearStorage(): void;
}

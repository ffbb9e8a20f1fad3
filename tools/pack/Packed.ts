import type { Manifest } from '#engine/resources/Manifest';

/** What came of one source. It stays valid as long as the files behind it have the same content. */
export interface Packed {
  /** The source's share of the manifest. */
  manifest: Omit<Manifest, 'fonts'>;
  /** Drawings that failed, each with its path and the reason. */
  faults: string[];
  /** The source's own files, all that they import, and the packer's own code. */
  files: string[];
  /** Their content when they were read. */
  state: string;
}

import type { GuideType } from '../frame/types/GuideType';

/** The script of each guide, by the path of its prefab. One that is missing is not written yet and never starts. */
export const SCRIPTS: Partial<Record<GuideType, string>> = {};

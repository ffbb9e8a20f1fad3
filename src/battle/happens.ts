import { vell } from '#frame/vell';

/** Draws whether something with this chance happens, anew for each occasion. */
export const happens = (chance: number): boolean => chance > 0 && vell.random.fraction() < chance;

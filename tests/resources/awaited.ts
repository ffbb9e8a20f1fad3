/** What is named but not made yet. Whoever makes the last thing of a family takes it off the list. */
export const toBeMade: Record<string, RegExp> = {
  screens: /^(Prefab\/UI|common\/prefab)\//,
};

import { numbered, rows } from '#config/rows';
import type { RelicColumns } from '#tables/abyss_info';
import layers from './gk_level_jade';

const relics = 10;
const layersEach = 5;

/** The first relics, as `gk_level_jade` has them. */
export default rows(relics * layersEach, (key): RelicColumns => {
  const layer = layers[key];
  const { Name_1, Level_1, Boss, Levelprop_1, LevelType_1, LevelCount_1, MapPrefab } = layer;
  return {
    Name: `abyss_${Name_1}`,
    Name_1,
    Level: `abyss_${relics + Level_1}`,
    Level_1,
    Fight: String(10_000 * key),
    Boss,
    ...{ Levelprop_1, LevelType_1, LevelCount_1 },
    ...numbered('Getprop_', 3, n => layer[`Getprop_${n as 1}`]),
    ...numbered('GetType_', 3, n => layer[`GetType_${n as 1}`]),
    ...numbered('GetCount_', 3, n => layer[`GetCount_${n as 1}`]),
    ...numbered('Map_', 3, () => MapPrefab),
  };
});

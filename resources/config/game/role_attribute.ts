/*
 * Combines nine grades with four stages into 36 rows, whose four attributes share one rounded
 * value from a compound curve.
 */
import { compound } from '#config/curve';
import { rows } from '#config/rows';
import type { AttributeColumns } from '#tables/role_attribute_info';

const grades = ['炼气', '筑基', '金丹', '元婴', '化神', '炼虚', '合体', '大乘', '渡劫'];
const stages = ['初期', '中期', '后期', '圆满'];
const attribute = compound({ 1: 10, 36: 999 });

/**
 * Key 6 gives grade index 1 and stage index 1. The curve's end point, 36, must follow the number
 * of rows.
 */
export default rows(grades.length * stages.length, (key): AttributeColumns => {
  const value = Math.round(attribute(key));
  return {
    GradeName: grades[Math.floor((key - 1) / stages.length)],
    Stage: stages[(key - 1) % stages.length],
    ...{ Str: value, Int: value, Dex: value, Sta: value },
  };
});

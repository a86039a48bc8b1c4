/*
 * Turns two flat outlines, one for courses and one for information, into nested category trees.
 * Each outline row holds an id, a name and a cover key separated by spaces; parse splits the rows
 * and treeOf nests them by id, starting from the empty parent id.
 */
import type { Category } from '@/services/homePage';

/** A category's id is its parent's id plus one digit. */
const COURSES = `
21 居家安全 home
211 消防安全 fireengine
2111 灭火器材 extinguisher
2112 火场逃生 escape
212 用电用气 electricity
213 老人与儿童 health
22 校园安全 school
221 校园生活 school
222 防范欺凌 health
223 实验室安全 laboratory
23 交通安全 traffic
231 步行骑行 cycling
232 驾车乘车 bus
24 安全生产 factory
241 特种作业 worksite
2411 高处作业 worksite
2412 电工作业 electricity
2413 有限空间 worksite
242 机械与仓储 factory
243 危险化学品 laboratory
244 办公场所 lift
25 防灾减灾 earthquake
251 地震 earthquake
252 暴雨台风 storm
26 应急救护 firstaid
27 网络与反诈 fraud
28 户外与涉水 swimming`;

const INFORMATION = `
11 居家安全 home
111 用火用电 electricity
112 燃气安全 kitchen
113 老人儿童 health
114 饮食用药 food
115 乘坐电梯 lift
12 校园安全 school
121 校园生活 school
122 防范欺凌 health
123 实验室 laboratory
13 交通出行 traffic
131 步行骑行 cycling
132 驾车乘车 bus
14 职场安全 worksite
141 机械设备 factory
142 高处作业 worksite
143 危险物质 laboratory
144 办公场所 lift
15 自然灾害 storm
151 地震 earthquake
152 极端天气 storm
153 应急准备 firstaid
16 急救自救 firstaid
17 防骗反诈 fraud
18 户外涉水 swimming`;

/**
 * Picks the ids that extend parentId by exactly one digit. The root has no digits, so "|| 1" makes
 * the top level two digits long: '' yields 21 and 22, '21' yields 211, and '211' yields 2111.
 */
function treeOf(rows: string[][], parentId: string): Category[] | null {
  const children = rows.filter(
    ([id = '']) => id.startsWith(parentId) && id.length === (parentId.length || 1) + 1,
  );
  // A leaf has null: the app would take an empty list for a branch.
  if (!children.length) return null;
  return children.map(([categoryId = '', categoryName = '', cover]) => ({
    categoryId,
    categoryName,
    categoryPicUrl: `/media/cover/${cover}.jpg`,
    children: treeOf(rows, categoryId),
  }));
}

/**
 * The assertion holds as long as the outline has a row with a two-digit id.
 */
const parse = (outline: string) =>
  treeOf(
    outline
      .trim()
      .split('\n')
      .map((row) => row.split(' ')),
    '',
  )!;

export const seedCategories = () => ({
  courseCategories: parse(COURSES),
  informationCategories: parse(INFORMATION),
});

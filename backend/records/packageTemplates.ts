import type { Package } from './packages';

/** The number of courses and the lowest price (hundredths) of the packages that creators build from it. */
export interface PackageTemplate {
  id: string;
  name: string;
  price: number;
  required: number;
  electives: [fewest: number, most: number];
}

export const seedPackageTemplates = () => ({
  packageTemplates: [
    { id: '1', name: '入门体验套餐', price: 990, required: 1, electives: [1, 2] },
    { id: '2', name: '家庭基础套餐', price: 1990, required: 2, electives: [1, 3] },
    { id: '3', name: '专题进阶套餐', price: 3990, required: 3, electives: [2, 4] },
    { id: '4', name: '岗位培训套餐', price: 6800, required: 5, electives: [2, 6] },
    { id: '5', name: '企业年度套餐', price: 12800, required: 8, electives: [4, 10] },
  ] as PackageTemplate[],
  /** Begun in the wizard and never saved. They have no name yet, so no list shows them. */
  unsavedPackages: [] as Package[],
});

/** The courses that were chosen for teen mode. */
export const TEEN_CATEGORIES = [
  { categoryId: '91', categoryName: '校园', courseIds: ['2201', '2203', '2202', '2206'] },
  { categoryId: '92', categoryName: '居家', courseIds: ['2101', '2102', '2104', '2106'] },
  { categoryId: '93', categoryName: '出行', courseIds: ['2302', '2801', '2701'] },
  { categoryId: '94', categoryName: '防灾', courseIds: ['2501', '2502', '2503', '2504'] },
  { categoryId: '95', categoryName: '急救', courseIds: ['2601', '2602', '2604'] },
];

/**
 * The title that StepHeader puts in its bar.
 */
export const TITLE = '组合套餐';

/** Lets Space press a control of any role. Only browsers need it. */
export const spaceKey = {};

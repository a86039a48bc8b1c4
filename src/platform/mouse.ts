/** On a phone there is no mouse. */
export const dragWithMouse = () => {};

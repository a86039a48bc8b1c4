/** Records an analytics event. The analytics SDK isn't part of this build. */
export const track = (_event: string, _label?: string) => {};

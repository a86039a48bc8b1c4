import { useKeepAwake } from 'expo-keep-awake';

/** Keeps the display on while the component is mounted. */
export const useAwake = () => useKeepAwake(undefined, { suppressDeactivateWarnings: true });

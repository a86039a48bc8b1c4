import { useKeepAwake } from 'expo-keep-awake';

/** The screen stays on as long as the component stands. */
export const useAwake = () => useKeepAwake(undefined, { suppressDeactivateWarnings: true });

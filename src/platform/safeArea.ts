import { initialWindowMetrics } from 'react-native-safe-area-context';

/** The space that the system bars and the notch take at launch; none in a browser. */
export const safeArea = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };

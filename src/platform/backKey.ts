import { BackHandler } from 'react-native';

/** Intercepts the back key, or Escape in a browser. Returns the unsubscribe function. */
export const interceptBackKey = (press: () => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    press();
    return true;
  });
  return () => subscription.remove();
};

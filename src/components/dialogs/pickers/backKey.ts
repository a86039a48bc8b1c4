import { BackHandler } from 'react-native';

/** Intercepts the back key. Returns the unsubscribe function. */
export const takeBackKey = (press: () => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    press();
    return true;
  });
  return () => subscription.remove();
};

import { BackHandler } from 'react-native';

/** Takes the key that leads back, until the result is called. */
export const takeBackKey = (press: () => void) => {
  const held = BackHandler.addEventListener('hardwareBackPress', () => {
    press();
    return true;
  });
  return () => held.remove();
};

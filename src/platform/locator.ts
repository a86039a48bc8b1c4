import { Linking } from 'react-native';

export interface Place {
  latitude: number;
  longitude: number;
  /** Empty when the system can't name it. */
  city: string;
}

export type Located = Place | 'denied' | 'failed';

const library = () => import('expo-location');

async function find(): Promise<Located> {
  const Location = await library();
  const known = await Location.getForegroundPermissionsAsync();
  const isNew = known.status === Location.PermissionStatus.UNDETERMINED;
  if (!(isNew ? await locator.ask() : known.granted)) return 'denied';
  const { latitude, longitude } = (await Location.getCurrentPositionAsync()).coords;
  const [address] = await Location.reverseGeocodeAsync({ latitude, longitude }).catch(() => []);
  return { latitude, longitude, city: address?.city ?? '' };
}

/** The device's position. */
export const locator = {
  allowed: async () => (await (await library()).getForegroundPermissionsAsync()).granted,
  /** Shows the system permission prompt. */
  ask: async () => (await (await library()).requestForegroundPermissionsAsync()).granted,
  /** Asks for the permission only if the user has never been asked. Never rejects. */
  current: () => find().catch((): Located => 'failed'),
  /** Opens the app's page in the settings of iOS. */
  openSettings: () => void Linking.openURL('app-settings:').catch(() => {}),
};

import { Linking } from 'react-native';
import { device } from './device';

/** Opens the SMS app with a prepared message; does nothing on a device without one. */
export async function composeSms(phone: string, body: string) {
  const start = device.os === 'ios' ? `sms:${phone}&` : `smsto:${phone}?`;
  await Linking.openURL(`${start}body=${encodeURIComponent(body)}`).catch(() => {});
}

import { Linking } from 'react-native';
import { device } from './device';

/** Opens the SMS app with a prepared message; does nothing on a device without one. */
export async function composeSms(phone: string, body: string) {
  // A number from the address book may be written with blanks, which an address can't hold.
  const number = phone.replace(/\s/g, '');
  const start = device.os === 'ios' ? `sms:${number}&` : `smsto:${number}?`;
  await Linking.openURL(`${start}body=${encodeURIComponent(body)}`).catch(() => {});
}

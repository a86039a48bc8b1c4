/*
 * Checks the URL that `composeSms` opens: blanks, the no-break space included, are dropped from
 * the number, while the one in the text becomes %20.
 */
import { Linking } from 'react-native';
import { device } from './device';
import { composeSms } from './sms';

test("an SMS goes to the number without the address book's blanks", async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await composeSms('139 0000\u00a00001', '火 灾');
  const start = { ios: 'sms:13900000001&', android: 'smsto:13900000001?' }[device.os];
  expect(open).toHaveBeenCalledWith(`${start}body=%E7%81%AB%20%E7%81%BE`);
});

/*
 * Draws a medal button fixed near the lower right corner, if the server settings allow it for the
 * given page. A tap opens the medals, or the login page when there is no user id.
 */
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { px2dp } from '@/base/theme';
import { go } from '@/shell/go';
import { Pressable } from '@/shell/Pressable';
import { useServerSettings, user } from '@/shell/user';

/** A floating button to the user's medals, unless the server hides it on this page. */
export function MedalFloatIaImage({ page }: { page: string }) {
  // Only the string '0' hides the button; a page without an entry still shows it.
  const isHidden = useServerSettings(({ inlets }) => inlets[page] === '0');
  if (isHidden) return null;
  return (
    <Pressable
      role="button"
      aria-label="我的勋章"
      style={styles.button}
      onPress={() => go.open(user('userId') ? 'MyMedal' : 'Login')}
    >
      <Image source={images.base.xunzhang} style={styles.picture} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: 5, bottom: px2dp(110) },
  picture: { width: 45, height: 45 },
});

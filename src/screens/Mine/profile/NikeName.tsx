/*
 * Edits the nickname and saves it together with the rest of the profile. The text lives in one
 * state value that the limited input and the clear button both write, and its length decides
 * whether saving is allowed. A successful save emits ChangeReload and closes the screen.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { useTextLimit } from '@/components/forms/useTextLimit';
import { Screen } from '@/components/Screen';
import { Button } from '@/shell/Button';
import { useClose, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { Touch } from '@/shell/Touch';
import { user } from '@/shell/user';
import { storedProfile, useSaveProfile } from './profile';

const LONGEST = 15;

export default function NikeName() {
  const { obj } = useParams<'NikeName'>();
  // The passed profile wins over the store. Only null or undefined falls through, so an empty
  // nickname stays empty.
  const [nickname, setNickname] = useState(obj?.nickname ?? user('nickname'));
  const input = useTextLimit({ value: nickname, limit: LONGEST, onChange: setNickname });
  const { save, busy } = useSaveProfile();
  const close = useClose();
  // The length counts UTF-16 units: '你好' is 2 and valid, 'a' is 1 and not. The upper bound also
  // covers a starting value that was never typed into the limited input.
  const isValid = nickname.length >= 2 && nickname.length <= LONGEST;

  // The whole profile goes out, not only the name. Coming from Personal, obj holds edits not yet
  // saved there, so they are saved along with it.
  const send = () =>
    save(
      { ...(obj ?? storedProfile()), nickname },
      { onSuccess: () => emit('ChangeReload'), onSuccessIfMounted: close },
    );

  return (
    <Screen grey title="设置昵称">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <View style={styles.field}>
          <TextInput {...input} placeholder="请输入昵称" style={styles.input} />
          {!!nickname && (
            <Touch aria-label="清空" style={styles.clear} onPress={() => setNickname('')}>
              <Image source={images.base.search_icon_delete} style={styles.clearIcon} />
            </Touch>
          )}
        </View>
        <Text style={styles.hint}>限2～15个中文、英文或数字</Text>
        <Button
          title="保存"
          size="large"
          disabled={!isValid}
          busy={busy}
          titleStyle={!isValid && styles.inactive}
          onPress={send}
        />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  form: { padding: 15 },
  field: { ...layout.row, borderRadius: 6, backgroundColor: colors.white },
  input: { flex: 1, minWidth: 0, height: 54, paddingHorizontal: 15, fontSize: 15 },
  clear: { padding: 15 },
  clearIcon: { width: 18, height: 18 },
  hint: { marginTop: 10, marginBottom: 40, marginLeft: 15, fontSize: 12, color: colors.secondary },
  inactive: { color: colors.title },
});

/*
 * Loads the privacy policy through `useAnswer` and lists it as one row for the whole policy,
 * followed by a row for each entry of `protocolList`, which may be missing. The top row opens
 * `ProtectionDetail` by id, while a section row requests its content on a tap and unfolds it in
 * place. Each `Section` holds its own content and its own request state, so several can be open at
 * once.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Arrow } from '@/components/Arrow';
import { Screen } from '@/components/Screen';
import { AutoHeightWebView } from '@/components/web/AutoHeightWebView';
import { getPrivacyDetailsContent, getPrivacyProtocol, type PrivacyItem } from '@/services/basics';
import { Answered } from '@/shell/Answered';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';

export default function Protection() {
  const policy = useAnswer(getPrivacyProtocol);
  return (
    <Screen title="Quorilex隐私保护政策">
      <Answered answer={policy}>
        {({ id, title, protocolList }) => (
          <ScrollView contentContainerStyle={styles.list}>
            <Touch style={styles.row} onPress={() => go.open('ProtectionDetail', { id })}>
              <Text style={[styles.title, Theme.Semibold]}>{title}</Text>
              <Arrow />
            </Touch>
            {protocolList?.map((item) => (
              <Section key={item.id} {...item} />
            ))}
          </ScrollView>
        )}
      </Answered>
    </Screen>
  );
}

function Section({ id, title }: PrivacyItem) {
  const [html, setHtml] = useState<string>();
  // The content doubles as the open flag, and only `undefined` means folded. Testing for a truthy
  // value instead would leave a section whose content is an empty string impossible to open.
  const isOpen = html !== undefined;
  const submit = useSubmit();
  // Folding goes through the same request as unfolding, so the panel closes only after a success.
  // `isOpen` is the value from the render in which the tap happened. A null or undefined answer is
  // replaced by a string, so that the section opens all the same.
  const toggle = () =>
    void submit(() => getPrivacyDetailsContent(id), {
      onSuccessIfMounted: (content) => setHtml(isOpen ? undefined : (content ?? '')),
    });
  return (
    <>
      <Touch aria-busy={submit.busy} style={styles.row} onPress={toggle}>
        <Text style={styles.title}>{title}</Text>
        <Image source={isOpen ? images.newmine.icon_up : images.newmine.icon_down} style={styles.arrow} />
      </Touch>
      {isOpen && (
        <View style={styles.panel}>
          <AutoHeightWebView content={html} color={colors.ground} size={14} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: Theme.bottomBarHeight },
  row: {
    ...layout.row,
    height: 49,
    marginHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  title: { flex: 1, fontSize: 15, color: colors.title },
  arrow: { width: 14, height: 14 },
  panel: { paddingVertical: 14, paddingHorizontal: 20, backgroundColor: colors.ground },
});

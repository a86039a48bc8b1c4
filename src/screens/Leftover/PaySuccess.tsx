import { useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { InputLayer } from '@/components/InputLayer';
import { NavBar } from '@/components/NavBar';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';

export default function PaySuccess() {
  const layer = useRef<Dialog<[hint: string]>>(null);
  return (
    <View style={[layout.fill, styles.page]}>
      <NavBar title="支付成功" />
      <ScrollView contentContainerStyle={styles.body}>
        <Image source={images.base.success_icon} style={styles.icon} />
        <Text style={styles.title}>支付成功</Text>
        <Text style={styles.amount}>¥ 39.90</Text>
        <Pressable role="button" style={styles.button} onPress={() => layer.current?.show('请输入回复内容')}>
          <Text style={styles.label}>完成</Text>
        </Pressable>
      </ScrollView>
      <InputLayer ref={layer} onSend={() => layer.current?.dismiss()} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  body: { alignItems: 'center', padding: 15, paddingTop: 50 },
  icon: { width: 64, height: 64 },
  title: { ...Theme.Semibold, marginTop: 16, fontSize: 18, color: colors.title },
  amount: { marginTop: 10, fontSize: 24, color: colors.title },
  button: {
    ...layout.centred,
    alignSelf: 'stretch',
    height: 44,
    marginTop: 50,
    borderRadius: 22,
    backgroundColor: colors.blue,
  },
  label: { fontSize: 16, color: colors.white },
});

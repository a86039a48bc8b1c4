import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Empty } from '@/components/Empty';
import { NavBar } from '@/components/NavBar';
import { useUser } from '@/shell/user';

/** Wraps an editor, so that its address doesn't open it for a user who may not publish. */
export function CreatorsOnly({ title, children }: { title: string; children: ReactNode }) {
  const mayPublish = useUser('creationCenter') === '1';
  // An editor stays open when the login ends, so that nothing typed is lost.
  const [wasAllowed, setAllowed] = useState(mayPublish);
  if (mayPublish && !wasAllowed) setAllowed(true);
  if (wasAllowed) return children;
  return (
    <View style={[layout.fill, styles.page]}>
      <NavBar title={title} />
      <Empty message="暂无权限" />
    </View>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: colors.white } });

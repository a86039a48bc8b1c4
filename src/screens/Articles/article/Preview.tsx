/*
 * Shows an article from the route the way a reader would see it, with the current user as author
 * and today's date. Nothing is loaded or saved here, so without content, as when the parameters
 * were lost, an expired page takes its place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { dayText } from '@/base/time';
import { Avatar } from '@/components/Avatar';
import { ExpiredPage } from '@/components/ExpiredPage';
import { Screen } from '@/components/Screen';
import { useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useUser } from '@/shell/user';
import { ArticleView } from '../ArticleView';

export default function Preview() {
  const { title, content } = useParams<'Preview'>();
  const headUrl = useUser('headUrl');
  const nickname = useUser('nickname');
  // The initializer runs once, so the date stays the same across renders, even past midnight. It
  // stands above the early return because hooks may not be skipped.
  const [date] = useState(() => dayText(new Date()));
  if (!content) return <ExpiredPage title="预览" />;
  return (
    <Screen title="预览">
      <ArticleView title={title} content={content}>
        <View style={styles.author}>
          <Avatar url={headUrl} size={34} />
          <View style={layout.fill}>
            <Text numberOfLines={1} style={styles.name}>
              {nickname || '匿名用户'}
            </Text>
            <Text style={styles.date}>{date}</Text>
          </View>
        </View>
      </ArticleView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  author: { ...layout.row, gap: 10 },
  name: { fontSize: 14, color: colors.title },
  date: { marginTop: 2, fontSize: 11, color: colors.secondary },
});

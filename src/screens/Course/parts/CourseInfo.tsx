/*
 * Provides the pieces from which a course's introduction is put together: title, author,
 * description, dividers and a row of actions. Most simply draw their props; the collect action
 * alone keeps track of a change, through useCollect, and adjusts its count to match.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { isTeenMode } from '@/base/session';
import { colors, layout, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { useCollect } from '@/components/useCollect';
import type { CourseDetail } from '@/services/course';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { user } from '@/shell/user';

/** A course's name above a line of facts. */
export const CourseTitle = ({ name, facts }: { name: string; facts: string }) => (
  <View style={styles.heading}>
    <Text role="heading" numberOfLines={2} style={styles.name}>
      {name}
    </Text>
    <Text style={styles.note}>{facts}</Text>
  </View>
);

/**
 * In teen mode the avatar gets no onPress, so it doesn't lead to the author's page. The note is
 * left out when empty, and the fallback for a missing author name is used in the accessible label
 * only.
 */
export const AuthorRow = ({ course, note }: { course: CourseDetail; note?: string }) => (
  <View style={styles.author}>
    <Touch
      aria-label={`${course.offerUserName ?? '作者'}的主页`}
      onPress={isTeenMode() ? undefined : () => go.open('UserInformation', { userId: course.offerUserId })}
    >
      <Avatar url={course.offerPicUrl} size={36} />
    </Touch>
    <View style={layout.fill}>
      <Text numberOfLines={1} style={styles.authorName}>
        {course.offerUserName}
      </Text>
      {!!note && <Text style={styles.note}>{note}</Text>}
    </View>
  </View>
);

export const Description = ({ children }: { children: ReactNode }) => (
  <Text style={styles.description}>{children}</Text>
);

export const Divider = ({ thick }: { thick?: boolean }) => <View style={thick ? styles.band : styles.rule} />;

/**
 * Lays its children out in a row. Each Action has a flex of 1, so two or three of them share the
 * width equally and leaving one out needs no change to the layout.
 */
export const Actions = ({ children }: { children: ReactNode }) => (
  <View style={styles.actions}>{children}</View>
);

interface ActionProps {
  icon: ImageSourcePropType;
  label: string;
  /** The accessible name, where the label is only a count. */
  name?: string;
  onPress: () => void;
}

/**
 * Without a name the visible label has to say what the action does, as a bare count such as 12
 * would tell a screen reader's user nothing.
 */
export const Action = ({ icon, label, name, onPress }: ActionProps) => (
  <Touch aria-label={name} style={styles.action} onPress={onPress}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.actionLabel}>{label}</Text>
  </Touch>
);

/** `beforeLogin` runs when the tap leads to the login. */
export function CollectAction({ course, beforeLogin }: { course: CourseDetail; beforeLogin: () => void }) {
  const { courseId: id, courseName: name, isCollect, collectCount } = course;
  const { collected, toggle } = useCollect({ kind: 'course', id, name, collected: isCollect });
  // The server's count includes the user's own mark if isCollect was set, so that is taken out and
  // the present state put in. With a count of 10 and isCollect 1, removing the mark gives 10 + 0 -
  // 1 = 9, and setting it again gives 10. With isCollect 0, collecting gives 11. Number comes
  // before the test because the string 0 would be truthy.
  const count = Number(collectCount ?? 0) + Number(collected) - (Number(isCollect) ? 1 : 0);
  return (
    <Action
      icon={collected ? images.video.icon_collect_h : images.video.icon_collect}
      label={String(count)}
      name={collected ? '取消收藏' : '收藏'}
      onPress={() => {
        // The user is looked up at the tap, not at render, so a login in between counts.
        // beforeLogin has to precede toggle, so that a video, for instance, is paused before the
        // login covers it.
        if (!user('userId')) beforeLogin();
        toggle();
      }}
    />
  );
}

const styles = StyleSheet.create({
  heading: { gap: 6, paddingTop: 15, paddingHorizontal: 15 },
  name: { ...Theme.Semibold, fontSize: 18, lineHeight: 25, color: colors.title },
  note: { fontSize: 12, lineHeight: 17, color: colors.secondary },
  author: { ...layout.row, gap: 10, padding: 15 },
  authorName: { ...Theme.Semibold, fontSize: 15, color: colors.title },
  description: { paddingHorizontal: 15, paddingBottom: 18, fontSize: 14, lineHeight: 23 },
  rule: { height: 1, marginHorizontal: 15, backgroundColor: colors.line },
  band: { height: 8, backgroundColor: colors.ground },
  actions: { ...layout.row, paddingVertical: 6 },
  action: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 8 },
  icon: { width: 24, height: 24 },
  actionLabel: { fontSize: 12, color: colors.text },
});

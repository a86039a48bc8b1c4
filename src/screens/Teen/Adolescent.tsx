/*
 * Shows the teen home to a signed-in user and a plain login page to others. The home loads the
 * categories, and the chosen category decides which courses are listed. Alongside, it reports use
 * and covers itself with a notice once the usage lock returns a text. Leaving the mode goes
 * through the password page, both from the header and from that notice.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { EmptyList } from '@/components/lists/EmptyList';
import { ServiceList } from '@/components/lists/ServiceList';
import { MessageButton } from '@/components/MessageButton';
import { Picture } from '@/components/Picture';
import { Screen } from '@/components/Screen';
import { Strip } from '@/components/tabs/Strip';
import { type Course, getJuvenileCoursePage } from '@/services/course';
import { type Category, getJuvenileCategoryTopList, getSearchAndMsg } from '@/services/homePage';
import { Answered } from '@/shell/Answered';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { useFilter } from '@/shell/useFilter';
import { useUser } from '@/shell/user';
import { BlockingNotice } from './parts/BlockingNotice';
import { useUsageLock } from './parts/usage';

/**
 * The first picture is the cover. A course without pictures passes `undefined` on to `Picture`.
 */
const CourseCard = ({ course: { courseId, courseName, picUrlList } }: { course: Course }) => (
  <Touch style={styles.course} onPress={() => go.open('PostVideo', { courseId })}>
    <Picture url={picUrlList?.[0]} style={styles.cover}>
      <Image source={images.teenagers.play_icon} style={styles.play} />
    </Picture>
    <Text numberOfLines={1} style={styles.name}>
      {courseName}
    </Text>
  </Touch>
);

/**
 * Lists the courses of one category below a strip of tabs. `selected` is an index into
 * `categories`, not a category id.
 */
function Courses({ categories }: { categories: Category[] }) {
  // `select` also renews `reloadKey` when the index stays the same, so a second tap on the current
  // tab loads its first page again.
  const [selected, select, reloadKey] = useFilter(0);
  const category = categories[selected];
  // With an empty array index 0 finds nothing, and the empty list takes the place of the strip
  // too.
  if (!category) return <EmptyList />;
  return (
    <>
      <Strip
        role="tablist"
        keys={categories.map(({ categoryId }) => String(categoryId))}
        chosen={selected}
        style={styles.strip}
        contentContainerStyle={styles.tabs}
      >
        {(index) => (
          <Touch
            noFeedback
            role="tab"
            aria-selected={index === selected}
            style={styles.tab}
            onPress={() => select(index)}
          >
            <Text style={[styles.label, index === selected && styles.selected]}>
              {categories[index]!.categoryName}
            </Text>
            <View style={[styles.bar, index === selected && styles.blue]} />
          </Touch>
        )}
      </Strip>
      <ServiceList
        reloadKey={reloadKey}
        style={styles.list}
        fetch={(page) => getJuvenileCoursePage(10, page, category.categoryId)}
        cell={(course) => <CourseCard course={course} />}
      />
    </>
  );
}

/**
 * Ends nothing by itself: the mode stays on until the password page has succeeded.
 */
const quit = () => go.open('CloseJuvenilePwd');

/** The home of teen mode, in place of the tab bar. The mode outlasts its login, but without one shows nothing. */
export default function Adolescent() {
  // `Home` is a component of its own so that its hooks run only with a login. Without one, no
  // categories are requested and no use is reported.
  const isSignedIn = useUser('token') !== '';
  return isSignedIn ? <Home /> : <SignedOut />;
}

/**
 * Has no way out but the login button: the left side of the header is hidden, and a back button
 * there would break the lock.
 */
const SignedOut = () => (
  <Screen hideLeft title="青少年模式">
    <View style={[layout.fill, layout.centred]}>
      <Image source={images.teenagers.img_yuong} style={styles.picture} />
      <Text style={styles.note}>登录后才能继续使用</Text>
      <Button title="去登录" size="large" style={styles.signIn} onPress={() => go.open('Login')} />
    </View>
  </Screen>
);

function Home() {
  // `YouthNews` emits `NewsRefresh` after loading a page of notices, which fetches the unread
  // count for the badge again.
  const home = useAnswer(getSearchAndMsg, { reloadOn: ['NewsRefresh'], keepOnError: true });
  const categories = useAnswer(getJuvenileCategoryTopList);
  // Reporting starts when `Home` mounts and goes on while a course lies on top, because the home
  // stays mounted below it. The text is never cleared, so the notice stays until this `Home` is
  // gone.
  const lockText = useUsageLock();
  // The notice comes last, to be drawn over the content, and outside `Answered`, so that it also
  // shows while the categories are loading or have failed.
  return (
    <Screen
      title="青少年模式"
      leftElement={
        <Touch style={styles.quit} onPress={quit}>
          <Text style={styles.quitText}>退出</Text>
        </Touch>
      }
      rightElement={
        <View style={styles.messages}>
          <MessageButton unread={Number(home.value?.msgCount ?? 0)} onPress={() => go.open('YouthNews')} />
        </View>
      }
    >
      <Answered answer={categories}>{(value) => <Courses categories={value} />}</Answered>
      {lockText && <BlockingNotice text={lockText} button="退出青少年模式" onPress={quit} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  quit: { alignSelf: 'flex-start', justifyContent: 'center', height: 44, paddingHorizontal: 15 },
  quitText: { fontSize: 15, color: colors.secondary },
  messages: { alignSelf: 'flex-end' },
  strip: { flexGrow: 0 },
  tabs: { gap: 28, paddingHorizontal: 15 },
  tab: { alignItems: 'center', gap: 4, paddingVertical: 8 },
  label: { ...Theme.Medium, fontSize: 16, color: colors.secondary },
  selected: { ...Theme.Semibold, color: colors.title },
  bar: { width: 30, height: 4, borderRadius: 2 },
  blue: { backgroundColor: colors.deepBlue },
  course: { gap: 8, paddingVertical: 8, paddingHorizontal: 15 },
  cover: { ...layout.centred, height: 194 },
  play: { width: 44, height: 44 },
  name: { ...Theme.Medium, fontSize: 15, color: colors.title },
  picture: { width: 204, height: 127 },
  note: { marginVertical: 28, color: colors.secondary },
  signIn: { width: 220 },
});

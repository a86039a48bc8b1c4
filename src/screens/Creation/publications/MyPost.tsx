/*
 * Builds the tabbed page of a creator's own publications and the two dialogs above it. The table
 * of tabs drives both the pages and the entries of the publish sheet, so one start function serves
 * both places. Changing tab emits that tab's event, to which the lists answer by loading again.
 */
import { useEffect, useRef } from 'react';
import { emit } from '@/base/events';
import { images } from '@/base/images';
import { UserDefaults } from '@/base/storage';
import { KINDS } from '@/components/publications/kinds';
import { Screen } from '@/components/Screen';
import { BadgeTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import { track } from '@/platform/analytics';
import { passes } from '@/shell/access';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { pickVideo } from '../pickVideo';
import { AddGuideModal, PostModal } from './dialogs';
import { PostListView } from './PostListView';

/**
 * The access check comes first, so a refused user sees no picker and no event is tracked. A pick
 * that yields nothing ends here without navigating.
 */
async function startCourse() {
  if (!passes('creator')) return;
  track('mycourse_publish_course');
  const video = await pickVideo();
  if (video) go.push('NewReleaseCourse', { video });
}
const startPackage = () => passes('creator') && go.open('SelectTemplate');
const startNote = () => passes('creator') && go.open('NewEditNote', { goodsId: '', goodsType: '', id: '' });

/**
 * The order matters: `initialPage` and the index given to `onChange` both point into this array.
 * The event names must match those `PostListView` listens for.
 */
const TABS = [
  { kind: 'course', event: 'ReloadCourse', icon: images.creation.publish_course, start: startCourse },
  { kind: 'package', event: 'ReloadPackage', icon: images.creation.publish_package, start: startPackage },
  { kind: 'note', event: 'NOTE', icon: images.creation.publish_note, start: startNote },
] as const;

export default function MyPost() {
  // An index outside the table falls back to the first tab: 2 opens the notes, while 3 finds no
  // entry and opens 0.
  const { initialPage = 0 } = useParams<'MyPost'>();
  const sheet = useRef<Dialog>(null);
  const guide = useRef<Dialog>(null);
  useEffect(() => {
    // The guide shows until something is stored under this key. Closing the guide stores it, so a
    // guide that was not closed comes back on the next mount.
    void UserDefaults.objectForKey('guid1').then((seen) => seen || guide.current?.show());
  }, []);

  // The note tab gets no `onStart`, which leaves its empty list without a button. Notes can still
  // be started from the sheet, whose entries take `start` directly.
  return (
    <Screen title="我发布的">
      <TabView
        fixed
        eager
        Bar={BadgeTabBar}
        first={TABS[initialPage] ? initialPage : 0}
        tabs={TABS.map(({ kind, start }) => ({
          label: KINDS[kind].label,
          page: (
            <PostListView
              kind={kind}
              onStart={kind === 'note' ? undefined : start}
              onAdd={() => sheet.current?.show()}
            />
          ),
        }))}
        onChange={(index) => emit(TABS[index]!.event)}
      />
      <PostModal
        ref={sheet}
        entries={TABS.map(({ kind, icon, start }) => ({
          label: `发布${KINDS[kind].label}`,
          icon,
          press: start,
        }))}
      />
      <AddGuideModal ref={guide} onClose={() => void UserDefaults.setObject('guid1', { status: true })} />
    </Screen>
  );
}

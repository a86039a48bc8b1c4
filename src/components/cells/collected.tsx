/*
 * Draws courses, packages and articles as list rows or tiles, most visibly for lists in which
 * entries can be selected. The cells hold no state: the parent passes `open` and `ids`, and
 * `selection` turns these into a checked flag and a toggle handler. `Row` makes its whole surface
 * the toggle, whereas the video cell and the half-width tile disable their content and leave
 * toggling to a separate `Choice`. `LatelyCell` and `PackageCell` have no selection mode and just
 * pass their item to a handler.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Code, isOneOf, sameCode } from '@/base/codes';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Author } from '@/components/Avatar';
import { Cover, CoverRow } from '@/components/Cover';
import { CheckMark } from '@/components/forms/Check';
import type { Combo } from '@/services/combo';
import type { Course } from '@/services/course';
import type { Information } from '@/services/information';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { ArticleRow, type ArticleRowProps } from './ArticleRow';
import { Choice } from './Choice';
import { progressPercent } from './progress';

/**
 * The parent owns the selection: a toggle is only reported, and the mark changes once new `ids`
 * come in.
 */
interface CollectedProps<Item> {
  item: Item;
  /**
   * Opens the item. Not called while `open` is set.
   */
  onPress?: (item: Item) => void;
  /** Selection mode. */
  open?: boolean;
  /** The selected ids. */
  ids?: Code[];
  /** Its index in the list. */
  index?: number;
  /** Toggles the row's selection. */
  seleteIconBtn?: (id: Code, item: Item, index?: number) => void;
}

/**
 * Shared by `Row` and the cells with a `Choice`, so both kinds report a toggle with the same
 * arguments. The id is passed in because each item type keeps it in a different field. Without
 * `ids` nothing is chosen, and without `seleteIconBtn` a toggle does nothing.
 */
const selection = <Item,>(id: Code, { item, ids = [], index, seleteIconBtn }: CollectedProps<Item>) => ({
  chosen: isOneOf(id, ids),
  onPress: () => seleteIconBtn?.(id, item, index),
});

interface RowProps {
  id: Code;
  noFeedback?: boolean;
  children: ReactNode;
}

/** In selection mode, a tap anywhere on the row selects it. */
function Row<Item>({ id, noFeedback, children, ...props }: CollectedProps<Item> & RowProps) {
  const { item, open, onPress } = props;
  // This is worked out outside selection mode too, but the mark and `aria-selected` also depend on
  // `open`, so an id left in `ids` does not show then. Without an `onPress`, `Touch` receives
  // undefined and not an empty function.
  const { chosen, onPress: select } = selection(id, props);
  return (
    <Touch
      noFeedback={noFeedback}
      aria-selected={open && chosen}
      style={[layout.row, styles.row]}
      onPress={open ? select : onPress && (() => onPress(item))}
    >
      {open && <CheckMark checked={chosen} size={18} />}
      <View style={layout.fill}>{children}</View>
    </Touch>
  );
}

interface WatchedProps {
  of: Pick<Course, 'lookTime' | 'sumTime'>;
  style?: StyleProp<ViewStyle>;
  /** The progress bar's style. */
  track?: StyleProp<ViewStyle>;
}

/** How much of a course has been watched. */
function Watched({ of: { lookTime, sumTime }, style, track }: WatchedProps) {
  // The value can exceed 100: 90 of 60 gives 150. The text then reads 150%, while the bar is cut
  // at the end of the track by its `overflow: 'hidden'`. With 45 of 60 both show 75%.
  const percent = progressPercent(lookTime, sumTime);
  return (
    <View style={style}>
      <Text style={styles.percent}>已看{percent}%</Text>
      <View style={[styles.track, track]}>
        <View style={[styles.fill, { width: `${percent}%` }]} />
      </View>
    </View>
  );
}

export const CurriculumCell = (props: CollectedProps<Course>) => (
  <Row {...props} id={props.item.courseId}>
    <CoverRow
      url={props.item.picUrlList?.[0]}
      mark="play"
      style={styles.course}
      title={props.item.courseName}
    >
      <Author of={props.item} />
      <Watched of={props.item} />
    </CoverRow>
  </Row>
);

/**
 * Differs from the course row in that it has no play mark and no progress, and its id is
 * `comboId`.
 */
export const ColectSetmealCell = (props: CollectedProps<Combo>) => (
  <Row {...props} id={props.item.comboId}>
    <CoverRow url={props.item.picUrlList?.[0]} style={styles.combo} title={props.item.comboName}>
      <Author of={props.item} size={px2dp(22)} />
    </CoverRow>
  </Row>
);

type InformationProps = CollectedProps<Information>;

/**
 * The common base of the three article layouts below, which differ only in the picture props and
 * `lines`. Those are split off first, so that what remains in `props` is what `Row` expects.
 */
const InformationCell = ({
  lines,
  picture,
  pictures,
  ...props
}: InformationProps & Pick<ArticleRowProps, 'lines' | 'picture' | 'pictures'>) => (
  <Row {...props} id={props.item.informationId} noFeedback>
    <ArticleRow
      title={props.item.informationName}
      of={props.item}
      lines={lines}
      picture={picture}
      pictures={pictures}
    />
  </Row>
);

/**
 * Passes neither `picture` nor `pictures`, which is what sets this layout apart.
 */
export const NoPhoto = (props: InformationProps) => <InformationCell {...props} />;

export const ArticleCell = (props: InformationProps) => (
  <InformationCell {...props} picture={props.item.picUrlList?.[0]} />
);

/**
 * A missing list becomes an empty one, so `pictures` is defined here in any case, unlike in the
 * other two layouts.
 */
export const PhotoCell = (props: InformationProps) => (
  <InformationCell {...props} lines={0} pictures={props.item.picUrlList ?? []} />
);

/**
 * The mark and the content are siblings in a plain `View`, not one touchable as in `Row`. In
 * selection mode the content is disabled, so a tap on the cover neither opens the video nor
 * selects it; only the mark responds. A missing `watchCount` is shown as 0.
 */
export function CollectVideoCell(props: CollectedProps<Information>) {
  const { item, open, onPress } = props;
  return (
    <View style={[layout.row, styles.row]}>
      {open && (
        <Choice
          label={item.informationName}
          style={styles.videoMark}
          {...selection(item.informationId, props)}
        />
      )}
      <Touch style={layout.fill} disabled={open} onPress={onPress && (() => onPress(item))}>
        <Cover url={item.picUrlList?.[0]} mark="play" style={styles.video} />
        <Text numberOfLines={1} style={[styles.title, styles.videoTitle]}>
          {item.informationName}
        </Text>
        <Author of={item} size={px2dp(22)}>
          ，{item.watchCount ?? 0}阅读
        </Author>
      </Touch>
    </View>
  );
}

/** Two per row. */
export function CurriculumCell1(props: CollectedProps<Course>) {
  const { item, open, onPress } = props;
  // Picks both the text and the colour of the tag. The tag lies absolutely over the start of the
  // title, which therefore begins with two em spaces: at font size 15 they take 30, enough for the
  // tag's width of 26. The `Choice` comes after the content so that it is drawn over the cover's
  // corner.
  const own = sameCode(item.isOriginal, 1);
  return (
    <View style={styles.half}>
      <Touch disabled={open} onPress={onPress && (() => onPress(item))}>
        <Cover url={item.picUrlList?.[0]} mark="play" style={styles.halfCover} />
        <View style={styles.named}>
          <Text numberOfLines={2} style={styles.title}>
            {'\u2003\u2003'}
            {item.courseName}
          </Text>
          <View style={[styles.tag, own && styles.own]}>
            <Text style={styles.tagText}>{own ? '原创' : '转载'}</Text>
          </View>
        </View>
      </Touch>
      {open && <Choice label={item.courseName} style={styles.corner} {...selection(item.courseId, props)} />}
    </View>
  );
}

interface LatelyProps {
  item: Course;
  onPress?: (item: Course) => void;
}

/**
 * A card of fixed size. Its progress bar gets a narrower box and, through `track`, a height of 2,
 * which equals the height of the filled part.
 */
export const LatelyCell = ({ item, onPress }: LatelyProps) => (
  <Touch style={styles.lately} onPress={onPress && (() => onPress(item))}>
    <CoverRow url={item.picUrlList?.[0]} mark="play" style={styles.combo} title={item.courseName}>
      <Author of={item} />
      <Watched of={item} style={styles.watched} track={styles.thin} />
    </CoverRow>
  </Touch>
);

interface PackageProps {
  item: Combo;
  packageBtn?: (item: Combo) => void;
}

/**
 * Takes its title from `goodsName`, where `ColectSetmealCell` uses `comboName` of the same type.
 */
export const PackageCell = ({ item, packageBtn }: PackageProps) => (
  <Touch style={styles.package} onPress={packageBtn && (() => packageBtn(item))}>
    <CoverRow url={item.picUrlList?.[0]} mark="package" style={styles.packageCover} title={item.goodsName}>
      <Author of={item} />
    </CoverRow>
  </Touch>
);

/**
 * The width of one of two tiles in a row, after px2dp(40) and 15 are set aside for the space
 * around them. It is computed once, when the module loads. If px2dp(40) came to 40 on a screen 375
 * wide, it would be (375 - 40 - 15) / 2 = 160.
 */
const HALF = (Theme.screenWidth - px2dp(40) - 15) / 2;

/**
 * Several entries work as overrides and must stay later in their style arrays: `own` recolours
 * `tag`, and `thin` replaces the height and colour of `track`.
 */
const styles = StyleSheet.create({
  row: { gap: 10, paddingVertical: 12, paddingHorizontal: 15, backgroundColor: colors.white },
  course: { width: 150, height: 86 },
  combo: { width: px2dp(150), height: px2dp(86) },
  percent: { marginBottom: 4, fontSize: 12, color: colors.secondary, textAlign: 'right' },
  track: { height: 3, borderRadius: 1.5, backgroundColor: Theme.borderColor, overflow: 'hidden' },
  fill: { height: 2, borderRadius: 1, backgroundColor: colors.deepBlue },
  title: { fontSize: 15, lineHeight: 21, color: colors.title },
  video: { height: 195 },
  videoTitle: { marginVertical: 8 },
  videoMark: { margin: -10 },
  half: { width: HALF, marginBottom: px2dp(15) },
  halfCover: { height: px2dp(92), borderRadius: 4 },
  named: { marginTop: 6 },
  tag: {
    ...layout.centred,
    position: 'absolute',
    top: 3,
    left: 0,
    width: 26,
    height: 15,
    borderRadius: 3,
    backgroundColor: '#FFB321',
  },
  own: { backgroundColor: '#61C3FF' },
  tagText: { fontSize: 10, lineHeight: 13, color: colors.white },
  corner: { position: 'absolute', top: 0, right: 0 },
  lately: {
    justifyContent: 'center',
    width: 325,
    height: 110,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  watched: { width: '100%', maxWidth: 144 },
  thin: { height: 2, backgroundColor: '#DDDDDD' },
  package: { marginBottom: 15 },
  packageCover: { width: 130, height: 73 },
});

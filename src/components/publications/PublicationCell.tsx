/*
 * Renders one publication as a list row, in one of two layouts: courses and packages get a cover
 * beside their texts, other kinds get a title with optional pictures. The kind and the variant
 * decide together which details appear. PublicationCell picks the layout and builds the state line
 * once, then places it inside the cover row or below the text body. The pieces hold no state;
 * presses go back to the caller with the row.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { CoverRow } from '@/components/Cover';
import { Picture } from '@/components/Picture';
import { Price } from '@/components/Price';
import type { PublicationRow } from '@/services/publication';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { AUDIT_LABELS, type AuditLabels, hasStatus, isGenerating, SYNC_TEXTS } from './audit';
import { type Kind, nameOf } from './kinds';

/**
 * What a list sets once for its rows; the row itself is added in Props.
 */
export interface CellOptions {
  kind: Kind;
  /**
   * `own` shows everything; `draft` no tag and no state; `homepage` leaves out "生成中" and the official
   * account; `brief` shows the state alone.
   */
  variant?: 'own' | 'draft' | 'homepage' | 'brief';
  /**
   * Looked up by the row's auditStatus; AUDIT_LABELS is used when this is left out.
   */
  auditLabels?: AuditLabels;
  /**
   * Called for a press anywhere on the row's body. The leading control lies outside that area, so
   * pressing it doesn't open the row.
   */
  onOpen: (row: PublicationRow) => void;
  /** Makes the state of a rejected row pressable. */
  onReason?: (row: PublicationRow) => void;
  /** A control before the row, such as a checkbox. */
  renderLeading?: (row: PublicationRow) => ReactNode;
  /** Controls at the end of the state line. */
  renderActions?: (row: PublicationRow) => ReactNode;
}

type Props = CellOptions & { row: PublicationRow };

/**
 * Only a code equal to 0 counts as reposted; any other value reads as original.
 */
const originOf = ({ isOriginal }: PublicationRow) => (sameCode(isOriginal, 0) ? '转载' : '原创');

/** The pictures that an article's row shows: none, one or three. */
function picturesOf({ picUrlList }: PublicationRow, isDraft: boolean) {
  // A row without a list is treated as having no pictures.
  const all = picUrlList ?? [];
  // A draft cuts its list to a size the layout knows: five pictures become three, two become one,
  // and an empty list stays empty.
  if (isDraft) return all.slice(0, all.length >= 3 ? 3 : 1);
  // Outside drafts the list is used whole or not at all, so two or four pictures show none.
  return all.length === 1 || all.length === 3 ? all : [];
}

/**
 * The line with the audit state, the reads, the sync state and the caller's controls. Drafts don't
 * get one.
 */
function StateLine({
  kind,
  variant = 'own',
  auditLabels = AUDIT_LABELS,
  row,
  onReason,
  renderActions,
}: Props) {
  // May be undefined for a status that the labels don't cover; the text then stays empty, which is
  // why label is read with ?. below.
  const label = auditLabels[row.auditStatus];
  // Needs both a handler and a rejected row. Otherwise the state gets no onPress and no warning
  // icon.
  const hasReason = !!onReason && hasStatus(row, 'rejected');
  // Only approved articles and notes show a count, and a missing count reads as 0.
  const showsReads =
    (kind === 'article' || kind === 'note') && variant !== 'brief' && hasStatus(row, 'approved');
  // Rejected articles keep their sync text too, unlike the reads, which need approval.
  const showsSync = kind === 'article' && variant === 'own' && hasStatus(row, 'approved', 'rejected');
  // Either false or the text for the status. A missing status is looked up as 0, and a status
  // without a text leaves out the icon as well.
  const sync = showsSync && SYNC_TEXTS[row.wxPublicStatus ?? 0];
  return (
    <View style={styles.stateLine}>
      <Touch hitSlop={8} style={layout.row} onPress={hasReason ? () => onReason(row) : undefined}>
        <Text style={[styles.state, { color: label?.color }]}>{label?.text}</Text>
        {hasReason && <Image source={images.curriculum.red_warn_icon} style={styles.warning} />}
      </Touch>
      {showsReads && <Text style={styles.note}>{`  · ${row.watchCount ?? 0}阅读`}</Text>}
      {sync && (
        <>
          <Image source={images.base.wechat_icon} style={styles.syncIcon} />
          <Text style={styles.note}>{sync}</Text>
        </>
      )}
      <View style={styles.actions}>{renderActions?.(row)}</View>
    </View>
  );
}

/**
 * The layout for kinds without a cover. A single picture stands beside the texts; three stand in a
 * row between title and date.
 */
function TextBody({ kind, variant = 'own', row }: Props) {
  const isDraft = variant === 'draft';
  const isArticle = kind === 'article';
  // Holds 0, 1 or 3 entries, and the two picture layouts below rely on that. Kinds other than
  // article get none.
  const pictures = isArticle ? picturesOf(row, isDraft) : [];
  const isReposted = sameCode(row.isOriginal, 0);
  // Built once but placed by kind: after the date for an article, after the title for the others.
  const generating = (variant === 'own' || isDraft) && isGenerating(row) && (
    <Text style={styles.generating}> 生成中</Text>
  );
  // A missing isHide counts as 0, which means visible. Drafts, brief rows and rows with three
  // pictures leave the note out.
  const isHidden = !sameCode(row.isHide ?? 0, 0) && !isDraft && variant !== 'brief' && pictures.length < 3;
  return (
    <View style={styles.textBody}>
      <View style={styles.texts}>
        <Text
          numberOfLines={variant === 'brief' ? 1 : 2}
          style={[styles.title, variant === 'brief' && Theme.Semibold]}
        >
          {isArticle && !isDraft && (
            <>
              <Text
                style={[styles.tag, isReposted && styles.reposted]}
              >{`\u2002${originOf(row)}\u2002`}</Text>{' '}
            </>
          )}
          {nameOf(row)}
          {!isArticle && generating}
        </Text>
        {pictures.length === 3 && (
          <View style={styles.pictures}>
            {[0, 1, 2].map((place) => (
              <Picture key={place} url={pictures[place]} style={styles.third} />
            ))}
          </View>
        )}
        <View style={styles.dateLine}>
          <Text style={styles.note}>
            {isDraft ? row.createDate : row.createTime}
            {isArticle && generating}
          </Text>
          {isHidden && <Text style={styles.note}>仅自己可见</Text>}
        </View>
      </View>
      {pictures.length === 1 && <Picture url={pictures[0]} style={styles.single} />}
    </View>
  );
}

/** A publication of any kind as a list row. */
export function PublicationCell(props: Props) {
  // variant may be undefined here. Only 'draft' is tested, so the default of 'own' is left to
  // StateLine and TextBody, which each apply it.
  const { kind, variant, row, onOpen, renderLeading } = props;
  const isDraft = variant === 'draft';
  const isCourse = kind === 'course';
  // False for a draft. The cover layout then shows a date in its place, and the text layout drops
  // the wrapper with its margin.
  const state = !isDraft && <StateLine {...props} />;
  // An accessible parent is read out as a single element, which would hide the buttons inside it
  // from a screen reader. Only a draft, which has no state line, is grouped that way.
  return (
    <View style={styles.cell}>
      {renderLeading?.(row)}
      {/* No button role: the state line has buttons of its own. */}
      <Pressable accessible={isDraft} style={layout.fill} onPress={() => onOpen(row)}>
        {isCourse || kind === 'package' ? (
          <CoverRow
            title={nameOf(row) || '未命名'}
            url={row.picUrlList?.[0]}
            placeholder={images.video.img_sitg}
            style={styles.cover}
          >
            {isCourse ? (
              <Text
                style={styles.note}
              >{`${originOf(row)} / ${sameCode(row.chargeType, 1) ? '免费' : '收费'}`}</Text>
            ) : (
              <Price>{row.comboTemplatePrice}</Price>
            )}
            {state || <Text style={styles.note}>{isCourse ? row.createTime : row.createDate}</Text>}
          </CoverRow>
        ) : (
          <>
            <TextBody {...props} />
            {state && <View style={styles.below}>{state}</View>}
          </>
        )}
      </Pressable>
    </View>
  );
}

/**
 * The cover takes the smaller of the fixed and the converted size, so it never exceeds 150 by 86.
 * The automatic left margin of actions pushes the caller's controls to the right end of the state
 * line.
 */
const styles = StyleSheet.create({
  cell: {
    ...layout.row,
    gap: 10,
    padding: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  cover: { width: Math.min(150, px2dp(150)), height: Math.min(86, px2dp(86)) },
  textBody: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 8 },
  title: { fontSize: 15, lineHeight: 22, color: colors.title },
  tag: { borderRadius: 3, fontSize: 11, color: colors.deepBlue, backgroundColor: '#E8F3FF' },
  reposted: { color: '#F08A24', backgroundColor: '#FFF2E3' },
  generating: { fontSize: 12, color: colors.deepBlue },
  pictures: { flexDirection: 'row', gap: 10 },
  third: { flex: 1, height: 81 },
  single: { width: 124, height: 70 },
  dateLine: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  note: { fontSize: 12, color: colors.secondary },
  below: { marginTop: 6 },
  stateLine: { ...layout.row, height: 24 },
  state: { ...Theme.Semibold, fontSize: 13 },
  warning: { width: 14, height: 14, marginLeft: 4 },
  syncIcon: { width: 14, height: 14, marginLeft: 12, marginRight: 4 },
  actions: { ...layout.row, gap: 16, marginLeft: 'auto' },
});

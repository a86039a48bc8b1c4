/*
 * Turns the articles picked in the list into cards, lets the user set covers and related items for
 * each, and sends them all in one request. The cards are the only copy that is edited; records are
 * built from them at the moment of publishing. The quota is checked first, then the covers, and
 * only then is anything sent. One upload, one related picker and one official-account switch serve
 * all cards, so uploads are named by article id and the picker remembers its card's index.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { ExpiredPage } from '@/components/ExpiredPage';
import { AuditStatus } from '@/components/publications/audit';
import { RelatedFields } from '@/components/publishing/fields';
import { relatedIds, type RelatedKind, relatedOf } from '@/components/publishing/related';
import { RelatedPickerModal } from '@/components/publishing/sheets';
import { Screen } from '@/components/Screen';
import type { RecommendedArticle } from '@/services/articles';
import { toast } from '@/shell/feedback';
import { useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useSubmit } from '@/shell/useSubmit';
import { Form } from '../editor/Form';
import { addArticles } from '../publishing/addArticles';
import { articleRecord } from '../publishing/articleRecord';
import { CoverField, useCoverUpload } from '../publishing/CoverField';
import { coverList, coversOf } from '../publishing/covers';
import { CoverNeededModal } from '../publishing/dialogs';
import { forReview } from '../publishing/forReview';
import { OfficialAccountField, useOfficialAccount } from '../publishing/officialAccount';
import { PublishBar } from '../publishing/PublishBar';
import { openTasks, TasksLink } from '../publishing/TasksLink';
import { usePublishQuota } from '../publishing/usePublishQuota';

/**
 * The covers start from the article's own pictures: two pictures offer a single cover, three offer
 * three, and none or more than three offer no cover.
 */
const cardOf = ({ id, title, picUrlList }: RecommendedArticle) => ({
  id,
  title,
  covers: coversOf(picUrlList ?? []),
  related: relatedOf(),
});

type Card = ReturnType<typeof cardOf>;

/**
 * Overrides the defaults for own articles: this one keeps its id, isn't original and goes straight
 * to review. The cover list is undefined while a slot is empty but an empty array for mode 0, a
 * difference that `publish` relies on.
 */
const recordOf = ({ id, covers, related }: Card, isSynced: boolean) =>
  articleRecord({
    ...relatedIds(related),
    informationId: id,
    auditStatus: AuditStatus.inReview,
    isOriginal: 0,
    userIP: '',
    platformPicUrlList: coverList(covers),
    weiBoChoose: 1,
    wxPublicChoose: Number(isSynced),
  });

/**
 * Needs at least one article, because the picker reads a card at index 0 from the first render and
 * publishing reads the last card.
 */
function Batch({ articles }: { articles: RecommendedArticle[] }) {
  // Built from the articles on the first render only; later changes to the prop don't reach the
  // cards.
  const [cards, setCards] = useState(articles.map(cardOf));
  const [showsCards, setShowsCards] = useState(true);
  // Index of the card whose related items the shared picker shows and changes.
  const [pickingFor, setPickingFor] = useState(0);
  const relatedSheet = useRef<Dialog<[kind: RelatedKind]>>(null);
  const coverNeeded = useRef<Dialog>(null);
  const upload = useCoverUpload();
  const officialAccount = useOfficialAccount();
  const quota = usePublishQuota(openTasks);
  const submit = useSubmit();

  // Works on the latest cards, not those of the render that made the callback: an upload may end
  // after other edits, which would otherwise be lost. `part` gets the current card for the same
  // reason.
  const change = (index: number, part: (card: Card) => Partial<Card>) =>
    setCards((before) => before.map((card, at) => (at === index ? { ...card, ...part(card) } : card)));

  const publish = () => {
    // The batch passes or fails as a whole: with 8 of 10 used, three cards are refused. `allows`
    // has already told the user why.
    if (!quota.allows(cards.length)) return;
    const records = cards.map((card) => recordOf(card, officialAccount.isOn));
    // Finds the first card that can't be sent. An unfilled slot is always a fault; having no
    // covers is one only when the official account is on.
    const faulty = records.find(
      ({ platformPicUrlList: urls }) => !urls || (officialAccount.isOn && !urls.length),
    );
    // An empty array is truthy, so it gets here and the dialog asks for a cover; undefined goes on
    // to the toast. Mode 3 with two pictures gives the toast, mode 0 with the switch on gives the
    // dialog, and mode 0 with the switch off is sent.
    if (faulty?.platformPicUrlList) coverNeeded.current?.show();
    else if (faulty) toast('请上传封面');
    else
      void submit(
        () => addArticles(cards.at(-1)!.title, ...records),
        forReview('ReleaseArticle', 'SendRecommended'),
      );
  };

  return (
    <Screen>
      <Text style={styles.notice}>多篇文章批量一键发布时，后台自定义时间进行发布</Text>
      <OfficialAccountField {...officialAccount} />
      <View style={styles.details}>
        <Form>
          <Touch aria-expanded={showsCards} style={styles.head} onPress={() => setShowsCards(!showsCards)}>
            <Text style={styles.heading}>详情</Text>
            <Image source={showsCards ? images.base.icon_up : images.base.icon_down} style={styles.arrow} />
          </Touch>
          {showsCards && <Text style={styles.hint}>* 自定义模板如果未达到要求条数，系统自动补齐</Text>}
          {showsCards &&
            cards.map(({ id, title, covers, related }, index) => (
              <View key={id} role="group" aria-label={title} style={styles.card}>
                <Text style={styles.title}>{`${index + 1}、${title}`}</Text>
                <CoverField
                  name={String(id)}
                  value={covers}
                  upload={upload}
                  onChange={(next) => change(index, (card) => ({ covers: next(card.covers) }))}
                />
                <RelatedFields
                  value={related}
                  onChange={(value) => change(index, () => ({ related: value }))}
                  onAdd={(kind) => {
                    // Points the picker at this card before it opens; otherwise it would show and
                    // change the related items of the card used last.
                    setPickingFor(index);
                    relatedSheet.current?.show(kind);
                  }}
                />
              </View>
            ))}
        </Form>
      </View>
      <PublishBar label={quota.label} onPublish={publish}>
        <TasksLink />
      </PublishBar>
      <RelatedPickerModal
        ref={relatedSheet}
        value={cards[pickingFor]!.related}
        onChange={(related) => change(pickingFor, () => ({ related }))}
      />
      {upload.dialogs}
      {quota.dialog}
      <CoverNeededModal ref={coverNeeded} />
    </Screen>
  );
}

/** Reposts several recommended articles at once. */
export default function ReleaseArticle() {
  const { rows1 } = useParams<'ReleaseArticle'>();
  // Guards `Batch` against a missing or empty list, with which it couldn't render.
  return rows1?.length ? <Batch articles={rows1} /> : <ExpiredPage />;
}

const styles = StyleSheet.create({
  notice: {
    paddingVertical: 9,
    paddingHorizontal: px2dp(15),
    fontSize: 12,
    color: '#E8841A',
    backgroundColor: '#FFF6E8',
  },
  details: { flex: 1, marginTop: -1, backgroundColor: colors.ground },
  head: { ...layout.row, gap: 6, height: 46, paddingHorizontal: px2dp(15) },
  heading: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  arrow: { width: 14, height: 14 },
  hint: { marginHorizontal: px2dp(15), fontSize: 12, color: colors.secondary },
  card: { marginTop: 10, marginHorizontal: px2dp(15), borderRadius: 6, backgroundColor: colors.white },
  title: {
    ...Theme.Semibold,
    marginTop: 15,
    marginHorizontal: px2dp(15),
    fontSize: 15,
    lineHeight: 22,
    color: colors.title,
  },
});

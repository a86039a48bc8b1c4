/*
 * Shows articles and videos under a bar of labels, with hot rows and an advert carousel in the
 * list's header. A tapped label is announced as a watchList event, and the listener here sets the
 * filter that the list fetches by. The hot rows and banners load on their own and do not depend on
 * the label. Pull-to-refresh reloads them and informs the host.
 */
import { StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { emit, useEvent } from '@/base/events';
import { colors, layout } from '@/base/theme';
import { BannerView } from '@/components/adverts/BannerView';
import { ChipBar, type ChipsProps } from '@/components/categories/Chips';
import { ServiceList } from '@/components/lists/ServiceList';
import { track } from '@/platform/analytics';
import { getHighlightRotateAd } from '@/services/advert';
import { getApiGoodsRecomdListPage } from '@/services/goods';
import { getLabelList, getListPage, type Information } from '@/services/information';
import { informationKind, openContent } from '@/shell/content';
import { useAnswer } from '@/shell/useAnswer';
import { useFilter } from '@/shell/useFilter';
import { ArticleCard, HotRow, VideoCard } from './rows';

interface LabelFeedProps {
  /** Opens the host's sheet with all labels. */
  showAll: (chips: ChipsProps) => void;
  /** Called on pull-to-refresh. */
  onRefresh: () => void;
}

/** Articles and videos, filtered by one label at a time. */
export default function LabelFeed({ showAll, onRefresh }: LabelFeedProps) {
  const labels = useAnswer(getLabelList).value ?? [];
  const [labelId, setLabelId, reloadKey] = useFilter<Code | undefined>(undefined);
  // The one place where the filter is set, so a label chosen by any sender of the event is handled
  // like a tap on the bar.
  useEvent('watchList', ({ id }) => setLabelId(id));

  const chips: ChipsProps = {
    items: labels,
    // Until a label is chosen the first chip is highlighted, but the list is unfiltered.
    chosen: labelId ?? labels[0]?.id,
    // Does not set the filter itself; the event comes back through the listener above. Setting it
    // here as well would apply the choice twice.
    onChoose: ({ id }) => {
      track('find_article_tag');
      emit('watchList', { id, page: 1 });
    },
  };
  // The host's sheet gets the same chips, so a choice made there is tracked and announced in the
  // same way.
  const more = () => {
    track('find_article_moretag');
    showAll(chips);
  };
  return (
    <View style={layout.fill}>
      <ChipBar {...chips} onMore={more} />
      <LabelList labelId={labelId} reloadKey={reloadKey} onRefresh={onRefresh} />
    </View>
  );
}

interface ListProps extends Pick<LabelFeedProps, 'onRefresh'> {
  labelId?: Code;
  reloadKey: number;
}

/**
 * Keeps the hot rows and banners in its own state, so changing the label refetches the list
 * without requesting them again.
 */
function LabelList({ labelId, reloadKey, onRefresh }: ListProps) {
  const hot = useAnswer(() => getApiGoodsRecomdListPage(3, 1, false, 6), { keepOnError: true });
  const banners = useAnswer(getHighlightRotateAd, { keepOnError: true });

  // Covers what the list does not fetch itself. The two reloads run side by side and nothing waits
  // for them.
  const refresh = () => {
    void hot.reload();
    void banners.reload();
    onRefresh();
  };

  // Hot rows belong to the unfiltered feed, so any chosen label hides them. The fallback also
  // covers the time before their answer arrives.
  const hotRows = (labelId === undefined && hot.value?.rows) || [];
  // Rows are told apart by whether they have an informationId. Those without one get the item type
  // 'advert' and draw nothing; the others are typed by their kind, so videos and articles are not
  // mixed up.
  return (
    <ServiceList
      cover
      fetch={(page) => getListPage(10, page, labelId ?? '', false, 0)}
      reloadKey={reloadKey}
      onRefresh={refresh}
      getItemType={({ row }) => ('informationId' in row ? informationKind(row.informationType) : 'advert')}
      // This feed shows adverts only in its carousel.
      cell={(row) => ('informationId' in row ? <Row item={row} /> : null)}
      style={styles.list}
      headerElement={
        <View style={styles.header}>
          {hotRows.map((item) => (
            <HotRow
              key={item.goodsId}
              item={item}
              onPress={() => openContent(informationKind(item.informationType), item.goodsId)}
            />
          ))}
          <BannerView noTag banners={banners.value?.adverts ?? []} bottom={10} />
        </View>
      }
    />
  );
}

function Row({ item }: { item: Information }) {
  const kind = informationKind(item.informationType);
  const open = () => {
    // Videos are tracked regardless of pictures. An article needs a picUrlList, and an empty array
    // is enough, as just null or undefined fails the check.
    if (kind === 'video' || item.picUrlList) track('find_article_click');
    openContent(kind, item.informationId);
  };
  return kind === 'video' ? (
    <VideoCard item={item} onPress={open} />
  ) : (
    <ArticleCard item={item} onPress={open} />
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  header: { paddingVertical: 5 },
});

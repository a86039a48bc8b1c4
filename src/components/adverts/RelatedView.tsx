/*
 * Shows what is related to a course, package or article: activities, then courses, packages and
 * news, each under a heading. `Section` mixes adverts into its rows and refills them when one is
 * hidden. Activities are held in state so that a single one can be refetched, either when its
 * countdown changes status or after a login. Without a token, tapping an activity remembers it and
 * opens the login; the host then calls `reloadActivityFetch` through the ref.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { OWN_ORIGINS } from '@/base/config';
import { loginToken, userId } from '@/base/session';
import { colors } from '@/base/theme';
import { Author } from '@/components/Avatar';
import { RelatedReading } from '@/components/cells/Reading';
import { SectionHead } from '@/components/cells/SectionHead';
import { CoverRow } from '@/components/Cover';
import { getActivManageActiveInfo } from '@/services/activity';
import type { AdvertItem, Mixed } from '@/services/advert';
import { type RelatedItem, GOODS_TYPE } from '@/services/goods';
import { goodsKind, informationKind, openContent } from '@/shell/content';
import { dataOf } from '@/shell/dataOf';
import { go } from '@/shell/go';
import { Touch } from '@/shell/Touch';
import { useUser } from '@/shell/user';
import { withLocalTimes, type TimedActivity } from './activities';
import { ActivityCell } from './ActivityCell';
import { AdvertRow } from './AdvertRow';
import { BannerView } from './BannerView';
import { isAdvert, useHideAdverts } from './useHideAdverts';
import type { useRelated } from './useRelated';

const SHOWN = 3;

/** Appends the user's id and token to the URL of one of our own pages, unless it already has a token. */
function withLogin(styleUrl: string) {
  // The slash after the origin matters: without it, a longer host name that merely begins with one
  // of our origins would match and receive the token.
  const isOwn = OWN_ORIGINS.some((origin) => styleUrl.startsWith(`${origin}/`));
  // Looks for the word anywhere in the URL, so an address that already carries a token is not
  // given a second one.
  if (!isOwn || styleUrl.includes('token')) return styleUrl;
  // Encoding keeps a token such as `a&b=c` in one piece as `a%26b%3Dc`; unencoded it would split
  // into two parameters.
  const user = `shareUserId=${encodeURIComponent(userId())}&token=${encodeURIComponent(loginToken())}`;
  return `${styleUrl}${styleUrl.includes('?') ? '&' : '?'}${user}`;
}

const GoodsRow = ({ item, lines }: { item: RelatedItem; lines: number }) => (
  <Touch noFeedback onPress={() => openContent(goodsKind(item.goodsType), item.goodsId)}>
    <CoverRow
      url={item.picUrlList?.[0]}
      mark={sameCode(item.goodsType, GOODS_TYPE.package) && 'package'}
      style={styles.cover}
      title={item.goodsName}
      lines={lines}
    >
      <Author of={item} />
    </CoverRow>
  </Touch>
);

const NewsRow = ({ item }: { item: RelatedItem }) => (
  <Touch noFeedback onPress={() => openContent(informationKind(item.informationType), item.goodsId)}>
    <RelatedReading item={item} />
  </Touch>
);

interface SectionProps {
  title: string;
  more: () => void;
  banners?: AdvertItem[] | null;
  /**
   * Null is treated as an empty list, which leaves just the heading and any banners.
   */
  rows: Mixed<RelatedItem>[] | null;
  /** Lays its adverts out like course rows. */
  asGoods?: boolean;
  /**
   * Draws an ordinary row; adverts are handled by `Section`, which also sets the keys.
   */
  row: (item: RelatedItem) => ReactNode;
}

function Section({ title, more, banners, rows, asGoods, row }: SectionProps) {
  // Hidden adverts are remembered for this exact `rows` array. Passing a new array on each render
  // would bring them back.
  const { shown, hide } = useHideAdverts(rows ?? [], SHOWN);
  return (
    <View>
      <SectionHead title={title} more={more} />
      {banners && banners.length > 0 && <BannerView banners={banners} bottom={15} />}
      <View style={styles.rows}>
        {shown.map((item) =>
          isAdvert(item) ? (
            <AdvertRow
              key={`advert ${item.advertId}`}
              advert={item}
              asGoods={asGoods}
              onHide={() => hide(item)}
            />
          ) : (
            <View key={item.goodsId}>{row(item as RelatedItem)}</View>
          ),
        )}
      </View>
    </View>
  );
}

export interface Related {
  /** Refetches the activity that was tapped before a login. */
  reloadActivityFetch: () => void;
}

/**
 * The props are the loaded result of `useRelated`, so the host has to wait until that is defined
 * before rendering this view.
 */
interface Props extends NonNullable<ReturnType<typeof useRelated>> {
  ref?: Ref<Related>;
  /** The hosting page or tab, which decides the sections shown. */
  source: '推荐' | '资讯' | '简介';
}

/** Related activities, courses, packages and articles; spread the result of `useRelated` into it. */
export function RelatedView({ ref, source, goodsId, goodsType, activList, adverts, ...lists }: Props) {
  // Kept in state so a refetched activity can take the place of its old version without reloading
  // the rest.
  const [activities, setActivities] = useState(activList);
  // The activity that sent the user to the login. Nothing on screen depends on it, so a ref avoids
  // a render.
  const tapped = useRef<Code>(undefined);
  const token = useUser('token');

  const refetch = async (id: Code) => {
    const data = await dataOf(getActivManageActiveInfo(id));
    // Without data the old activity stays on screen, and a later call can try again.
    if (!data) return;
    const fresh = withLocalTimes(data);
    // Works from the latest list, so two refetches that overlap do not undo each other. An id that
    // is not in the list changes nothing.
    setActivities((all) => all.map((one) => (sameCode(one.id, fresh.id) ? fresh : one)));
  };
  // There is no dependency list, so the handle is renewed after every render. Before any tap has
  // led to the login, calling it does nothing.
  useImperativeHandle(ref, () => ({
    reloadActivityFetch: () => {
      if (tapped.current !== undefined) void refetch(tapped.current);
    },
  }));
  const openActivity = ({ id, activTypeId, styleUrl }: TimedActivity) => {
    // The login details are added at the moment of opening, so the activities in state keep their
    // plain URLs.
    if (token) return openContent('activity', id, { activTypeId, styleUrl: withLogin(styleUrl) });
    // Stored before leaving for the login, so it is there when the host asks for the refetch. The
    // activity is not opened on return; the user taps it again.
    tapped.current = id;
    go.open('PhoneLogin');
  };

  // 推荐 shows activities, courses and packages, 简介 shows only the news, and 资讯 shows all four.
  return (
    <View style={styles.view}>
      {source !== '简介' && activities.length > 0 && (
        <View>
          <SectionHead title="相关活动" more={() => go.open(token ? 'ActivityCenter' : 'PhoneLogin')} />
          {activities.map((item) => (
            <ActivityCell
              key={item.id}
              source="推荐"
              item={item}
              detailBtn={openActivity}
              reload={({ id }) => void refetch(id)}
            />
          ))}
        </View>
      )}
      {source !== '简介' && (
        <>
          <Section
            asGoods
            title="相关课程"
            more={() => go.open('RelatedCourses', { type: goodsType, goodsId })}
            banners={adverts?.courseList}
            rows={lists.courseList}
            row={(item) => <GoodsRow item={item} lines={2} />}
          />
          <Section
            asGoods
            title="相关套餐"
            more={() => go.open('RelevantSetmeal')}
            banners={adverts?.comboList}
            rows={lists.comboList}
            row={(item) => <GoodsRow item={item} lines={1} />}
          />
        </>
      )}
      {source !== '推荐' && (
        <Section
          title="相关资讯"
          more={() => go.open('RelatedInformation')}
          banners={adverts?.inforList}
          rows={lists.inforList}
          row={(item) => <NewsRow item={item} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { backgroundColor: colors.white },
  rows: { gap: 18, paddingHorizontal: 15, paddingBottom: 15 },
  cover: { width: 130, height: 72 },
});

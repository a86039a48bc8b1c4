import { type Code, isOneOf, sameCode } from '@/base/codes';
import { type AdvertItem, postTriggerAdvert } from '@/services/advert';
import { GOODS_TYPE } from '@/services/goods';
import { POST_TYPE } from '@/services/information';
import { go } from './go';
import { user } from './user';

/** The kinds of content. Each list maps its own type codes to these. */
export type Content = 'course' | 'package' | 'article' | 'video';

/** The kinds for the two type codes that most lists use. */
export const goodsKind = (goodsType?: Code): Content =>
  sameCode(goodsType, GOODS_TYPE.package) ? 'package' : 'course';
export const informationKind = (informationType?: Code): Content =>
  isOneOf(informationType, [POST_TYPE.article, POST_TYPE.note]) ? 'article' : 'video';

interface ActivityPage {
  styleUrl: string;
  activTypeId?: Code;
}

/** Opens an item's detail page. */
export function openContent(kind: Content, id: Code): void;
export function openContent(kind: 'activity', id: Code, page: ActivityPage): void;
export function openContent(kind: Content | 'activity', id: Code, page?: ActivityPage) {
  if (kind === 'course') go.open('VideoDetail', { courseId: id });
  if (kind === 'package') go.open('PackageDetail', { comboId: id });
  if (kind === 'article') go.open('ArticleDetail', { comboId: id });
  if (kind === 'video') go.open('VideoListView', { comboId: id });
  if (kind === 'activity') go.open('ActivityCenterDetail', { activId: id, ...page! });
}

const ADVERT_TYPE = { course: 1, package: 2, information: 3, activity: 4, link: 5 };

/** Opens what an advert points at. */
export function showAdvert(advert: AdvertItem) {
  const { advertType, objId, objType, link = '' } = advert;
  if (sameCode(advertType, ADVERT_TYPE.course)) openContent('course', objId);
  if (sameCode(advertType, ADVERT_TYPE.package)) openContent('package', objId);
  if (sameCode(advertType, ADVERT_TYPE.information))
    openContent(sameCode(objType, POST_TYPE.video) ? 'video' : 'article', objId);
  if (sameCode(advertType, ADVERT_TYPE.activity)) {
    if (!user('token')) go.open('PhoneLogin');
    else openContent('activity', objId, { activTypeId: objType, styleUrl: link });
  }
  if (sameCode(advertType, ADVERT_TYPE.link)) go.open('MyWebView', { url: link, item: advert });
}

/** Reports to the advertiser in the background. */
const report = ({ advertId }: Pick<AdvertItem, 'advertId'>, operationMatter: 2 | 3) =>
  void postTriggerAdvert({ advertId, operationMatter }).catch(() => {});

/** Reports a tap without opening the advert. */
export const reportAdvertTap = (advert: Pick<AdvertItem, 'advertId'>) => report(advert, 2);

/** Reports a tap and opens the advert. */
export function openAdvert(advert: AdvertItem) {
  reportAdvertTap(advert);
  showAdvert(advert);
}

/** Reports that the user has hidden an advert. */
export const reportAdvertHidden = (advert: Pick<AdvertItem, 'advertId'>) => report(advert, 3);

/** Opens a course or a package; an unknown `goodsType` opens nothing. */
export function openGoods({ goodsType, goodsId = '' }: { goodsType?: Code; goodsId?: Code }) {
  if (sameCode(goodsType, GOODS_TYPE.course) || sameCode(goodsType, GOODS_TYPE.package))
    openContent(goodsKind(goodsType), goodsId);
}

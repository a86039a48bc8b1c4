import { sameCode } from '../base/codes';
import { type AdvertItem, postTriggerAdvert } from '../services/advert';
import { go } from './go';
import { user } from './user';

/** Opens what an advert points at. */
export function showAdvert(advert: AdvertItem) {
  const { advertType, objId, objType, link = '' } = advert;
  if (sameCode(advertType, 1)) go.push('VideoDetail', { courseId: objId });
  if (sameCode(advertType, 2)) go.push('PackageDetail', { comboId: objId });
  if (sameCode(advertType, 3))
    go.push(sameCode(objType, 2) ? 'VideoListView' : 'ArticleDetail', { comboId: objId });
  if (sameCode(advertType, 4)) {
    if (!user('token')) go.open('PhoneLogin');
    else go.open('ActivityCenterDetail', { activTypeId: objType, styleUrl: link, activId: objId });
  }
  if (sameCode(advertType, 5)) go.push('MyWebView', { url: link, item: advert });
}

/** The same for a tap on it, which the advertiser is told. */
export function openAdvert(advert: AdvertItem) {
  postTriggerAdvert({ advertId: advert.advertId, operationMatter: 2 }).catch(() => {});
  showAdvert(advert);
}

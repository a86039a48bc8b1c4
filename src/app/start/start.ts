import { sameCode } from '../../base/codes';
import { useSession } from '../../base/session';
import { UserDefaults } from '../../base/storage';
import { updateUserInfo } from '../../shell/user';
import { getLaunchPageAd, type AdvertItem } from '../../services/advert';
import { getIsForceUpdate, type Upgrade } from '../../services/basics';

export type Root = 'GuidanceScreen' | 'TabNav' | 'Adolescent';

/** What is shown on the way to the first screen. */
export type Step =
  | { at: 'consent'; agree: () => void }
  | { at: 'upgrade'; upgrade: Upgrade }
  | { at: 'advert'; advert: AdvertItem; seconds: number; close: () => void }
  | { at: 'root'; root: Root };

/** From the stored keys to the first screen. A request that fails or is refused holds nothing up. */
export async function start(show: (step: Step) => void) {
  const showRoot = (root: Root) => show({ at: 'root', root });

  useSession.setState({ isQiye: (await UserDefaults.objectForKey('isQiye')) ?? '0' });
  const record = await UserDefaults.objectForKey('USER_INFO');
  if (record) updateUserInfo(record);
  const guided = await UserDefaults.objectForKey('SHOW_APP_GUIDANCE');
  const agreed = (await UserDefaults.objectForKey('urlState')) === 'yes';

  if (!agreed) {
    await new Promise<void>((agree) => show({ at: 'consent', agree }));
    void UserDefaults.setObject('urlState', 'yes');
  }
  if (!guided) return showRoot('GuidanceScreen');

  if (agreed) {
    const upgrade = await getIsForceUpdate().catch(() => undefined);
    if (upgrade?.returnCode === '0000' && !sameCode(upgrade.data.forceUpdate, 0)) {
      return show({ at: 'upgrade', upgrade: upgrade.data });
    }
  }
  const launch = await getLaunchPageAd().catch(() => undefined);
  const { displayDuration: seconds = 0, ...advert } = launch?.returnCode === '0000' ? launch.data : {};
  if (advert.advertId != null && seconds > 0) {
    await new Promise<void>((close) => show({ at: 'advert', advert: advert as AdvertItem, seconds, close }));
  }
  showRoot(sameCode(record?.isJuvenile, 1) ? 'Adolescent' : 'TabNav');
}

import { sameCode } from '@/base/codes';
import { isTeenMode, useSession } from '@/base/session';
import { UserDefaults } from '@/base/storage';
import { getLaunchPageAd, type TimedAdvert } from '@/services/advert';
import { getIsForceUpdate, type Upgrade } from '@/services/basics';
import { dataOf } from '@/shell/dataOf';
import { fetchPiaoFu, updateUserInfo } from '@/shell/user';
import { checkTeenMode, homeRoute } from '../teenMode';

export type Root = 'GuidanceScreen' | 'TabNav' | 'Adolescent';

/** The steps shown before the navigator. */
export type Step =
  | { at: 'consent'; agree: () => void }
  | { at: 'upgrade'; upgrade: Upgrade }
  | { at: 'advert'; advert: TimedAdvert; close: () => void }
  | { at: 'root'; root: Root };

/** How long the start waits for whether teen mode was switched on elsewhere. */
const TEEN_CHECK_MS = 2000;

/** Runs the start-up sequence. A failed request never blocks it. */
export async function start(show: (step?: Step) => void) {
  const showRoot = (root: Root) => show({ at: 'root', root });

  useSession.setState({ isQiye: (await UserDefaults.objectForKey('isQiye')) ?? '0' });
  const record = await UserDefaults.objectForKey('USER_INFO');
  if (record) updateUserInfo(record);
  else if (await UserDefaults.objectForKey('endedInTeenMode')) useSession.setState({ endedInTeenMode: true });
  const guided = await UserDefaults.objectForKey('SHOW_APP_GUIDANCE');
  const agreed = (await UserDefaults.objectForKey('urlState')) === 'yes';

  // Every request carries the device's id, so none may leave before the consent.
  if (!agreed) {
    await new Promise<void>((agree) => show({ at: 'consent', agree }));
    show();
    void UserDefaults.setObject('urlState', 'yes');
  }
  void fetchPiaoFu();
  if (!guided && !isTeenMode()) return showRoot('GuidanceScreen');

  const teenCheck = checkTeenMode();
  if (agreed) {
    const upgrade = await dataOf(getIsForceUpdate());
    if (upgrade?.forceUpdate != null && !sameCode(upgrade.forceUpdate, 0))
      return show({ at: 'upgrade', upgrade });
  }
  const advert = await dataOf(getLaunchPageAd());
  if (advert?.advertId != null && advert.displayDuration > 0) {
    await new Promise<void>((close) => show({ at: 'advert', advert, close }));
  } else {
    // A later answer still switches the mode.
    await Promise.race([teenCheck, new Promise((end) => setTimeout(end, TEEN_CHECK_MS))]);
  }
  showRoot(homeRoute());
}

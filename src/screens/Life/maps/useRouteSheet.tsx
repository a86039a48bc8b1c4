/*
 * Lets the user choose between two map apps and opens the chosen one with a driving route from
 * `from` to the shop. Failures end as a toast.
 */
import { useOptionSheet } from '@/components/dialogs/choices/useOptionSheet';
import type { Position } from '@/services/life';
import { toast } from '@/shell/feedback';
import { MapLauncher, Mode } from './MapLauncher';

const APPS = [
  { title: '高德地图', open: MapLauncher.openAmap },
  { title: '百度地图', open: MapLauncher.openBaiDuMap },
];

/** Offers the map apps for the drive to a shop. Render `dialog` last in the screen. */
export function useRouteSheet(from: Partial<Position>, shop?: Position & { shopName: string }) {
  const sheet = useOptionSheet();
  // While `shop` is undefined the destination is empty, so `open` rejects and the toast asks for
  // coordinates. An empty start is accepted by both apps listed.
  const plan = ({ open }: (typeof APPS)[number]) =>
    open({
      slat: from.latitude,
      slon: from.longitude,
      sname: '我的位置',
      dlat: shop?.latitude,
      dlon: shop?.longitude,
      dname: shop?.shopName,
      mode: Mode.DRIVING,
    }).catch((error: Error) => toast(error.message));
  return { show: () => sheet.show(APPS, ({ title }) => title, plan), dialog: sheet.dialog };
}

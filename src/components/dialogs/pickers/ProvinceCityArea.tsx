import { useEffect, useEffectEvent, useRef } from 'react';
import { interceptBackKey } from '@/platform/backKey';
import { type Dialog, dialog } from '@/shell/Overlay';
import type { RegionProps } from './RegionSheet';

const Sheet = dialog<RegionProps>(() => import('./RegionSheet'), {
  place: 'bottom',
  fadeIn: 0,
  fadeOut: 0,
  backdrop: 'rgba(0,0,0,0.5)',
  tap: 'close',
  remembers: true,
});

interface Props extends RegionProps {
  openProvinceCityArea: boolean;
  /** Called whenever it closes; the screen must clear `openProvinceCityArea` here. */
  closeBtn: () => void;
}

/** Picks a province, city and district of China. Controlled by `openProvinceCityArea`. */
export function ProvinceCityArea({ openProvinceCityArea, closeBtn, ...props }: Props) {
  const sheet = useRef<Dialog>(null);
  const close = useEffectEvent(() => sheet.current?.dismiss());
  useEffect(() => {
    if (!openProvinceCityArea) return;
    sheet.current?.show();
    const release = interceptBackKey(() => close());
    return () => {
      release();
      close();
    };
  }, [openProvinceCityArea]);
  return <Sheet ref={sheet} onClose={closeBtn} {...props} />;
}

/*
 * Binds the cards and sheets of activities to dialogs that import their code on demand. The
 * type-only imports keep those modules from loading along with this one.
 */
import type { Code } from '@/base/codes';
import { dialog } from '@/shell/Overlay';
import type { FoundedGroup } from './GroupCard';
import type { GroupSheetProps, MyGroupsProps } from './GroupSheet';

const bottom = { place: 'bottom', fadeOut: 200 } as const;
const centre = { place: 'centre', fadeOut: 200 } as const;

/**
 * The loader must resolve to a module with a default export. GroupSheet is a named export, so it
 * is wrapped as one; the two cards can be imported as they are.
 */
export const GroupListModal = dialog<GroupSheetProps>(
  async () => ({ default: (await import('./GroupSheet')).GroupSheet }),
  bottom,
);
export const MyGroupsModal = dialog<MyGroupsProps>(
  async () => ({ default: (await import('./GroupSheet')).MyGroupsSheet }),
  bottom,
);
export const GroupModal = dialog<Pick<MyGroupsProps, 'onInvite'>, [FoundedGroup]>(
  () => import('./GroupCard'),
  centre,
);
export const BargainModal = dialog<{ onShare: () => void }, [hitPrice: Code]>(
  () => import('./BargainCard'),
  centre,
);

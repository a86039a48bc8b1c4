import { type Code, NO_PHONE } from '@/base/codes';
import { AutoFlatList, type ListProps } from '@/components/lists/PagedList';
import type { PublicationRow } from '@/services/publication';
import { go } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';
import { usePresence } from '@/shell/usePresence';
import { idOf, KINDS, PUBLICATION_EVENTS } from './kinds';
import { type CellOptions, PublicationCell } from './PublicationCell';

type Passed = 'ref' | 'type' | 'blueBtn' | 'onRowsChange' | 'reloadOn';

interface Props extends CellOptions, Pick<ListProps<PublicationRow>, Passed> {
  /** 1 only drafts, 0 none; without it both. */
  isDrafts?: 0 | 1;
  /** Defaults to the signed-in user. */
  userId?: Code;
  auditStatus?: Code;
  /** Called when the account has no phone number; by default the binding page opens. */
  onNoPhone?: () => void;
  /** Called when a page has arrived or failed. */
  onSettled?: (isLoaded: boolean) => void;
}

/** A creator's publications of one kind. It reloads whenever one of them changes. */
export function PublicationList({
  ref,
  type,
  blueBtn,
  onRowsChange,
  reloadOn = PUBLICATION_EVENTS,
  isDrafts,
  userId = '',
  auditStatus = '',
  onNoPhone,
  onSettled,
  ...cell
}: Props) {
  const { isFocused } = usePresence();

  const fetchPage = async (page: number) => {
    const call = KINDS[cell.kind].list(page, isDrafts ?? '', userId, auditStatus);
    const rows = pageOf(call);
    rows.then(
      () => onSettled?.(true),
      () => onSettled?.(false),
    );
    // Only while focused: a screen's lists all get this answer, and the first has opened the page.
    if ((await call).returnCode === NO_PHONE && isDrafts !== 1 && isFocused()) {
      if (onNoPhone) onNoPhone();
      else go.open('TouristNewBindPhone');
    }
    return rows;
  };

  return (
    <AutoFlatList
      ref={ref}
      type={type}
      blueBtn={blueBtn}
      onRowsChange={onRowsChange}
      reloadKey={`${cell.kind} ${userId}`}
      reloadOn={reloadOn}
      fetchData={fetchPage}
      keyExtractor={(row) => String(idOf(row))}
      renderItem={({ item }) => <PublicationCell {...cell} row={item} />}
    />
  );
}

import type { CartDetails, CartLine, PurchaseOrderLine } from '@/services/cart';

/** The ids of the selected lines, in the order in which they were selected. */
export type Selection = string[];

export const idOf = ({ scId }: CartLine) => String(scId);

export function sectionsOf(cart?: Pick<CartDetails, 'purchaseCart' | 'goodsCart'>) {
  const enterprise = cart?.purchaseCart?.list ?? [];
  const gifts = cart?.goodsCart?.list ?? [];
  return { enterprise, gifts, lines: [...enterprise, ...gifts] };
}

/** Those of the lines that are selected, in the selection's order. */
export const selectedOf = (selection: Selection, lines: CartLine[]) =>
  selection.flatMap((id) => lines.filter((line) => idOf(line) === id));

export const isAllSelected = (selection: Selection, lines: CartLine[]) =>
  lines.length > 0 && lines.every((line) => selection.includes(idOf(line)));

/** Toggles a line, a section or the whole cart: selects what is missing, or else deselects all of it. */
export function toggle(selection: Selection, lines: CartLine[]): Selection {
  const ids = lines.map(idOf);
  return isAllSelected(selection, lines)
    ? selection.filter((id) => !ids.includes(id))
    : [...new Set([...selection, ...ids])];
}

/** Changes or drops lines in both sections. */
export function editLines<Cart extends CartDetails>(
  cart: Cart,
  edit: (lines: CartLine[]) => CartLine[],
): Cart {
  const section = (one: CartDetails['goodsCart']) => one && { ...one, list: edit(one.list ?? []) };
  return { ...cart, purchaseCart: section(cart.purchaseCart), goodsCart: section(cart.goodsCart) };
}

/** A selection as the server's query. A package with a selected line in each section is listed twice. */
export function queryOf(selection: Selection, lines: CartLine[]): { goodsIds: string; scIds?: string } {
  const goodsIds = lines
    .filter((line) => selection.includes(idOf(line)))
    .map(({ goodsId }) => goodsId)
    .join(',');
  // A package id can't say which of its two lines is meant.
  const isAmbiguous = selectPackages(goodsIds, lines).some((id) => !selection.includes(id));
  return isAmbiguous ? { goodsIds, scIds: selection.join(',') } : { goodsIds };
}

export const selectPackages = (goodsIds: string, lines: CartLine[]): Selection =>
  lines.filter(({ goodsId }) => goodsIds.split(',').includes(String(goodsId))).map(idOf);

export const purchaseOrderLine = (line: CartLine, forOrganisation: boolean): PurchaseOrderLine => ({
  scId: line.scId,
  objId: line.goodsId,
  objName: line.goodsName,
  goodsPicUrl: line.goodsPicUrl,
  demandUnitPrice: forOrganisation ? line.originalPrice : line.comboTemplatePrice,
  count: line.payCount,
});

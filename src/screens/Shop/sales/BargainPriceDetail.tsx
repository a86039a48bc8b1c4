/*
 * Joins the loading of a package, its scrolling content and its purchase bar for two kinds of
 * activity, told apart by the `type` parameter: "满减" gives the reduction bar and other values the
 * bargain bar.
 */
import { emit } from '@/base/events';
import { useParams } from '@/shell/go';
import { useOnLeave } from '@/shell/useOnLeave';
import { PackagePage } from '../package/PackagePage';
import { usePackage } from '../package/usePackage';
import { Purchase } from '../purchase/Purchase';
import { SaleContent } from './SaleContent';

/** A package in a bargain or a full reduction. */
export default function BargainPriceDetail() {
  const { comboId, activId, activGoodsId, type, callBack } = useParams<'BargainPriceDetail'>();
  // Both SaleContent and Purchase get this one result, so they work on the same loaded package.
  const loaded = usePackage(comboId, { activGoodsId });
  useOnLeave(() => {
    // The activity's web page reloads on this event.
    emit('Count');
    callBack?.();
  });
  return (
    <PackagePage hasCart loaded={loaded}>
      {(details) => (
        <>
          <SaleContent loaded={loaded} details={details} />
          <Purchase
            kind={type === '满减' ? 'reduction' : 'bargain'}
            loaded={loaded}
            details={details}
            activity={{ activId, activGoodsId }}
          />
        </>
      )}
    </PackagePage>
  );
}

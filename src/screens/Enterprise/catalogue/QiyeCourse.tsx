/*
 * Pages through the company packages in a grid, with a cart button whose count also reloads on two
 * app events.
 */
import { ListScreen } from '@/components/lists/ListScreen';
import { getCompanyListPage } from '@/services/combo';
import { useUser } from '@/shell/user';
import { useCatalogue } from './useCatalogue';

export default function QiyeCourse() {
  const { cartButton, card } = useCatalogue(null, ['Count', 'NewsRefresh']);
  // Compared as a string; a numeric 3 would keep the button.
  const hasCart = useUser('userLevel') !== '3';
  return (
    <ListScreen
      cover
      grid={15}
      title="企业定制课"
      right={hasCart && cartButton}
      fetch={(page) => getCompanyListPage(10, page, false)}
      cell={card}
    />
  );
}

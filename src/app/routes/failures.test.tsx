/*
 * Opens every route as the creator while all requests are refused, fail or return null.
 */
import { openEveryRoute } from '@test/everyRoute';

test.each([
  ['is refused', { refuse: '暂时无法办理' }],
  ['fails', { status: 503 }],
  ['is answered with null', { nullData: true }],
])('every route opens when every request %s', (_, fault) => openEveryRoute({ as: 'creator', fault }));

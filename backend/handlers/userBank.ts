/*
 * Lists, adds and removes the caller's bank cards and sets the default one. Each call passes the
 * signed-in user along with the card id or fields.
 */
import type * as services from '@/services/userBank';
import type { Handlers } from '../core/call';
import { addCard, cardRow, cardsOf, removeCard, setDefaultCard } from '../domain/bankCards';

export const userBank: Handlers<typeof services> = {
  'GET /user/bank/list': ({ records, user }) => cardsOf(records, user()).map(cardRow),

  'GET /user/bank/del': ({ records, text, user }) => removeCard(records, user(), text('id')),

  'POST /user/bank/updateIsDefault': ({ records, text, user }) =>
    setDefaultCard(records, user(), text('id'), text('isDefault') === '1'),

  'POST /user/bank/add': (call) => {
    // Fields are picked by name, so others in the body are ignored; any isDefault but '1' means
    // false.
    const { text } = call;
    addCard(call, call.user(), {
      idName: text('idName'),
      bankPhoneNo: text('bankPhoneNo'),
      idNo: text('idNo'),
      bankNo: text('bankNo'),
      isDefault: text('isDefault') === '1',
    });
  },
};

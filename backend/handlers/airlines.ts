/*
 * Simulates a help desk from a fixed list of questions, the hotline and a mail address.
 */
import type * as services from '@/services/airlines';
import type { Handlers } from '../core/call';
import { FAQ, HOTLINE, SERVICE_MAIL } from '../records/helpDesk';

export const airlines: Handlers<typeof services> = {
  'GET /airlines/getCompanyInfo': ({ origin }) => ({
    logoUrl: `${origin}/online/logo.png`,
    contactWay: HOTLINE,
  }),

  'GET /airlines/list': () => FAQ.map(({ issue, answer }) => ({ issue, answer })),

  'GET /airlines/getAnswers': ({ text }) => {
    // The question is lowercased, so keywords must be in lower case to match. The first entry with
    // a matching keyword wins.
    const question = text('issue').toLowerCase();
    const known = FAQ.find(({ keywords }) => keywords.some((word) => question.includes(word)));
    if (known) return { msg: known.answer };
    return {
      msg: '这个问题我还不会回答，您可以联系人工客服：',
      contactWay: `电话：${HOTLINE}`,
      mail: `邮箱：${SERVICE_MAIL}`,
    };
  },
};

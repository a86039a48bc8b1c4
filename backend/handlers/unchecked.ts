import type { UncheckedHandlers } from '../core/call';
import { signUpload } from '../core/fileStore';
import { bindOfficialAccount } from '../domain/outsideAccounts';

export const unchecked: UncheckedHandlers = {
  // The only answer without an envelope.
  'GET /ossUpload/getSign': ({ signedIn, now, origin }) =>
    Response.json({ ...signUpload(signedIn?.userId, now), host: `${origin}/media`, callback: '' }),

  // Sent by the sample page that stands in for WeChat's authorisation of an official account.
  'POST /agreement/officialWechat': ({ records, text }) => bindOfficialAccount(records, text('userId')),
};

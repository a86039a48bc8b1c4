import { type Code, sameCode } from '@/base/codes';
import { postBindThird } from '@/services/user';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import { fetchUserInfo } from '@/shell/user';
import type { Submit } from '@/shell/useSubmit';
import { authorise, bindingRefused, NEEDS_PHONE, nextAttempt, providerOf } from '../parts/providers';

/** Binds a third-party account to the signed-in user. */
export async function bindProvider(submit: Submit, thirdType: Code, onBound: () => void) {
  const provider = providerOf(thirdType);
  if (!provider) return;
  await submit(
    async () => postBindThird({ thirdKey: await authorise(provider, submit.cancelIfLeft), thirdType }),
    {
      key: nextAttempt(),
      requires: ({ flag }) => flag != null,
      onRefused: (answer) => void bindingRefused(answer),
      onSuccess: ({ flag }) => {
        if (sameCode(flag, NEEDS_PHONE)) return;
        void fetchUserInfo();
        toast('绑定成功');
      },
      onSuccessIfMounted: ({ flag, thirdId }) =>
        sameCode(flag, NEEDS_PHONE) ? go.open('YouKeNewBindPhone', { thirdId }) : onBound(),
    },
  );
}

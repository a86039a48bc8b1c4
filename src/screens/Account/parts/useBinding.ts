/*
 * Runs the visit to the other company's app and the server's binding request as one submission,
 * then lets the answer's flag choose the next step.
 */
import { sameCode } from '@/base/codes';
import { postBindThird } from '@/services/user';
import { spinner, toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import { fetchUserInfo } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { authorise, bindingRefused, type Company } from './outside';

/** Binds an account of another company to the user; `bound` follows. */
export function useBinding(bound: () => void) {
  const submit = useSubmit();
  // The key is awaited before postBindThird and spinner are called, so the spinner covers the
  // request but not the visit.
  return (company: Company) =>
    submit(async () => spinner(postBindThird({ thirdKey: await authorise(company), thirdType: company })), {
      refused: (answer) => void bindingRefused(answer),
      then: ({ flag, thirdId }) => {
        // With flag 0 a phone must be bound next, so thirdId goes along to that screen and bound
        // is not called.
        if (sameCode(flag, 0)) return go.open('YouKeNewBindPhone', { thirdId });
        void fetchUserInfo();
        toast('绑定成功');
        bound();
      },
    });
}

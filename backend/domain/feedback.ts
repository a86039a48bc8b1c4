import { type Context, refuse } from '../core/call';
import type { User } from '../records/users';
import { notify } from './messages';

const THANKS = '我们已收到您的反馈，会认真阅读并尽快处理，谢谢！';
// An appeal never resets the password by itself: the child could have written it.
const APPEAL = '改密申诉已收到。客服将通过绑定的手机号联系监护人，核实后为您重置密码。';

/** In teen mode the only form that sends feedback is the password appeal. */
export function addFeedback(context: Context, user: User, text: string) {
  user.hidden.feedback.push(text || refuse('您还没提出建议呢'));
  notify(context, user.userId, 'feedback', {
    title: '反馈通知',
    content: user.isJuvenile === '1' ? APPEAL : THANKS,
  });
}

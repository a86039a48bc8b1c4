/*
 * Handles two kinds of typed code: one grants a package, the other ties a user to an inviter. Both
 * run their checks before recording the result.
 */
import { type Context, refuse } from '../core/call';
import type { User } from '../records/users';
import { inviterOf } from './accounts';
import { addInvitee } from './distribution';
import { notify } from './messages';
import { grantPackage } from './ownership';
import { findUser } from './users';

export function redeemPackage(context: Context, { userId }: User, typed: string) {
  const redeemCode = context.records.redeemCodes.find(({ code }) => code === typed) ?? refuse('兑换码不存在');
  if (redeemCode.usedBy) refuse('该兑换码已被使用');
  // The code is marked as used only after the grant succeeds, so a user who already owns the
  // package doesn't waste it.
  if (!grantPackage(context, { userId, comboId: redeemCode.comboId, source: 'reward' }))
    refuse('您已拥有该套餐');
  redeemCode.usedBy = userId;
  notify(context, userId, 'courseReceived', { title: '兑换成功', content: '您兑换的套餐已放入“我的课程”。' });
}

/** Makes the code's owner the user's superior, permanently. */
export function bindInviter(context: Context, user: User, code: string) {
  const { records } = context;
  if (user.referrerId) refuse('您已绑定上级好友');
  if (user.invitationCode2 !== '1') refuse('当前账号不能绑定好友');
  const inviter = inviterOf(records, code) ?? refuse('请输入邀请码');
  if (inviter === user) refuse('不能填写自己的邀请码');
  // Climbs from the inviter through each referrer. If A invited B and B invited C, A can't enter
  // C's code. This keeps the chain free of loops, which the climb needs to end.
  for (let above: User | undefined = inviter; above; above = findUser(records, String(above.referrerId))) {
    if (above === user) refuse('不能绑定自己的下级好友');
  }
  addInvitee(context, inviter, user);
}

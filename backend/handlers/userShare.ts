import { type Handlers, refuse } from '../core/call';
import { timeText } from '../records/writing';
import { honour } from './userMedal';
import { reward } from './userTask';

export const userShare: Handlers = {
  'POST /user/share': (call) => {
    const { records, text, user, now } = call;
    const [shareType, objId] = [text('shareType'), text('objId')];
    if (!['1', '2', '3'].includes(shareType) || !objId) refuse('请选择要分享的内容');
    records.shares.push({ userId: user().userId, shareType, objId, createTime: timeText(now) });
    // Courses and packages are tasks, too.
    const task = { 1: '9', 2: '10' }[shareType];
    return task ? reward(call, user(), task) : honour(call, user(), '5');
  },
};

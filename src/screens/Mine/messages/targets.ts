/*
 * Translates the codes on a message into the place a tap leads to, and sorts messages into kinds
 * by their codes. The target functions only build a route from the code and the message's ids;
 * navigating is left to the caller. The choice of function matters, because messageType 30 leads
 * to TransactionDetail in moneyTarget but to NewBalance in systemTarget.
 */
import { type Code, isOneOf, sameCode } from '@/base/codes';
import type { Jump } from '@/components/jump';
import type { UserMessage } from '@/services/message';

/** The screen for "realName" depends on the user's current state; unknown codes have no target. */
export type MessageTarget = Jump | 'realName' | undefined;

type Table<Target> = [codes: number[], target: Target][];

/**
 * Takes the first row whose codes include the code, so a code listed twice would use the earlier
 * row; no match gives undefined.
 */
const lookUp = <Target>(code: Code | undefined, table: Table<Target>) =>
  table.find(([codes]) => isOneOf(code, codes))?.[1];

export const isComment = ({ messageType }: UserMessage) => sameCode(messageType, 6);

export const isSharedComment = ({ messageType, objType }: UserMessage) =>
  sameCode(messageType, 48) && sameCode(objType, 4);

export const isComplaint = ({ messageType }: UserMessage) => isOneOf(messageType, [47, 57, 58]);

/** The course, package, article or Watch video that a message shows. */
export const contentTarget = ({ topType, topId = '' }: UserMessage) =>
  lookUp<Jump>(topType, [
    [[1], { route: 'VideoDetail', params: { courseId: topId } }],
    [[2], { route: 'PackageDetail', params: { comboId: topId } }],
    [[3, 6], { route: 'ArticleDetail', params: { comboId: topId } }],
    [[5], { route: 'VideoListView', params: { comboId: topId } }],
  ]);

/**
 * Narrower than contentTarget: topType 3 and 5 pass, while 6, also an article there, gives
 * undefined.
 */
export const watchTarget = (message: UserMessage) =>
  isOneOf(message.topType, [3, 5]) ? contentTarget(message) : undefined;

/**
 * Has a result for every code, unlike the lookups: one outside the list falls back to the balance
 * screen.
 */
export const moneyTarget = ({ messageType, objId = '' }: UserMessage): Jump =>
  isOneOf(messageType, [23, 24, 30, 50, 51, 52, 53])
    ? { route: 'TransactionDetail', params: { orderNo: objId } }
    : { route: 'NewBalance' };

export const activityTarget = ({ messageType }: UserMessage) =>
  lookUp<Jump>(messageType, [
    [[14, 15], { route: 'PurchasedCourses' }],
    [[16, 17], { route: 'MyMission' }],
    [[34, 35, 36, 42, 43, 44], { route: 'ActivityCenter' }],
  ]);

/** System messages that only inform: they can't be tapped. */
export const isInfoOnly = ({ messageType }: UserMessage) => isOneOf(messageType, [2, 11, 57]);

/**
 * Codes 2, 11 and 57 are absent and give undefined, in line with isInfoOnly. Of the codes in
 * isComplaint, 47 and 58 do have a target here.
 */
export const systemTarget = ({ messageType, objId = '', messageTitle }: UserMessage) =>
  lookUp<MessageTarget>(messageType, [
    [[1], { route: 'Notice', params: { noticeId: objId, title: messageTitle ?? '' } }],
    [[3, 4, 32, 33, 37, 38, 39], { tab: 'CreationCenter', emits: 'ChangeRefresh' }],
    [[5], 'realName'],
    [[12], { route: 'PurchasedCourses' }],
    [[54], { route: 'PurchasedCourses', params: { messageType: 54 } }],
    [[13, 28, 29, 31], { route: 'PurchaseOrder' }],
    [[30], { route: 'NewBalance' }],
    [[40], { route: 'NewFriendDetails' }],
    [[41], { route: 'MyOrder' }],
    [[45, 46], { route: 'NewTaskRecord' }],
    [[47, 58], { route: 'ComplaintRecord' }],
    [[49], { route: 'PackageDetail', params: { comboId: objId } }],
    [[55, 56], { route: 'MyMedal' }],
  ]);

import { RequestFailure } from '@/services/request';

/** Thrown to end an action silently, because the user cancelled it or left. */
export class Cancelled extends Error {}

/** The user needs no message for these: they cancelled, or were already told that the login has ended. */
export const isSilent = (error: unknown) =>
  error instanceof Cancelled || (error instanceof RequestFailure && error.ended);

/** Thrown when an action may have succeeded although it failed here. Its text replaces any other. */
export class UnknownOutcome extends RequestFailure {
  constructor() {
    super('网络异常，操作可能已成功，请查看记录后再试');
  }
}

/** For a refusal without a message, and for a success without the data that was asked for. */
export const UNEXPECTED_ANSWER = '系统异常，请稍后再试';

/** The message to show for an error; never empty. Platform error messages are not meant for users. */
export const failureText = (error: unknown) =>
  (error instanceof RequestFailure && error.message) || '网络无连接，请检查网络设置';

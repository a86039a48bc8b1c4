import { useState } from 'react';
import { Keyboard } from 'react-native';
import { type Answer, RequestFailure } from '@/services/request';
import { Cancelled, failureText, isSilent, UNEXPECTED_ANSWER, UnknownOutcome } from './failureText';
import { spinner, toast } from './feedback';
import { useUploadNotice } from './uploads';
import { usePresence } from './usePresence';

export interface SubmitOptions<Data> {
  /** Calls with different keys, such as the ids of rows, may run side by side. */
  key?: string;
  /** Blocks the whole app with the spinner during the call. */
  spinner?: boolean;
  /** Leaves the keyboard open; by default a submit hides it. */
  keepKeyboard?: boolean;
  /** What the data must contain: a "0000" for which this is falsy counts as a failure. */
  requires?: (data: NonNullable<Data>) => unknown;
  /** Toast after success. */
  done?: string;
  /** Toast after a refusal, instead of the server's message. */
  refused?: string;
  /** Toast after a failure, instead of the error's message. */
  failed?: string;
  /** Always runs after success, even if the user has left: update stores and storage, emit events. */
  onSuccess?: (data: Data) => void;
  /** Runs after `onSuccess`, only if the screen is still mounted: navigation, dialogs, local state. */
  onSuccessIfMounted?: (data: Data) => void;
  /** Replaces the refusal toast while the screen is mounted. */
  onRefused?: (answer: Answer<Data>) => void;
  /** Always runs after a time-out or failure. The server may have acted, so re-read what could have changed. */
  onUnknownOutcome?: () => void;
}

export interface Submit {
  <Data>(call: () => Promise<Answer<Data>>, options?: SubmitOptions<Data>): Promise<void>;
  /** True while a call is running. */
  busy: boolean;
  /** Inside a multi-step call, before opening another app or a dialog: ends the call silently if the user has left. */
  cancelIfLeft: () => void;
}

async function send<Data>(call: () => Promise<Answer<Data>>, options: SubmitOptions<Data>) {
  const answer = await (options.spinner ? spinner(call()) : call());
  const { returnCode, data } = answer;
  if (returnCode === '0000' && options.requires && (data == null || !options.requires(data))) {
    throw new RequestFailure(UNEXPECTED_ANSWER);
  }
  return answer;
}

function handleAnswer<Data>(answer: Answer<Data>, options: SubmitOptions<Data>, isMounted: boolean) {
  if (answer.returnCode === '0000') {
    if (options.done) toast(options.done);
    options.onSuccess?.(answer.data);
    if (isMounted) options.onSuccessIfMounted?.(answer.data);
  } else if (options.onRefused && isMounted) options.onRefused(answer);
  else toast(options.refused ?? (answer.message || UNEXPECTED_ANSWER));
}

function handleError<Data>(error: unknown, options: SubmitOptions<Data>) {
  if (isSilent(error)) return;
  const text = error instanceof UnknownOutcome ? undefined : options.failed;
  toast(text ?? failureText(error));
  options.onUnknownOutcome?.();
}

/** Runs a task unless one with its key is running. Not React state, which two taps in one frame would both read as free. */
function createLock(onChange: (locked: boolean) => void) {
  const running = new Set<string | undefined>();
  return <Result>(key: string | undefined, task: () => Promise<Result>) => {
    if (running.has(key)) return undefined;
    running.add(key);
    onChange(true);
    return task().finally(() => {
      running.delete(key);
      onChange(running.size > 0);
    });
  };
}

/** Sends one user action at a time and reports its outcome. */
export function useSubmit(): Submit {
  const [busy, setBusy] = useState(false);
  const [withLock] = useState(() => createLock(setBusy));
  const { isMounted, isFocused } = usePresence();
  const uploadNotice = useUploadNotice();

  const submit = async <Data>(call: () => Promise<Answer<Data>>, options: SubmitOptions<Data> = {}) => {
    const notice = uploadNotice();
    if (notice) return toast(notice);
    if (!options.keepKeyboard) Keyboard.dismiss();
    // Two handlers, not a catch: a bug in a success callback must not look like a failed request.
    await withLock(options.key, () => send(call, options))?.then(
      (answer) => handleAnswer(answer, options, isMounted()),
      (error) => handleError(error, options),
    );
  };
  const cancelIfLeft = () => {
    if (!isFocused()) throw new Cancelled();
  };
  // A new function for each `busy`: a compiled caller redraws only what depends on a changed object.
  return Object.assign(submit.bind(undefined), { busy, cancelIfLeft });
}

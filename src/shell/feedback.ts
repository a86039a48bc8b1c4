import { create } from 'zustand';
import { onceBlurred } from './go';

interface Question {
  title: string;
  message?: string;
  buttons: string[];
  answer: (button?: string) => void;
}

/** App-wide toast, spinner and questions; rendered by `FeedbackHost`. */
export const useFeedback = create<{ text?: string; busy: number; questions: Question[] }>(() => ({
  busy: 0,
  questions: [],
}));

const TOAST_TIME = 2000;
let timer: ReturnType<typeof setTimeout>;

/** Shows a short text for a moment. */
export function toast(text: string) {
  clearTimeout(timer);
  useFeedback.setState({ text });
  timer = setTimeout(() => useFeedback.setState({ text: undefined }), TOAST_TIME);
}

const addBusy = (change: number) => useFeedback.setState(({ busy }) => ({ busy: busy + change }));

/** Blocks the app with "加载中" while the work runs. */
export async function spinner<T>(work: Promise<T>) {
  addBusy(1);
  try {
    return await work;
  } finally {
    addBusy(-1);
  }
}

/** Shows an alert and resolves to the pressed button; to undefined on the back key, or when its screen is left. */
export const ask = <Button extends string>(
  title: string,
  message: string | undefined,
  ...buttons: Button[]
) =>
  new Promise<Button | undefined>((resolve) => {
    const answer = (button?: string) => {
      stopWatching();
      useFeedback.setState(({ questions }) => ({ questions: questions.filter((one) => one !== question) }));
      resolve(button as Button | undefined);
    };
    const question: Question = { title, message, buttons, answer };
    const stopWatching = onceBlurred(answer);
    useFeedback.setState(({ questions }) => ({ questions: [...questions, question] }));
  });

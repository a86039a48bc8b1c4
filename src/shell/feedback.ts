import { create } from 'zustand';

interface Question {
  title: string;
  message?: string;
  buttons: string[];
  answer: (button: string) => void;
}

/** What lies over the whole app; drawn by `FeedbackHost`. */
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

const count = (change: number) => useFeedback.setState(({ busy }) => ({ busy: busy + change }));

/** Blocks the app with "加载中" while the work runs. */
export async function spinner<T>(work: Promise<T>) {
  count(1);
  try {
    return await work;
  } finally {
    count(-1);
  }
}

/** Asks in the middle of the screen and returns the pressed button. */
export const ask = <Button extends string>(
  title: string,
  message: string | undefined,
  ...buttons: Button[]
) =>
  new Promise<Button>((resolve) => {
    const question: Question = {
      title,
      message,
      buttons,
      answer: (button) => {
        useFeedback.setState(({ questions }) => ({ questions: questions.filter((one) => one !== question) }));
        resolve(button as Button);
      },
    };
    useFeedback.setState(({ questions }) => ({ questions: [...questions, question] }));
  });

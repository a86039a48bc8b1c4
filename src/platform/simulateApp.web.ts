import type { Outcome } from './outcome';

/** A prompt of a third-party app, which a browser can't open. */
export interface Prompt<Result> {
  /** The app's name and brand color. */
  app: string;
  color: string;
  /** What that app would ask. */
  title: string;
  amount?: string;
  subject?: string;
  text?: string;
  address?: string;
  /** A thumbnail next to `subject`, or full size without one. */
  picture?: string;
  /** Results by button label. The first is the primary button; the last is also chosen by Escape. */
  answers: Record<string, Result>;
}

/** Simulates a third-party app with a sheet on which the user picks the result. */
export const simulateApp = <Result>(prompt: Prompt<Result>) =>
  new Promise<Result>((resolve) => {
    const { app, color, title, amount, subject, text, address, picture, answers } = prompt;
    const choose = (label: string) => {
      resolve(answers[label]!);
      sheet.remove();
    };
    const labels = Object.keys(answers);
    const sheet = node(
      'dialog',
      {
        className: 'simulated-app',
        ariaLabel: `${app}：${title}`,
        oncancel: () => choose(labels.at(-1)!),
      },
      node('style', {}, css),
      node('header', {}, node('b', {}, app), node('small', {}, '浏览器里没有这个应用，由您决定它的答复')),
      node('h2', {}, title),
      amount && node('output', {}, `¥${amount}`),
      node(
        'section',
        { className: subject ? '' : 'large' },
        picture && node('img', { src: picture, alt: '' }),
        subject && node('strong', {}, subject),
        text && node('p', {}, text),
        address && node('small', {}, address),
      ),
      // The second tap of a double tap belongs to the button that has opened the sheet.
      ...labels.map((label) =>
        node('button', { onclick: ({ detail }) => detail < 2 && choose(label) }, label),
      ),
    );
    sheet.style.setProperty('--color', color);
    document.body.append(sheet);
    sheet.showModal();
    sheet.animate([{ transform: 'translateY(100%)' }, {}], { duration: 220, easing: 'ease-out' });
  });

/** The amount as the app's own server knows it; undefined when our backend is not the local one. */
async function amountOf(prepayId: string): Promise<string | undefined> {
  const response = await fetch(`/course/api/pay/amount?prepayId=${encodeURIComponent(prepayId)}`);
  return (await response.json()).data ?? undefined;
}

/** Simulates paying in a third-party app, and the call with which its server would notify ours. */
export async function payWithStandIn(vendor: Pick<Prompt<Outcome>, 'app' | 'color'>, prepayId: string) {
  const outcome = await simulateApp<Outcome>({
    ...vendor,
    amount: await amountOf(prepayId).catch(() => undefined),
    title: '确认支付',
    text: `支付单号 ${prepayId}`,
    answers: { 立即支付: 'done', 支付失败: 'failed', 取消: 'cancelled' },
  });
  if (outcome === 'done') {
    await fetch('/course/api/pay/notify', { method: 'POST', body: JSON.stringify({ prepayId }) });
  }
  return outcome;
}

function node<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]>,
  ...content: (Node | string | undefined)[]
) {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...content.filter((child) => child !== undefined));
  return element;
}

const css = `
.simulated-app { box-sizing: border-box; width: 100%; max-width: 480px; max-height: 92%; margin: auto auto 0;
  padding: 16px 20px 20px; border: 0; border-radius: 16px 16px 0 0; background: #fff; color: #101010;
  font: 15px/1.5 system-ui, sans-serif; overscroll-behavior: contain; }
.simulated-app::backdrop { background: rgba(0, 0, 0, .6); }
.simulated-app * { box-sizing: border-box; margin: 0; overflow-wrap: anywhere; }
.simulated-app small { color: #999; font-size: 12px; line-height: 1.4; }
.simulated-app header { display: flex; align-items: center; gap: 10px; }
.simulated-app b { flex: none; padding: 2px 10px; border-radius: 6px; background: var(--color); color: #fff; }
.simulated-app h2 { margin: 18px 0 14px; font-size: 19px; text-align: center; }
.simulated-app output { display: block; margin-bottom: 14px; font-size: 34px; font-weight: 700; line-height: 1; text-align: center; }
.simulated-app section { display: flow-root; margin-bottom: 16px; padding: 12px; border-radius: 10px; background: #f5f6f7; }
.simulated-app section:empty { display: none; }
.simulated-app section > * { display: block; margin-bottom: 4px; }
.simulated-app p { color: #4a4a4a; font-size: 13px; }
.simulated-app img { float: right; width: 64px; height: 64px; margin: 0 0 0 12px; border-radius: 6px; object-fit: cover; }
.simulated-app .large { text-align: center; }
.simulated-app .large img { float: none; width: auto; height: auto; max-width: 100%; max-height: 42vh; margin: auto; }
.simulated-app button { display: block; width: 100%; margin-top: 8px; padding: 11px; border: 0; border-radius: 10px;
  background: #f5f6f7; color: #4a4a4a; font: inherit; cursor: pointer; }
.simulated-app button:focus-visible { outline: 2px solid var(--color); outline-offset: 2px; }
.simulated-app button:first-of-type { background: var(--color); color: #fff; font-weight: 700; }
`;

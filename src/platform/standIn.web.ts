/** A visit to another company's app, which a browser can't make. */
export interface Visit<Result> {
  /** Whose app it is, and its colour. */
  app: string;
  /**
   * Any CSS colour. It becomes the custom property `--colour`, which paints the app's name badge
   * and the first button.
   */
  colour: string;
  /** What that app would ask. */
  title: string;
  /**
   * Digits only: '12.50' is shown as '¥12.50'.
   */
  amount?: string;
  /**
   * Its presence also decides the layout, because a section without a subject gets the class
   * `large`.
   */
  subject?: string;
  text?: string;
  /**
   * Shown as plain small text, not as a link.
   */
  address?: string;
  /** Small beside a subject, large without one. */
  picture?: string;
  /** What can be answered: first the one that is hoped for, last the one that ends the visit. */
  answers: Record<string, Result>;
}

/** Shows what the other app would show, and lets the user decide how the visit ends. */
export const standIn = <Result>(visit: Visit<Result>) =>
  new Promise<Result>((resolve) => {
    const { app, colour, title, amount, subject, text, address, picture, answers } = visit;
    const choose = (label: string) => {
      // A promise settles once and removing a detached sheet does nothing, so a second tap or a
      // late cancel can't change the answer.
      resolve(answers[label]!);
      sheet.remove();
    };
    // Keys keep the order in which they were written, except that integer-like labels such as '1'
    // would move to the front and upset the meaning of first and last.
    const labels = Object.keys(answers);
    const sheet = node(
      'dialog',
      {
        className: 'stand-in',
        ariaLabel: `${app}：${title}`,
        // Escape fires `cancel`. With the labels 发布, 发布失败 and 取消 it counts as 取消, so the promise
        // doesn't stay pending.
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
      ...labels.map((label) => node('button', { onclick: () => choose(label) }, label)),
    );
    // A custom property can't be assigned as an ordinary property of the element, as `node` does
    // with the others.
    sheet.style.setProperty('--colour', colour);
    // `showModal` throws for a dialog that isn't in the document, so the sheet is appended first.
    document.body.append(sheet);
    sheet.showModal();
    // The empty last keyframe stands for the sheet's own position, so it slides up from below its
    // place.
    sheet.animate([{ transform: 'translateY(100%)' }, {}], { duration: 220, easing: 'ease-out' });
  });

/**
 * Builds an element from DOM properties, not attributes, hence `className` and `onclick`. Content
 * may be undefined, which lets callers write `value && node(...)` for optional parts.
 */
function node<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]>,
  ...content: (Node | string | undefined)[]
) {
  const made = Object.assign(document.createElement(tag), properties);
  // `append` would turn undefined into the visible text "undefined".
  made.append(...content.filter((one) => one !== undefined));
  return made;
}

/**
 * Lives in a style element inside the dialog, so it comes and goes with the sheet. The first
 * button is the coloured one, which is why the hoped-for answer must come first, and a section
 * without content is hidden.
 */
const css = `
.stand-in { box-sizing: border-box; width: 100%; max-width: 480px; max-height: 92%; margin: auto auto 0;
  padding: 16px 20px 20px; border: 0; border-radius: 16px 16px 0 0; background: #fff; color: #101010;
  font: 15px/1.5 system-ui, sans-serif; overscroll-behavior: contain; }
.stand-in::backdrop { background: rgba(0, 0, 0, .6); }
.stand-in * { box-sizing: border-box; margin: 0; overflow-wrap: anywhere; }
.stand-in small { color: #999; font-size: 12px; line-height: 1.4; }
.stand-in header { display: flex; align-items: center; gap: 10px; }
.stand-in b { flex: none; padding: 2px 10px; border-radius: 6px; background: var(--colour); color: #fff; }
.stand-in h2 { margin: 18px 0 14px; font-size: 19px; text-align: center; }
.stand-in output { display: block; margin-bottom: 14px; font-size: 34px; font-weight: 700; line-height: 1; text-align: center; }
.stand-in section { display: flow-root; margin-bottom: 16px; padding: 12px; border-radius: 10px; background: #f5f6f7; }
.stand-in section:empty { display: none; }
.stand-in section > * { display: block; margin-bottom: 4px; }
.stand-in p { color: #4a4a4a; font-size: 13px; }
.stand-in img { float: right; width: 64px; height: 64px; margin: 0 0 0 12px; border-radius: 6px; object-fit: cover; }
.stand-in .large { text-align: center; }
.stand-in .large img { float: none; width: auto; height: auto; max-width: 100%; max-height: 42vh; margin: auto; }
.stand-in button { display: block; width: 100%; margin-top: 8px; padding: 11px; border: 0; border-radius: 10px;
  background: #f5f6f7; color: #4a4a4a; font: inherit; cursor: pointer; }
.stand-in button:first-of-type { background: var(--colour); color: #fff; font-weight: 700; }
`;

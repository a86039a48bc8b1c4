import type { KeyboardEvent } from 'react';

/** Of these roles, react-native-web lets only Enter press the control, and Space scrolls the page. */
const ROLES = ['checkbox', 'radio', 'switch', 'tab'];

export const spaceKey = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const { key, repeat, target, currentTarget } = event;
    const isOwn = target === currentTarget && ROLES.includes(currentTarget.getAttribute('role') ?? '');
    if (key !== ' ' || !isOwn) return;
    event.preventDefault();
    if (!repeat) currentTarget.click();
  },
};

/*
 * Presses the back arrow on three test screens and expects that just the tabs remain on the stack.
 */
import { openApp, press, stack, withBackend } from '@test/app';
import { go } from '@/shell/go';

test.each(['CeshiVideo', 'Template', 'SeckillDetail'] as const)(
  'the back arrow of %s closes it',
  async (name) => {
    withBackend();
    await openApp({ as: 'learner', at: () => go.open(name) });
    await press('返回', 300);
    expect(stack()).toEqual(['TabNav']);
  },
);

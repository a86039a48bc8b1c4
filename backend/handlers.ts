import { advert } from './advert';
import { basics } from './basics';
import type { Handlers } from './call';
import { homePage } from './homePage';
import { login } from './login';
import { media } from './media';
import { userTask } from './userTask';

export const handlers: Handlers = {
  ...advert,
  ...basics,
  ...homePage,
  ...login,
  ...media,
  ...userTask,
};

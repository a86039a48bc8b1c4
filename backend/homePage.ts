/*
 * Answers the home page's start-up request and remembers who has already seen the teen mode
 * notice.
 */
import type { Call, Handlers } from './call';

/**
 * Signed-in users are remembered by id, others by device, so someone told before signing in may be
 * told once more afterwards.
 */
const reader = ({ signedIn, device }: Call) => signedIn?.userId ?? device;

export const homePage: Handlers = {
  'GET /homePage/searchAndMsg': (call) => ({
    tryAndTime: 60,
    informPicUrl: null,
    isJuvenileBounced: call.records.toldOfTeenMode.includes(reader(call)) ? 1 : 0,
    msgCount: 0,
    searchContent: '灭火器的正确使用方法',
    isOrder: 0,
  }),

  'GET /homePage/juvenileBounced': (call) => {
    call.records.toldOfTeenMode.push(reader(call));
  },
};

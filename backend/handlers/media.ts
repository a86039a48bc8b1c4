/*
 * Issues video storage credentials and creates gift links. Both handlers resolve the caller with
 * `user()` first, then leave the work to a domain function.
 */
import type * as services from '@/services/media';
import type { Handlers } from '../core/call';
import { issueCredentials } from '../core/videoStore';
import { createGiftLink } from '../domain/gifts';
import { requestedStock } from '../requests';

export const media: Handlers<typeof services> = {
  'GET /sts/getToken': ({ user, now }) => issueCredentials(user().userId, now),

  'POST /templateManage/getUrlInfo': (call) => createGiftLink(call, call.user(), requestedStock(call)),
};

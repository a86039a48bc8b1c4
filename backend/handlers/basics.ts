/*
 * Answers requests for agreements, explanatory texts, version checks, page switches and
 * complaints. Most handlers only reshape fixed records or the backend's settings and release data,
 * without asking who is calling. The two complaint handlers are the exception: they call `user()`,
 * so that complaints are stored and listed under the caller's own id. Lookups by id end in
 * `refuse` when nothing matches.
 */
import type * as services from '@/services/basics';
import { entryOf, type Handlers, refuse } from '../core/call';
import { addComplaint, complaintRows } from '../domain/complaints';
import { agreements } from '../records/agreements';
import { aboutUs, privacy } from '../records/platform';
import { rules } from '../records/rules';

/** Negative when the first version is the older one. */
const compareVersions = (a: string, b: string) => a.localeCompare(b, 'en', { numeric: true });

/**
 * Both agreement requests go through here, so an unknown id gets the same refusal from either one.
 */
const agreement = (id: string) => agreements.find((one) => one.id === id) ?? refuse('没有找到这份协议');

/**
 * The version checks compare numerically, so 1.10 counts as newer than 1.9. With oldest 1.8 and
 * newest 2.0, a phone on 1.9 gets `upgrade` 1 but `forceUpdate` 0, and one on 1.7 gets 1 for both.
 * A missing `versions` header is treated as the newest version, so it doesn't ask for an upgrade.
 */
export const basics: Handlers<typeof services> = {
  // There is one agreement per type, and its id is that type.
  'GET /basics/apiProtocol': ({ text }) => agreement(text('protocolType')),

  'GET /basics/apiProtocolContent': ({ text }) => agreement(text('id')),

  'GET /basics/sysIntro': ({ text }) => ({
    content: entryOf(rules, text('introType')) ?? refuse('没有找到这份说明'),
  }),

  'GET /basics/info': () => ({ content: aboutUs }),

  'GET /basics/getPrivacyProtocol': () => ({
    id: privacy.id,
    title: privacy.title,
    protocolList: privacy.items.map(({ id, title }) => ({ id, title })),
  }),

  'GET /basics/getPrivacyDetailsContent': ({ text }) =>
    privacy.items.find(({ id }) => id === text('id'))?.content ?? refuse('没有找到这项说明'),

  'GET /basics/payIsOpen': ({ records }) => Number(records.settings.hasVendorPayments),

  'GET /basics/getUpgradeInfo': ({ records: { release }, headers }) => ({
    upgrade: compareVersions(headers.get('versions') ?? release.newest, release.newest) < 0 ? 1 : 0,
    versions: release.newest,
    downloadUrl: release.downloadUrl,
  }),

  'GET /basics/forceUpdate': ({ records: { release }, headers }) => ({
    forceUpdate: compareVersions(headers.get('versions') ?? release.newest, release.oldest) < 0 ? 1 : 0,
    describes: release.describes,
    downloadUrl: release.downloadUrl,
    newVersions: release.newest,
  }),

  'GET /pageInlet/detailsList': ({ records }) =>
    Object.entries(records.settings.medalPages).map(([pageCode, isShown]) => ({
      pageCode,
      isShow: isShown ? '1' : '0',
    })),

  'GET /report/listPage': ({ records, user, text, page }) =>
    page(complaintRows(records, user().userId, text('reportStatus'))),

  'POST /basics/report': (call) =>
    addComplaint(call, {
      userId: call.user().userId,
      objType: call.text('objType'),
      objId: call.text('objId'),
      reportType: call.text('reportType'),
      reportRemarks: call.text('reportRemarks'),
    }),
};

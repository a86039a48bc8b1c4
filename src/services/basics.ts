/*
 * Fetches the app's agreements, introductory texts, upgrade notices and display switches, and
 * sends and lists complaints. Each function makes one request and hands back its promise, keeping
 * no state between calls. `returns` only declares the type of `data`, so a declaration that
 * doesn't match the server still compiles and fails where the data is used.
 */
import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';
import type { Page } from './request';

export interface Upgrade {
  /** 0: no upgrade is required. */
  forceUpdate: Code | null;
  describes: string;
  downloadUrl: string;
  newVersions: string;
}

export interface UpgradeInfo {
  /** 1: a newer version is available. */
  upgrade: Code | null;
  versions: string | null;
  downloadUrl: string;
}

/** An agreement that users must accept. */
export interface Protocol {
  id: Code;
  content: string;
  /** The audio version, for agreements that must be listened to. */
  fileUrl?: string;
}

/** Whether a screen shows its floating medal. */
export interface PageInlet {
  pageCode: string;
  isShow: Code;
}

export interface PrivacyItem {
  id: Code;
  title: string;
}

/** A complaint about a comment. */
export interface ReportRecord {
  /** 1 under review, 2 withdrawn, 3 upheld, 4 rejected. */
  reportStatus: Code;
  /** What the comment is on: 1 course, 2 package, 3 article. */
  commentType: Code;
  goodsName: string | null;
  reportType: Code;
  reportRemarks: string | null;
  createTime: string | null;
  handleTime?: string | null;
}

export interface ComplaintForm {
  objId: Code;
  objType: Code;
  reportType: Code;
  reportRemarks: string;
}

/**
 * Passed to `getApiProtocol`, `task` gives the query `protocolType=2`.
 */
export const PROTOCOL_TYPE = { user: '1', task: '2', course: '3', teen: '5' };

export const getApiProtocol = (protocolType: Value) =>
  get('/basics/apiProtocol', { protocolType }).returns<Protocol>();
/**
 * Looks an agreement up by its id, where `getApiProtocol` looks it up by type; both declare the
 * same shape.
 */
export const getApiProtocolContent = (id: Value) =>
  get('/basics/apiProtocolContent', { id }).returns<Protocol>();
export const getIsForceUpdate = () => get('/basics/forceUpdate').returns<Upgrade>();
/**
 * The text is `data` itself, not a `content` field as in `getBasicsInfo`.
 */
export const getPrivacyDetailsContent = (id: Value) =>
  get('/basics/getPrivacyDetailsContent', { id }).returns<string>();
/**
 * The answer is an item with its own id and title that also holds a list of items. That list can
 * be null, so test it before looping.
 */
export const getPrivacyProtocol = () =>
  get('/basics/getPrivacyProtocol').returns<PrivacyItem & { protocolList: PrivacyItem[] | null }>();
export const getUpgradeInfo = () => get('/basics/getUpgradeInfo').returns<UpgradeInfo>();
export const getBasicsInfo = () => get('/basics/info').returns<{ content: string | null }>();
export const getPayIsOpen = () => get('/basics/payIsOpen').returns<Code>();
export const postBasicsReport = (body: ComplaintForm) => post('/basics/report', body);
export const getSysIntro = (introType: Value) =>
  get('/basics/sysIntro', { introType }).returns<{ content: string }>();
export const getTaskRuleIntroInfo = () => get('/basics/taskRuleIntroInfo');
export const getPageInletDetailsList = () => get('/pageInlet/detailsList').returns<PageInlet[]>();
/**
 * `limit` comes before `page`, and both are numbers, so swapping them still compiles: (10, 2, 1)
 * asks for page 2 with `limit=10`.
 */
export const getReportListPage = (limit: number, page: number, reportStatus: Value) =>
  get('/report/listPage', { limit, page, reportStatus }).returns<Page<ReportRecord>>();

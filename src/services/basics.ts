import type { Code } from '@/base/codes';
import { type Body, type Value, get, post } from './call';

export interface Upgrade {
  /** 0: this version may go on. */
  forceUpdate: Code;
  describes: string;
  downloadUrl: string;
  newVersions: string;
}

/** An agreement that a user gives his consent to. */
export interface Protocol {
  id: Code;
  content: string;
  /** Its spoken form, for those that must be heard. */
  fileUrl?: string;
}

/** Whether a screen shows its floating medal. */
export interface PageInlet {
  pageCode: string;
  isShow: Code;
}

export const getApiProtocol = (protocolType: Value) => get<Protocol>('/basics/apiProtocol', { protocolType });
export const getApiProtocolContent = (id: Value) => get<Protocol>('/basics/apiProtocolContent', { id });
export const getIsForceUpdate = () => get<Upgrade>('/basics/forceUpdate');
export const getPrivacyDetailsContent = (id: Value) => get('/basics/getPrivacyDetailsContent', { id });
export const getPrivacyProtocol = () => get('/basics/getPrivacyProtocol');
export const getUpgradeInfo = () => get('/basics/getUpgradeInfo');
export const getBasicsInfo = () => get('/basics/info');
export const getPayIsOpen = () => get<Code>('/basics/payIsOpen');
export const postBasicsReport = (body: Body<'objId' | 'objType' | 'reportType' | 'reportRemarks'>) =>
  post('/basics/report', body);
export const getSysIntro = (introType: Value) => get('/basics/sysIntro', { introType });
export const getTaskRuleIntroInfo = () => get('/basics/taskRuleIntroInfo');
export const getPageInletDetailsList = () => get<PageInlet[]>('/pageInlet/detailsList');
export const getReportListPage = (limit: Value, page: Value, reportStatus: Value) =>
  get('/report/listPage', { limit, page, reportStatus });

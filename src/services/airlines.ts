import { type Value, get } from './call';

export const getAnswers = (issue: Value) => get('/airlines/getAnswers', { issue });
export const getCompanyInfo = () => get('/airlines/getCompanyInfo');
export const getAirlineList = () => get('/airlines/list');

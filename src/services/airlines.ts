/*
 * Fetches help answers, the question list and contact details; `returns` only declares the type of
 * an answer's `data` and checks nothing when it arrives.
 */
import { type Value, get } from './call';

export interface RobotAnswer {
  msg: string | null;
  /** Contact lines, for a question that the robot can't answer. */
  contactWay?: string | null;
  mail?: string | null;
}

/**
 * Free text can be passed as it is: `get` encodes it, so "a&b" travels as `issue=a%26b`.
 */
export const getAnswers = (issue: Value) => get('/airlines/getAnswers', { issue }).returns<RobotAnswer>();
export const getCompanyInfo = () =>
  get('/airlines/getCompanyInfo').returns<{ logoUrl: string | null; contactWay: string | null }>();
export const getAirlineList = () => get('/airlines/list').returns<{ issue: string; answer: string }[]>();

/** The server's codes for the actions after which a task's popup is asked for. */
export const TASK = {
  updateProfile: 2,
  watchCourse: 4,
  shareCourse: 9,
  sharePackage: 10,
  collectCourse: 14,
  collectPackage: 15,
  commentCourse: 18,
  signIn: 22,
  buy: 23,
  answerSurvey: 24,
};

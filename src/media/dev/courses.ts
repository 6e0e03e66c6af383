/**
 * Sample properties for the course pages, keyed by page name; all of them share one user.
 */
const UserInfo = { UserCode: '200001', PersonCode: '300001' };

export const courseProperties = {
  CourseDetailPage: { CourseID: 6001, UserInfo },
  CourseCommentPage: { CourseID: 6001, UserCode: UserInfo.UserCode, Refresh: () => undefined },
  CourseOutlinePage: { UserInfo },
  CourseListPage: { UserInfo },
  LearningCentrePage: { UserCode: UserInfo.UserCode },
};

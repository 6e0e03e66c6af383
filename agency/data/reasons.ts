const numbered = (first: number, ...texts: string[]) =>
  texts.map((ReasonContent, index) => ({ ID: first + index, ReasonContent }));

/** Why people travel, and why a booking goes against the travel policy; alike for all companies. */
export const travelReasons = numbered(
  1,
  '拜访客户',
  '参加会议',
  '项目实施',
  '市场调研',
  '参加展会',
  '员工培训',
);
export const policyReasons = numbered(
  21,
  '行程紧急，无更低价航班',
  '会议时间限制',
  '与客户同行',
  '协议酒店已满房',
  '特殊身体原因',
);

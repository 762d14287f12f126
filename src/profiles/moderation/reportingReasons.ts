export const ReportingReasonName = {
  MISLEADING: 'misleading',
  OFFENSIVE: 'offensive',
  PROVOCATIVE: 'provocative',
  SELF_PROMOTION: 'selfPromotion',
  EXTRA_SUPPORT: 'extraSupport',
  OTHER: 'other',
} as const;

/** In the order shown. */
export const ReportingAndBlockingReasonType = Object.values(ReportingReasonName).map(
  (name) => ({ name, label: `options.${name}` }) as const,
);

/** The service's code for each of those, for posts, comments and replies. They are not in order. */
export const reportingReasonsEnum = [2, 3, 4, 6, 5, 1];
export const reportingMemberReasonsEnum = [1, 2, 3, 4, 5, 255];

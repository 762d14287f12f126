import * as s from '@/gateway/schema';

export const personalFeedbackSchema = s.record({
  heading: s.orElse(s.text, ''),
  textContent: s.orElse(s.text, ''),
});
export type PersonalFeedback = s.Infer<typeof personalFeedbackSchema>;

const supportArticleSchema = s.record({ link: s.text }, { title: s.text, image: s.record({ src: s.text }) });
export type SupportArticle = s.Infer<typeof supportArticleSchema>;

/** How a member may feel, with advice in HTML. */
const supportStatementSchema = s.record(
  {},
  { mood: s.text, description: s.text, articles: s.feed(supportArticleSchema) },
);
export type SupportStatement = s.Infer<typeof supportStatementSchema>;

export const personalSupportFeedbackSchema = s.record({}, { statements: s.feed(supportStatementSchema) });
export type PersonalSupportFeedback = s.Infer<typeof personalSupportFeedbackSchema>;

export type MissedWeek = { weighingDateUTC?: string | null; startOfUserWeekUtc: string };

export const SlimmerOfTheMonth = { NONE: 1, THIS_MONTH: 2, LAST_MONTH: 3 } as const;
export type SlimmerOfTheMonth = (typeof SlimmerOfTheMonth)[keyof typeof SlimmerOfTheMonth];

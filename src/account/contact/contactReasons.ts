import * as v from 'valibot';
import { withoutIdPrefix } from '@/forms/tables/contactSubjects';

export const SUPPORTED_FORM_TYPES = { DEFAULT: 0 } as const;

export const hasSupportedFormType = (formType: unknown) =>
  Object.values<unknown>(SUPPORTED_FORM_TYPES).includes(formType);

const filledText = v.pipe(v.string(), v.regex(/\S/));

const offeredSchema = v.object({
  value: filledText,
  title: filledText,
  displayOrder: v.number(),
  formType: v.custom<number>(hasSupportedFormType),
  requiresThirdPartyDataSharing: v.optional(v.unknown()),
});

export type OfferedReason = v.InferOutput<typeof offeredSchema>;
export type ContactReason = { value: string; title: string; requiresThirdPartyDataSharing: boolean };

/** The subjects that this form can take, in their order. The service also lists those of the web site's forms. */
export const extractValueAndTitle = (answer: unknown): ContactReason[] =>
  (Array.isArray(answer) ? answer : [])
    .filter((reason) => v.is(offeredSchema, reason))
    .sort((a, b) => a.displayOrder - b.displayOrder)
    .map(({ value, title, requiresThirdPartyDataSharing }) => ({
      value,
      title,
      requiresThirdPartyDataSharing: Boolean(requiresThirdPartyDataSharing),
    }));

/** The form holds a subject without its prefix. */
export const needsDataSharing = (reasons: ContactReason[], chosen: unknown) =>
  reasons.some((reason) => reason.requiresThirdPartyDataSharing && withoutIdPrefix(reason.value) === chosen);

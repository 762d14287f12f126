/*
 * Serves the contact form: the subjects it can offer, an antiforgery token, and the posting of a
 * finished enquiry. One list of subjects feeds both the reading and the checking, so a subject
 * added there is offered and accepted alike. A client fetches the token first, because the post
 * goes through the antiforgery check before its handler runs. An enquiry that passes is added to
 * the store's content state, stamped with the store's clock.
 */
import { Hono } from 'hono';
import type { ContactRequest } from '@/account/contact/contactActions';
import type { OfferedReason } from '@/account/contact/contactReasons';
import { ContactFormSubjectIds as ids, withoutIdPrefix } from '@/forms/tables/contactSubjects';
import { antiforgery, issueAntiforgeryToken } from '../../account/antiforgery';
import { done, invalid, readBody } from '../../http';
import { readToken } from '../../identity/tokens';
import type { Store } from '../../state';

/**
 * The position in this list is sent as displayOrder, so moving a line moves the subject on the
 * form. The extra keys are optional because most subjects need just a value and a title.
 */
const subjects: (Pick<OfferedReason, 'value' | 'title'> &
  Partial<OfferedReason> & { isForMembers?: boolean })[] = [
  { value: ids.ONLINE_TECHNICAL_HELP, title: 'App and website support' },
  { value: ids.REGISTRATION_AND_LOGGING_ON, title: 'Joining and logging in' },
  { value: ids.ACCOUNTS_AND_MEMBERSHIP, title: 'Accounts and membership' },
  { value: ids.VITTARA_AND_WEIGHT_LOSS_SUPPORT, title: 'Help with the plan', isForMembers: true },
  { value: ids.GROUP_INFORMATION, title: 'Group information' },
  { value: ids.TRANSFERRING_TO_ONLINE, title: 'Moving to online membership', isForMembers: true },
  { value: ids.HV_RETAILER_RANGE, title: 'Our supermarket range', requiresThirdPartyDataSharing: true },
  { value: ids.CRISPA_BARS, title: 'Crispa bars', requiresThirdPartyDataSharing: true },
  { value: ids.DISABILITY_ACCESSIBILITY, title: 'Accessibility' },
  { value: ids.CONSULTANT_RECRUITMENT, title: 'Becoming a Consultant' },
  // Has a form of its own on the web site.
  { value: ids.ADVERTISEMENT_ARTWORK, title: 'Advertising artwork', formType: 1 },
];

/**
 * The index is taken from the full list, before members' subjects are dropped, so a visitor sees
 * gaps: 0, 1, 2, then 4, then 6. A subject thus has the same displayOrder for everybody.
 * Destructuring keeps isForMembers out of the answer, and the spread comes last so that a
 * subject's own formType, such as 1 for the artwork, replaces the default 0.
 */
const reasonsFor = (isMember: boolean): OfferedReason[] =>
  subjects.flatMap(({ isForMembers, ...subject }, displayOrder) =>
    isMember || !isForMembers ? [{ formType: 0, displayOrder, ...subject }] : [],
  );

/**
 * Takes unknown because a posted body can hold anything, whatever its type says. Text made of
 * spaces alone counts as empty.
 */
const isFilled = (text: unknown) => typeof text === 'string' && text.trim() !== '';

export const contactRoutes = (store: Store) =>
  new Hono()
    .get('/v1/contact-reasons', async (c) =>
      c.json({ data: reasonsFor((await readToken(store, c)) !== undefined) }),
    )
    .get('/v2/aft', (c) =>
      c.json({ data: { __RequestVerificationToken: issueAntiforgeryToken(c, '/content') } }),
    )
    .post('/v3/contact', antiforgery({ cookie: 'required' }), async (c) => {
      const enquiry = await readBody<ContactRequest>(c);
      // The form sends ids without their prefix, while the list holds them with it, so the prefix
      // is taken off before comparing. A missing contactReasonId matches nothing and is reported
      // like an unknown one.
      const isKnown = subjects.some(({ value }) => withoutIdPrefix(value) === enquiry.contactReasonId);
      // Gathers all the faults before answering, so that a blank form gets three messages at once.
      // The first fault is named reasonForContact, although the property read from the body is
      // contactReasonId.
      const faults = [
        ...(isKnown ? [] : [{ field: 'reasonForContact', message: 'Please choose a subject' }]),
        ...(isFilled(enquiry.email) ? [] : [{ field: 'email', message: 'Email address is required' }]),
        ...(isFilled(enquiry.message) ? [] : [{ field: 'message', message: 'Your message cannot be empty' }]),
      ].map((fault) => ({ ...fault, code: 'required' }));
      // This return has to stay ahead of the push, or incomplete enquiries would be stored as
      // well.
      if (faults.length > 0) return invalid(c, 'The enquiry is incomplete', faults);
      // receivedUTC follows the spread, so a value of that name in the body is overwritten by the
      // store's own time.
      store.state.content.enquiries.push({
        ...(enquiry as ContactRequest),
        receivedUTC: store.now().toISOString(),
      });
      return done(c);
    });

/*
 * Makes a new, empty list of enquiries at each call, so two states never share one array.
 */
import type { ContactRequest } from '@/account/contact/contactActions';

export const seedEnquiries = () => [] as (ContactRequest & { receivedUTC: string })[];

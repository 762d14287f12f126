/*
 * Gathers the content service's starting data, which is its enquiries.
 */
import { seedEnquiries } from './contact/seed';

export const seedContent = () => ({ enquiries: seedEnquiries() });

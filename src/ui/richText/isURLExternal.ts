import { isOwnSite } from '@/navigation/links/ownSite';

/** Whether a link leads away from the club. Mentions link to "profiles/" and the member's number. */
export const isURLExternal = (link: string): boolean => !/^profiles\/\d+$/.test(link) && !isOwnSite(link);

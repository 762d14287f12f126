import { CONFIG } from '@/config/buildConfig';

const hostOf = (link: string): string => {
  try {
    const { hostname, username, password } = new URL(/^https?:\/\//i.test(link) ? link : `https://${link}`);
    // "javascript:...@club" would otherwise pass for a user's name before the club's host.
    return username || password ? '' : hostname.toLowerCase();
  } catch {
    return '';
  }
};

/** Whether a link leads to one of the club's own web domains or to a subdomain of them. */
export const isOwnSite = (link: string): boolean => {
  const host = hostOf(link);
  return CONFIG.ownDomains.some((domain) => host === domain || host.endsWith(`.${domain}`));
};

/** Shows one of the club's own pages without the web site's navigation; other links stay as they are. */
export const addHalvoraQueryParams = (link: string): string => {
  const memberHost = CONFIG.web?.member?.host;
  if (!memberHost || !isOwnSite(link)) return link;
  const page = `${link}${link.includes('?') ? '&' : '?'}hideNav=true&persistHideNav=true`;
  return `${memberHost}/in-app-browser-web-landing?page=${encodeURIComponent(page)}`;
};

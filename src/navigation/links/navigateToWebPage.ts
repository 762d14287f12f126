import { CONFIG } from '@/config/buildConfig';
import { checkTrackingStatus } from '@/platform/consent/checkTrackingStatus';
import { reportAs } from '@/platform/reporting/reportAs';
import { openInAppBrowser } from './inAppBrowser';
import { openURL } from './openURL';

type WebSite = 'member' | 'account' | 'public' | 'shop' | 'groupSearchUrl';

const addressOf = (path: string, site: WebSite): string | undefined => {
  if (site === 'groupSearchUrl') return CONFIG.groupSearchUrl;
  const host = CONFIG.web?.[site]?.host;
  return host && host + path;
};

/** Opens a page of one of the club's web sites; without a site, `path` is a complete address. */
export const navigateToWebPage = (path: string, site?: WebSite): void => {
  if (!site) {
    void openInAppBrowser(path);
    return;
  }
  const address = addressOf(path, site);
  if (!CONFIG.web || !address) return;
  checkTrackingStatus()
    // Unknown counts as not allowed: the page opens all the same.
    .catch(() => false)
    .then((isAllowed) =>
      openURL(isAllowed ? address : `${address}${address.includes('?') ? '&' : '?'}tracking=false`),
    )
    .catch(reportAs('Error opening a web page'));
};

import { CONFIG } from '@/config/buildConfig';
import { captureErrorReport } from '@/platform/reporting/crashReporter';
import { debugLog } from '@/platform/reporting/debugLog';
import { reportAs } from '@/platform/reporting/reportAs';
import { canOpenLink, openWithPhone, showInAppBrowser } from '@/platform/system/externalLinks';

const log = debugLog('PlatformUtils');

/** Only web pages: content must not start other apps or run scripts. The club's own paths lead to its site. */
const webAddress = (link: string): string | undefined => {
  if (/^https?:\/\//i.test(link)) return link;
  const host = CONFIG.web?.member?.host;
  return host && /^\/(?!\/)/.test(link) ? host + link : undefined;
};

export const openInAppBrowser = async (link: string): Promise<void> => {
  try {
    const url = webAddress(link);
    if (!url || !(await canOpenLink(url))) {
      console.warn(`Can't handle url ${link}`);
      return;
    }
    log('Opening URL in in app browser', url);
    await showInAppBrowser(url);
  } catch (errorObject) {
    captureErrorReport({ errorMessage: 'Error linking - inAppBrowser', errorObject });
  }
};

export const isForPhone = (link: string): boolean => /^(mailto|tel):/i.test(link);

/** Mail and telephone links go to the phone's own apps. */
export const handToPhone = (link: string): void => {
  openWithPhone(link).catch(reportAs('Error linking - phone'));
};

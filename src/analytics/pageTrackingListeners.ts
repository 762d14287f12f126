import { marketConfig } from '@/config/marketConfig';
import { LOCATION_CHANGE } from '@/store/slices/routeHistory';
import { trackPageView } from './dataLayer';
import { DataLayerKeys, dataLayerSitePrefix } from './dataLayerConstants';
import type { ListenerModule } from './listenerModule';
import { PAGE_LOAD_COMPLETE, pageDataOf, setTrackingPersistentData } from './tracking';

/** The three names under which reports look for a page's path. */
export const pathAttributes = (path: string) => ({
  [DataLayerKeys.PATHNAME]: path,
  [DataLayerKeys.PAGE_ROUTE]: path,
  [DataLayerKeys.PAGE_URL]: path,
});

export const pageTrackingListeners: ListenerModule = (addListener) => {
  let isSiteTold = false;
  addListener({ actionType: LOCATION_CHANGE, filter: () => !isSiteTold }, (_action, _getState, dispatch) => {
    dispatch(
      setTrackingPersistentData({
        [DataLayerKeys.MARKET]: marketConfig.marketName,
        [DataLayerKeys.PAGE_SOURCE]: dataLayerSitePrefix,
      }),
    );
    isSiteTold = true;
  });

  addListener({ actionType: PAGE_LOAD_COMPLETE }, (_action, getState, dispatch) => {
    const {
      routeHistory: [page, previous],
      authentication,
    } = getState();
    if (!page) return;
    dispatch(
      setTrackingPersistentData({
        [DataLayerKeys.MEMBER_ID]: authentication.userInfo?.sub ?? null,
        ...pathAttributes(page.pathname.replace(/\/$/, '')),
        [DataLayerKeys.PAGE_TITLE]: page.pageTitle,
        [DataLayerKeys.CONTENT_GROUP_NAME]: page.pageGroup,
        [DataLayerKeys.REFERRER]: previous?.pathname,
      }),
    );
    trackPageView(pageDataOf(getState(), page.pathname), getState());
  });
};

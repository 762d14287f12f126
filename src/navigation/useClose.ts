import { useContext } from 'react';
import { RouteKeyContext } from './appearance';
import { container } from './layer';
import { useLocaleAndNavigation } from './localeAndNavigation';
import { findPage } from './state';

/** For a screen that may be pushed or shown as a modal, and isn't told which. */
export const useClose = (): (() => void) => {
  const routeKey = useContext(RouteKeyContext);
  const { goBack, dismissModal } = useLocaleAndNavigation();
  return () => {
    const root = container.isReady() ? container.getRootState() : undefined;
    const place = root && findPage(root, routeKey);
    if (place?.top.name === 'Modal' && place.index === 0) dismissModal();
    else goBack();
  };
};

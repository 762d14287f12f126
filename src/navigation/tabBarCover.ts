import { createContext, useContext } from 'react';

export const TabBarCoverContext = createContext(0);

/**
 * How many points of this screen's foot lie under the tab bar; 0 where the bar stands below the screen or
 * is hidden. What is fixed to the foot keeps that far from it, and scrolled content ends that much later.
 */
export const useTabBarCover = (): number => useContext(TabBarCoverContext);

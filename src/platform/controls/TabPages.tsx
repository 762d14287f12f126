export type { TabBarState } from './MeasuredPager';
/** Pages side by side under a tab bar that the caller draws. */
export { MeasuredPager as TabPages } from './MeasuredPager';

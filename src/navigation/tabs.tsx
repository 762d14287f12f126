import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

/** Screens beside one another, of which one is shown. */
export const createTabs = createBottomTabNavigator;

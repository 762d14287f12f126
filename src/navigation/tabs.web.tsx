import type { BottomTabNavigatorProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/native';
import { Layers } from './Layers';

const Tabs = (props: BottomTabNavigatorProps) => {
  const { state, descriptors, render } = useNavigationBuilder(TabRouter, props);
  return render(<Layers state={state} descriptors={descriptors} />);
};

export const createTabs = createNavigatorFactory(Tabs) as typeof createBottomTabNavigator;

import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { createContext, useContext } from 'react';
import { Pages, TabContext } from './Pages';
import { keyOf, tabSets } from './state';
import { createTabs } from './tabs';
import type { TabButton } from './types';

const Tabs = createTabs<ParamListBase>();

const TabSetContext = createContext<readonly TabButton[]>([]);

const TabPages = ({ route }: { route: RouteProp<ParamListBase> }) => {
  const tabs = useContext(TabSetContext);
  return (
    <TabContext.Provider value={{ tabs, index: Number(route.name.slice('tab'.length)) }}>
      <Pages />
    </TabContext.Provider>
  );
};

/** The tabs of a signed-in member, each with a stack of its own. */
export const TabSet = ({ route }: { route: RouteProp<ParamListBase> }) => {
  const tabs = tabSets.get(keyOf(route)) ?? [];
  return (
    <TabSetContext.Provider value={tabs}>
      <Tabs.Navigator
        backBehavior="none"
        tabBar={() => null}
        screenOptions={{ headerShown: false, lazy: false, animation: 'none' }}
      >
        {tabs.map((tab, index) => (
          <Tabs.Screen key={tab.testID || tab.text} name={`tab${index}`} component={TabPages} />
        ))}
      </Tabs.Navigator>
    </TabSetContext.Provider>
  );
};

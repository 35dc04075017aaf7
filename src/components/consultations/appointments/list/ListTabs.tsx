import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { TabsComponent } from '@/components/ui/TabsComponent';
import { colors } from '@/components/ui/theme';
import { appointments } from '@/config/strings/appointments';

const Tabs = createMaterialTopTabNavigator();
const MY_PLANS = 'My Plans';

type ListTabsProps = { startsWithPlans?: boolean; appointmentTab: ReactNode; packageTab: ReactNode };

/** Two pages, for a user with packages. */
export const ListTabs = ({ startsWithPlans, appointmentTab, packageTab }: ListTabsProps) => (
  <Tabs.Navigator
    initialRouteName={startsWithPlans ? MY_PLANS : appointments.allAppointments}
    // The key goes back a screen, not a tab.
    backBehavior="none"
    tabBar={TabRow}
    screenOptions={{ animationEnabled: false, sceneStyle: { backgroundColor: colors.CLEAR } }}
  >
    <Tabs.Screen name={appointments.allAppointments}>{() => appointmentTab}</Tabs.Screen>
    <Tabs.Screen name={MY_PLANS}>{() => packageTab}</Tabs.Screen>
  </Tabs.Navigator>
);

const TabRow = ({ state, navigation }: MaterialTopTabBarProps) => (
  <TabsComponent
    data={state.routes.map(({ name }) => ({ title: name }))}
    selectedTab={state.routes[state.index]?.name}
    onChange={(title) => navigation.navigate(title)}
  />
);

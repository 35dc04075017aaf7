import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { TabsComponent } from '@/components/ui/TabsComponent';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { appointments } from '@/config/strings/appointments';

const Tabs = createMaterialTopTabNavigator();
const MY_PLANS = 'My Plans';

type ListTabsProps = {
  /** Shows the packages first. */
  startsWithPlans?: boolean;
  appointmentTab: ReactNode;
  /** Missing for a user without packages. */
  packageTab?: ReactNode;
};

/** A page for the appointments and one for packages. The packages may come while the first is in use. */
export const ListTabs = ({ startsWithPlans = false, appointmentTab, packageTab }: ListTabsProps) => (
  <Tabs.Navigator
    // The back key leaves the screen and does not go to the former tab.
    backBehavior="none"
    tabBar={(bar) => <TabRow {...bar} startsWithPlans={startsWithPlans} />}
    screenOptions={{ animationEnabled: false, sceneStyle: { backgroundColor: colors.CLEAR } }}
  >
    <Tabs.Screen name={appointments.allAppointments}>{() => appointmentTab}</Tabs.Screen>
    {packageTab && <Tabs.Screen name={MY_PLANS}>{() => packageTab}</Tabs.Screen>}
  </Tabs.Navigator>
);

type TabRowProps = MaterialTopTabBarProps & { startsWithPlans: boolean };

function TabRow({ state, navigation, startsWithPlans }: TabRowProps) {
  const hasPlans = state.routes.length > 1;
  useEffect(() => {
    if (hasPlans && startsWithPlans) navigation.navigate(MY_PLANS);
  }, [hasPlans, startsWithPlans, navigation]);
  if (!hasPlans)
    return (
      <Text role="heading" aria-level={1} style={styles.heading}>
        {appointments.allAppointments}
      </Text>
    );
  return (
    <TabsComponent
      data={state.routes.map(({ name }) => ({ title: name }))}
      selectedTab={state.routes[state.index]?.name}
      onChange={(title) => navigation.navigate(title)}
    />
  );
}

const styles = StyleSheet.create({
  heading: { ...fonts.IBMPlexSansSemiBold(17), margin: 20, marginBottom: 8, color: colors.SHERPA_BLUE },
});

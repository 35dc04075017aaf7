import { useRoute, type RouteProp } from '@react-navigation/native';
import { Suspense, type ReactElement } from 'react';
import { landingPage } from '@/config/landingPage';
import { getPhrNotificationAllCount } from '@/helpers/records/healthRecords';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useCurrentPatient } from '@/providers/patients';
import { screenOf } from '@/app/registry';
import { AppRoutes } from '@/common/routes';
import { HomeScreen } from '@/components/home/HomeScreen';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { tabPressed } from './events';
import { TabIcon } from './TabIcon';
import type { TabBarParams } from './routes';
import { firstTab, tabs, type Tab } from './tabs';
import { Tabs } from './TabNavigator';

const tabScreens = tabs.map((tab) => ({
  tab,
  // Home shows together with the tab bar; the others come when they are opened.
  component: tab.name === AppRoutes.HOME ? HomeScreen : screenOf(tab.screen)!,
}));

const CONFIGURATION_DELAY = 500;

/** The signed-in user's home frame: one tab for each product line. */
export function TabBar() {
  const { params = {} } = useRoute<RouteProp<{ TabBar: TabBarParams | undefined }>>();
  const { phrNotificationData } = useAppCommonData();
  const { shouldCallConsultConfigApi: loadRef, consultBottomBarClicked: pressedRef } = useConsultData();
  const patient = useCurrentPatient();
  // With `screen` the parameters are for that tab alone.
  const given = params.screen ? {} : (params.params ?? {});
  // Home gets the rest, without the mark of a link: it loads as usual below the linked screen.
  const { name, params: _given, screen: _screen, comingFromLink: _isBelow, ...told } = params;
  const paramsOf = (tab: Tab) =>
    tab.initialParams(tab.name === AppRoutes.HOME ? { ...told, ...given } : given);

  const press = (name: string) => {
    setTimeout(() => {
      loadRef.current = true;
    }, CONFIGURATION_DELAY);
    if (name === AppRoutes.ConsultHomeScreen) pressedRef.current = true;
    tabPressed(name, patient);
  };

  return (
    <Tabs.Navigator
      initialRouteName={firstTab(name, landingPage())}
      screenLayout={waitForScreen}
      onPress={press}
    >
      {tabScreens.map(({ tab, component }) => {
        const count =
          tab.name === AppRoutes.HEALTH_RECORDS ? getPhrNotificationAllCount(phrNotificationData) : 0;
        return (
          <Tabs.Screen
            key={tab.name}
            name={tab.name}
            component={component}
            initialParams={paramsOf(tab)}
            options={{
              title: tab.label,
              accessibilityLabel: count ? `${tab.label}, ${count} new` : tab.label,
              icon: (isShown) => <TabIcon tab={tab} focused={isShown} count={count} />,
            }}
          />
        );
      })}
    </Tabs.Navigator>
  );
}

const waitForScreen = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<Spinner backgroundColor={colors.WHITE} />}>{children}</Suspense>
);

import type { ComponentType } from 'react';
import { AppRoutes, type RouteName } from '@/common/routes';
import { ConsultationRoom } from '@/components/ui/icons/ConsultationRoom';
import { ConsultationRoomFocused } from '@/components/ui/icons/ConsultationRoomFocused';
import { Home } from '@/components/ui/icons/Home';
import { HomeFocused } from '@/components/ui/icons/HomeFocused';
import { MedicineIcon } from '@/components/ui/icons/MedicineIcon';
import { MedicineIconWhite } from '@/components/ui/icons/MedicineIconWhite';
import { MyHealth } from '@/components/ui/icons/MyHealth';
import { MyHealthFocused } from '@/components/ui/icons/MyHealthFocused';
import { overlay } from '@/components/ui/icons/overlay';
import { TestsIcon } from '@/components/ui/icons/TestsIcon';
import { TestsIconFocused } from '@/components/ui/icons/TestsIconFocused';
import { colors } from '@/components/ui/theme';

type Params = object;

/** A white icon, coloured here for the selected tab. */
const MedicineIconFocused = overlay(MedicineIconWhite)({ tintColor: colors.BUTTON_ORANGE });

export type Tab = {
  name: RouteName;
  label: string;
  /** The screen's own route name, under which its feature registers it. */
  screen: RouteName;
  Icon: ComponentType;
  FocusedIcon: ComponentType;
  /** What the screen is first created with, given the tab bar's own `params`. */
  initialParams: (given: Params) => Params;
};

export const tabs: Tab[] = [
  {
    name: AppRoutes.HOME,
    label: 'Home',
    screen: AppRoutes.HomeScreen,
    Icon: Home,
    FocusedIcon: HomeFocused,
    initialParams: (given) => ({ ...given }),
  },
  {
    name: AppRoutes.ConsultHomeScreen,
    label: 'Consult',
    screen: AppRoutes.ConsultHomeScreen,
    Icon: ConsultationRoom,
    FocusedIcon: ConsultationRoomFocused,
    initialParams: (given) => ({ searchText: '', ...given }),
  },
  {
    name: AppRoutes.MEDICINES,
    label: 'Medicines',
    screen: AppRoutes.Medicine,
    Icon: MedicineIcon,
    FocusedIcon: MedicineIconFocused,
    initialParams: () => ({ comingFrom: 'Velorahub Home bottom bar' }),
  },
  {
    name: AppRoutes.TESTS,
    label: 'Tests',
    screen: AppRoutes.Tests,
    Icon: TestsIcon,
    FocusedIcon: TestsIconFocused,
    initialParams: () => ({
      homeScreenAttributes: { 'Nav src': 'hero banner', 'Page Name': 'Home Screen' },
      movedFrom: {},
    }),
  },
  {
    name: AppRoutes.HEALTH_RECORDS,
    label: 'Health Records',
    screen: AppRoutes.HealthRecordsHome,
    Icon: MyHealth,
    FocusedIcon: MyHealthFocused,
    initialParams: () => ({}),
  },
];

/** The tab asked for, else the landing page; a name that is no tab means the first one. */
export function firstTab(asked: string | undefined, landingPage: string) {
  const name = asked || landingPage;
  return (tabs.find((tab) => tab.name === name) ?? tabs[0]).name;
}

/*
 * Lists the five shortcuts of the home screen's bottom bar as plain data. Each entry joins what is
 * shown, what is logged and where it leads, so whoever draws the bar needs no case for each
 * shortcut.
 */
import type { ComponentType } from 'react';
import { AppRoutes, type RouteName } from '@/common/routes';
import {
  CleverTapEventName as CleverTap,
  FirebaseEventName as Firebase,
  type CleverTapEvent,
  type FirebaseEvent,
} from '@/helpers/analytics/names';
import { ConsultationRoom } from './icons/ConsultationRoom';
import { MedicineIcon } from './icons/MedicineIcon';
import { MyHealth } from './icons/MyHealth';
import { Person } from './icons/Person';
import { TestsIcon } from './icons/TestsIcon';

/**
 * The optional fields mark real differences between the entries, so a reader of the list must
 * handle their absence.
 */
type Shortcut = {
  /**
   * Runs from 1 to 5 in the order of the list and must stay unique if it is used to tell entries
   * apart.
   */
  id: number;
  title: string;
  /**
   * A component, not an element, so whoever draws the bar creates it.
   */
  Icon: ComponentType;
  firebase: FirebaseEvent;
  /**
   * LAB TESTS has none and names only a Firebase event.
   */
  cleverTap?: CleverTapEvent;
  log: string;
  /** The tab that the shortcut opens; without one it opens the account. */
  tab?: RouteName;
  /**
   * Typed as a bare object, so the compiler does not check it against the parameters of the route
   * in tab. A renamed route parameter must be changed here by hand.
   */
  params?: object;
};

/**
 * Shared by MEDICINES and LAB TESTS, which pass it under different keys: comingFrom for one,
 * Source within homeScreenAttributes for the other.
 */
const cameFrom = 'Velorahub Home bottom bar';

export const tabBarOptions: Shortcut[] = [
  {
    id: 1,
    title: 'APPOINTMENTS',
    Icon: ConsultationRoom,
    firebase: Firebase.TABBAR_APPOINTMENTS_CLICKED,
    cleverTap: CleverTap.CONSULT_ACTIVE_APPOINTMENTS,
    log: 'APPOINTMENTS clicked',
    tab: AppRoutes.ConsultHomeScreen,
  },
  {
    id: 2,
    title: 'HEALTH RECORDS',
    Icon: MyHealth,
    firebase: Firebase.VIEW_HELATH_RECORDS,
    cleverTap: CleverTap.VIEW_HELATH_RECORDS,
    log: 'HEALTH_RECORDS clicked',
    tab: AppRoutes.HEALTH_RECORDS,
  },
  {
    id: 3,
    title: 'MEDICINES',
    Icon: MedicineIcon,
    firebase: Firebase.BUY_MEDICINES,
    cleverTap: CleverTap.BUY_MEDICINES,
    log: 'MEDICINES clicked',
    tab: AppRoutes.MEDICINES,
    params: { comingFrom: cameFrom },
  },
  {
    id: 4,
    title: 'LAB TESTS',
    Icon: TestsIcon,
    firebase: Firebase.ORDER_TESTS,
    log: 'TESTS clicked',
    tab: AppRoutes.TESTS,
    params: {
      homeScreenAttributes: { 'Nav src': 'Bottom bar', 'Page Name': 'Home Screen', Source: cameFrom },
    },
  },
  {
    id: 5,
    title: 'MY ACCOUNT',
    Icon: Person,
    firebase: Firebase.MY_ACCOUNT,
    cleverTap: CleverTap.MY_ACCOUNT,
    log: 'MY_ACCOUNT clicked',
  },
];

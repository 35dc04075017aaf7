/*
 * Opens the health records home, or one test report by the link's identifier, naming the deep link
 * as the source.
 */
import { AppRoutes } from '@/common/routes';
import { openLinkedRoute, send } from '../openLinkedRoute';
import { DEEPLINK, type Openers } from './opener';

export const recordsOpeners: Openers = {
  HealthRecordsHome: () => send(AppRoutes.HealthRecordsHome, { movedFrom: DEEPLINK }),
  TestReport: ({ id, movedFrom }) =>
    openLinkedRoute(AppRoutes.HealthRecordDetails, { movedFrom: DEEPLINK, id }, movedFrom),
};

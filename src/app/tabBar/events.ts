import type { Patient } from '@/providers/appCommonValues';
import { AppRoutes } from '@/common/routes';
import type { CleverTapEvent } from '@/helpers/analytics/names';
import { birthDate } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';

const eventOfTab = new Map<string, CleverTapEvent>([
  [AppRoutes.ConsultHomeScreen, 'Consult Homescreen Book doctor appointment clicked'],
  [AppRoutes.HEALTH_RECORDS, 'PHR Click Health Record'],
]);

export function tabPressed(tab: string, patient?: Patient) {
  const event = eventOfTab.get(tab);
  if (!event) return;
  postCleverTapEvent(event, {
    'Nav src': 'Bottom Bar',
    'Patient name': patient?.firstName,
    'Patient UHID': patient?.uhid,
    'Patient gender': patient?.gender,
    'Patient age': birthDate(patient),
  });
}

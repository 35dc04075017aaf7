/*
 * Turns the record in the route's parameters into what the details screen shows and does. The
 * record is read into content, details and documents, and from these a prescription is built for
 * `usePrescribed`. Ordering and downloading are separate hooks whose busy states are merged into
 * one. The record itself is not fetched here.
 */
import { StackActions, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { omit } from 'es-toolkit/object/omit';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { navigateToHome } from '@/helpers/navigation';
import { publish } from '@/platform/bus';
import { contentOf } from '../consults/model';
import { aboutDoctor } from '../prescribed/events';
import { usePrescribed, type Prescription } from '../prescribed/usePrescribed';
import { ownerOf, useWhose } from '../whose';
import { detailsOf, documentsOf, orderedFrom, type PrescriptionParams } from './model';
import { usePrescriptionDownload } from './usePrescriptionDownload';

/** One consultation or prescription, complete as the list has handed it over. */
export function usePrescription() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ Page: PrescriptionParams | undefined }>>();
  // Without parameters the content and details are empty objects and there are no documents, so
  // the screen still renders.
  const { data: record, movedFrom } = params ?? {};
  const whose = useWhose();
  const content = record ? contentOf(record) : {};
  const details = detailsOf(record);
  const documents = documentsOf(details);
  const { medicinePrescription: medicines, diagnosticPrescription: tests } = details;
  // Whoever has the address of a document can open it.
  const findings = omit(details, ['downloadPrescriptionURL', 'documents']);

  // Stays undefined without a record, which makes the order actions return early. Only the
  // doctor's name is passed to `aboutDoctor`, so its speciality and hospital entries are
  // undefined.
  const prescription: Prescription | undefined = record && {
    medicines,
    tests,
    findings,
    ePrescription: orderedFrom(record),
    patientId: record.saveCartDetails?.patientId,
    about: {
      ...findings,
      ...aboutDoctor({ displayName: content.doctorName }),
      'Consult Date Time': content.date ? new Date(content.date) : undefined,
    },
  };
  const orders = usePrescribed(AppRoutes.PrescriptionDetailsComponent, prescription);
  const { isBusy, download } = usePrescriptionDownload(whose, content.uhid);

  return {
    content,
    details,
    documents,
    orders,
    owner: ownerOf(whose, content),
    isBusy: isBusy || orders.isBusy,
    download: () => download(documents),
    // A screen reached by a deep link leads home, and otherwise leaving is announced on the bus.
    leave: () => (movedFrom === 'deeplink' ? navigateToHome() : publish(PubSubTypes.Back)),
    // Pops two screens: this one and the one beneath it.
    leaveList: () => navigation.dispatch(StackActions.pop(2)),
  };
}

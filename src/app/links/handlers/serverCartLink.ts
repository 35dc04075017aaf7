/*
 * Takes the kind of cart from the link's data and opens home with the appointment's id and that
 * kind, marked as a server cart. The analytics event is sent alongside the navigation and catches
 * its own errors, so a slow or failed lookup of the appointment doesn't hold the user back.
 */
import { getAppointmentDataDetails } from '@/graphql/calls/consultations';
import { postPrescOrderClickEvent } from '@/helpers/analytics/consultEvents';
import { CommonBugFender } from '@/platform/logging';
import type { LinkTarget } from '@/helpers/ports';
import type { LinkHost } from '../linkHost';

/**
 * Data that isn't a key here gives an empty cartFor; home still opens, and the click is reported
 * as one for tests.
 */
const carts = new Map([
  ['cartredirectionpharmacy', 'Medicines'],
  ['cartredirectiondiagnostic', 'Diagnostics'],
]);

/** Opens home, which goes on to the cart with what a doctor has prescribed. */
export async function openServerCartLink(host: LinkHost, { id = '', data }: LinkTarget) {
  const cartFor = carts.get(String(data)) ?? '';
  void postServerCartLinkEvent(host, id, cartFor === 'Medicines');
  await host.openRoute({
    routeName: 'ConsultRoom',
    params: { cartData: { id, cartFor }, isServerCart: true },
  });
}

async function postServerCartLinkEvent(host: LinkHost, appointmentId: string, isPharmacy: boolean) {
  try {
    const client = host.buildGraphQLClient(await host.returnAuthToken());
    const { data: answer } = await getAppointmentDataDetails(client, appointmentId);
    // The event takes its details from the first appointment in the history; if there is none, it
    // is posted with undefined details.
    const appointment = answer.data.getAppointmentData?.appointmentsHistory?.[0];
    postPrescOrderClickEvent(
      isPharmacy ? 'Consult Order Meds' : 'Consult Order Tests',
      appointment?.patientInfo,
      appointment,
    );
  } catch (error) {
    void CommonBugFender('PostCartEventErr', error);
  }
}

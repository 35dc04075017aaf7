/*
 * Keeps the entries of the quick booking form, judges them on every render and sends them as a
 * lead to the back end. The entries start from the current patient and change through change;
 * submit passes send to run, which turns isBusy on and brings failures to one error callback.
 * After a success the event is posted, the screen is left if it still has focus, and the answer's
 * message shows in an alert.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { Linking } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { askVelora } from '@/config/strings/consultations';
import { unsure } from '@/config/strings/lostAnswers';
import { useConfiguration } from '@/config/useConfiguration';
import { useClient } from '@/graphql/client/context';
import { GENEREATE_ASK_VELORA_LEAD } from '@/graphql/documents/consultations/discovery';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { isUnsure, settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { validateEmailEmpty, validateName, validateNumber } from '@/helpers/validation';
import type { Attributes } from '@/platform/analytics';
import { publish } from '@/platform/bus';
import { useCurrentPatient } from '@/providers/patients';

export type AskVeloraQuickBookParams = { ctAttributes?: Attributes } | undefined;

const leave = () => publish(PubSubTypes.Back);

export function useQuickBook() {
  // The screen may be opened without params. The attributes are only passed on to the analytics
  // events.
  const { ctAttributes } = useRoute<RouteProp<{ quickBook: AskVeloraQuickBookParams }>>().params ?? {};
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const patient = useCurrentPatient();
  const { showVelAlert } = useUIElements();
  const { Ask_Velora_Number } = useConfiguration();
  // Runs on the first render only, so a later change of the patient does not overwrite what the
  // user typed. The outer trim removes the space that a missing first or last name leaves, and
  // '+919813104001' becomes '9813104001' since the field draws the country code itself.
  const [lead, setLead] = useState(() => ({
    patientName: `${patient?.firstName?.trim() ?? ''} ${patient?.lastName?.trim() ?? ''}`.trim(),
    email: patient?.emailAddress ?? '',
    mobileNumber: patient?.mobileNumber?.replace('+91', '') ?? '',
  }));
  const { isBusy, run } = useSaving((error) => {
    // A request whose answer got lost may have arrived, so it must not be reported as failed;
    // otherwise the user would ask twice.
    showVelAlert({
      title: 'Error',
      description: isUnsure(error) ? unsure.requestReceived : 'Something went wrong.',
    });
    postCTConsultAPIError(patient, 'ask_velora_quick_book', 'askVeloraLead', error);
  });

  const { patientName, email, mobileNumber } = lead;
  // An empty email passes validateEmailEmpty, so only the name and the number are required.
  const isReady = validateName(patientName) && validateEmailEmpty(email) && validateNumber(mobileNumber);

  async function send() {
    const message = await settle({
      send: async () => {
        const variables = { askVeloraLeadInput: lead };
        const { data } = await client.mutate({ mutation: GENEREATE_ASK_VELORA_LEAD, variables });
        // With || an empty message falls back to the standard text too, which ?? would let
        // through.
        return data.askVeloraLead?.message || askVelora.submitSuccess;
      },
      // No query can tell whether a lead has arrived, so the lookup always rejects and a lost
      // answer stays unsure.
      ask: () => Promise.reject(new Error('Nobody lists the requests')),
      resultIn: () => undefined,
    });
    // Reached only when settle has given a message, so a failed or unsure request is not counted
    // as submitted.
    postCleverTapEvent(CleverTapEventName.SUBMITTED_QUICK_BOOK_LEAD, {
      ...ctAttributes,
      'Entered Email': email,
      'Entered Mobile Number': mobileNumber,
      'Entered Name': patientName,
    });
    // The user may have left meanwhile.
    if (navigation.isFocused()) leave();
    // Shows whether or not the screen was left just now, so a user who has moved on still learns
    // the outcome.
    showVelAlert({ title: ' ', description: message });
  }

  return {
    lead,
    change: (part: Partial<typeof lead>) => setLead({ ...lead, ...part }),
    /** The fields with a wrong entry. An empty field is no fault, but keeps the form from being sent. */
    faults: {
      patientName: !!patientName && !validateName(patientName),
      email: !validateEmailEmpty(email),
      mobileNumber: !!mobileNumber && !validateNumber(mobileNumber),
    },
    isReady,
    isBusy,
    submit: () => void run('Error_GenerateAskVeloraLead', send),
    call() {
      // Posted before dialling, so it counts presses, also on a device that cannot open a tel
      // address.
      postCleverTapEvent(CleverTapEventName.CLICKED_ON_VELORA_NUMBER, { ...ctAttributes });
      void Linking.openURL(`tel:${Ask_Velora_Number}`).catch(() => {});
    },
    leave,
  };
}

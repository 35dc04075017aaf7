/*
 * Keeps the state of the booking request form and sends the request. Nobody is chosen at the
 * start, even if there is a current patient, so submitting waits for a press on a chip or a newly
 * added member. A submission turns the busy flag on, sends the mutation and ends in finish on
 * success and failure alike, which reports first the outcome and then the completion.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Navigation } from '@/common/navigation';
import type { Mode, DoctorRecord } from '@/helpers/consultations/doctorRecord';
import type { Patient } from '@/providers/appCommonValues';
import { useSwitchPatient } from '@/components/shared/people/useSwitchPatient';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { unsure } from '@/config/strings/lostAnswers';
import { useClient } from '@/graphql/client/context';
import { MAKE_APPOINTMENT_BOOKING_REQUEST } from '@/graphql/documents/consultations/booking';
import { deviceType } from '@/graphql/thisDevice';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { isUnsure, settle } from '@/helpers/settle';
import { dateOptions, isDateGiven, orderedProfiles, preferredDateText, type DateOption } from './model';
import type { StyleProp } from 'react-native';
import type { ViewStyle } from 'react-native';

export type BookingRequestOverlayProps = {
  doctor: DoctorRecord;
  /** Empty for the doctor's own hospital. */
  hospitalId?: string;
  /** The ways to consult that the doctor takes by request. */
  consultMode?: Mode;
  /** Called with the result of a request, or with false alone when the user closes the form. */
  setdisplayoverlay: (hasFailed: boolean, message?: string, staysOpen?: boolean) => void;
  /**
   * Says that the request has ended, not that it succeeded: it is called after a failure too.
   */
  onRequestComplete: (isComplete: true) => void;
  mainContainerStyle?: StyleProp<ViewStyle>;
};

const FAILED = 'GraphQL Query Failed. Please try after sometime';

export function useBookingRequest(props: BookingRequestOverlayProps) {
  const { doctor, hospitalId } = props;
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const switchPatient = useSwitchPatient();
  const { currentPatient, allCurrentPatients } = useAllCurrentPatients();
  // Fixed at the first render, so that a later change of the current patient does not reorder the
  // chips under the user's finger.
  const [opener] = useState(currentPatient);
  const [added, setAdded] = useState<readonly Patient[]>([]);
  const [chosen, setChosen] = useState<Patient>();
  const [mode, setMode] = useState<Mode>(props.consultMode ?? 'PHYSICAL');
  const [dateOption, setDateOption] = useState<DateOption>(dateOptions[0]);
  const [otherDate, setOtherDate] = useState('');
  const [isBusy, setIsBusy] = useState(false);

  function choosePatient(patient: Patient) {
    switchPatient(patient);
    setChosen(patient);
  }

  function addMember() {
    navigation.navigate(AppRoutes.EditProfile, {
      isEdit: false,
      mobileNumber: currentPatient?.mobileNumber,
      onNewProfileAdded: ({ profileData }: { profileData: Patient }) => {
        // Built from the earlier list, because the other screen holds this callback while this one
        // may render again. Adding A and then B gives B, A.
        setAdded((earlier) => [profileData, ...earlier]);
        // The request is for the member who was just added.
        setChosen(profileData);
      },
    });
  }

  // The empty default matters: an undefined message would be taken for the user closing the form.
  function finish(hasFailed: boolean, message = '') {
    setIsBusy(false);
    props.setdisplayoverlay(hasFailed, message, false);
    props.onRequestComplete(true);
  }

  async function submit() {
    setIsBusy(true);
    // A function, so that settle decides when to send. An empty hospitalId falls through to the
    // doctor's own facility.
    const send = () =>
      client.mutate({
        mutation: MAKE_APPOINTMENT_BOOKING_REQUEST,
        variables: {
          bookAppointment: {
            patientId: chosen?.id ?? '',
            doctorId: doctor.id,
            hospitalId: hospitalId || doctor.doctorfacilityId || '',
            bookingSource: 'MOBILE',
            appointmentType: mode,
            deviceType,
            requestDetail: { preferredDateText: preferredDateText(dateOption, otherDate) },
          },
        },
      });
    try {
      const { data } = await settle({
        send,
        // There is no query to look a request up with, so asking rejects.
        ask: () => Promise.reject(new Error('Nobody lists the requests')),
        resultIn: () => undefined,
      });
      const appointment = data.appointmentBookingRequest?.appointment;
      // Success needs both an id longer than three characters and the status REQUESTED. An id of
      // "1234" passes, "123" fails, and a null appointment counts as length 0.
      finish(!((appointment?.id?.length ?? 0) > 3 && appointment?.status === 'REQUESTED'));
    } catch (error) {
      postCTConsultAPIError(
        currentPatient,
        'booking_on_request_popup',
        'appointmentBookingRequest',
        error,
        doctor.id,
      );
      // An unsure error gets a text of its own, as the request may have been received.
      finish(true, isUnsure(error) ? unsure.requestReceived : FAILED);
    }
  }

  return {
    profiles: (opener ?? chosen) ? orderedProfiles(allCurrentPatients, [...added, opener]) : [],
    chosenPatientId: chosen?.id,
    choosePatient,
    addMember,
    mode,
    setMode,
    dateOption,
    setDateOption,
    otherDate,
    setOtherDate,
    isBusy,
    canSubmit: chosen !== undefined && isDateGiven(dateOption, otherDate),
    submit: () => void submit(),
  };
}

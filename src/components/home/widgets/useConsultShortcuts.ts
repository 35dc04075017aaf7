/*
 * Supplies the home page with handlers that lead into a consultation, and with a sender for the
 * scroll event. A press is reported first, then the flags in the shared consult data are set, then
 * the consult home screen opens. Patient details come from the providers, while membership is read
 * from the store when an event is sent.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useConsultData } from '@/app/providers/ConsultData';
import { useAllCurrentPatients } from '@/app/providers/patients';
import { AppRoutes } from '@/app/routes';
import { CleverTapEventName, FirebaseEventName } from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getUTMParams } from '@/helpers/campaign';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import { store } from '@/store/store';
import { useHomeEvents } from '../events';
import { HOME_SOURCE, type HomeNavigation, type HomeRoute } from '../types';

/**
 * Read at the time of the call, so no component renders again when the membership changes. An
 * empty subscription id means no member.
 */
const isMember = () => store.getState().orvanaMembership.orvanaSubscriptionId !== '';

/** Ways from home straight into a consultation, in person or by video. */
export function useConsultShortcuts() {
  const navigation = useNavigation<HomeNavigation>();
  const isDeeplink = Boolean(useRoute<HomeRoute>().params?.isDeeplink);
  const { currentPatient: patient, allCurrentPatients } = useAllCurrentPatients();
  const {
    isHospitalVisit: hospitalVisitRef,
    isFromConsultDoctor: fromDoctorRef,
    shouldCallConsultConfigApi: reloadRef,
    otherConsultPackages,
  } = useConsultData();
  const { postHomeFirebaseEvent, postHomeCleverTapEvent } = useHomeEvents();

  // The campaign is awaited before sending, and a failure there becomes null, so the event goes
  // out either way.
  async function postHospitalVisit() {
    const campaign = await getUTMParams().catch(() => null);
    // Campaign values are added only if home was opened by a deep link; spreading false or null
    // adds nothing. Coming last, they win over a field of the same name. A package list that is
    // absent or empty gives "No".
    postCleverTapEvent(CleverTapEventName.CONSULT_HOSPITAL_CLICKED, {
      'Patient name': nameOf(patient),
      'Patient UHID': patient?.uhid,
      'Patient age': getAge(patient?.dateOfBirth),
      'Mobile number': patient?.mobileNumber,
      'Orvana User': isMember() ? 'Yes' : 'No',
      User_Type: getUserType(allCurrentPatients),
      Nav_Source: 'Home screen',
      'Package holder': otherConsultPackages && otherConsultPackages.length ? 'Yes' : 'No',
      ...(isDeeplink && campaign),
    });
  }

  // Shared by both cards. For the video card, isOnline is true: the journey is "Online", no
  // hospital event is sent and the hospital flag becomes false.
  function open(card: string, isOnline: boolean) {
    postHomeFirebaseEvent(FirebaseEventName.FIND_A_DOCTOR, HOME_SOURCE);
    void postHomeCleverTapEvent(
      CleverTapEventName.CONSULT_HOMESCREEN_BOOK_DOCTOR_APPOINTMENT_CLICKED,
      HOME_SOURCE,
      { 'Journey Type': isOnline ? 'Online' : 'Physical', 'CTA Name': card },
      'Secondary',
    );
    // Not awaited: waiting for the campaign would hold up the opening of the screen.
    if (!isOnline) void postHospitalVisit();
    // These refs have to be set before navigating, so that the next screen does not find values
    // left by an earlier visit.
    hospitalVisitRef.current = !isOnline;
    fromDoctorRef.current = false;
    reloadRef.current = true;
    navigation.navigate(AppRoutes.ConsultHomeScreen, {
      isOnlineConsultMode: isOnline,
      consultTypeCta: 'Secondary',
    });
  }

  return {
    onHospitalVisitPress: () => open('Hospital Visit', false),
    onVideoConsultPress: () => open('Video Consult', true),
  };
}

/** Tells, when the user leaves home, how often the page was scrolled down. */
export function useScrollEvent() {
  const { currentPatient: patient, allCurrentPatients } = useAllCurrentPatients();
  // Sends nothing until called: the caller counts the scrolls and picks the moment. The patient is
  // the one from the render that made this function, so an older copy would report an older
  // patient.
  return function postScrollEvent(scrolls: number) {
    postCleverTapEvent(CleverTapEventName.SCREEN_SCROLLED, {
      User_Type: getUserType(allCurrentPatients),
      'Patient Name': patient?.firstName,
      'Patient UHID': patient?.uhid,
      'Patient age': getAge(patient?.dateOfBirth),
      'Orvana Member': isMember() ? 'True' : 'False',
      'Customer ID': patient?.id,
      'Patient gender': patient?.gender,
      'Mobile number': patient?.mobileNumber,
      'Page name': 'HomePage',
      'Nav src': '',
      Scrolls: scrolls,
    });
  };
}

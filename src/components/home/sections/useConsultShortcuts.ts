/*
 * Supplies two press handlers for home, one for a hospital visit and one for a video consultation.
 * Both run through one inner function, which reports the press, sets flags in the shared consult
 * data and then opens the consult home screen in the matching mode.
 */
import { useNavigation } from '@react-navigation/native';
import { useConsultData } from '@/providers/ConsultData';
import { AppRoutes } from '@/common/routes';
import { CleverTapEventName, FirebaseEventName } from '@/helpers/analytics/names';
import { useHomeEvents } from '@/components/shared/homePages/events';
import { HOME_SOURCE, type HomeNavigation } from '@/components/shared/homePages/types';

/** Ways from home straight into a consultation, in person or by video. */
export function useConsultShortcuts() {
  const navigation = useNavigation<HomeNavigation>();
  const {
    isHospitalVisit: hospitalVisitRef,
    isFromConsultDoctor: fromDoctorRef,
    shouldCallConsultConfigApi: reloadRef,
  } = useConsultData();
  const { postHomeFirebaseEvent, postHomeCleverTapEvent, postHospitalVisitEvent } = useHomeEvents();

  function open(card: string, isOnline: boolean) {
    postHomeFirebaseEvent(FirebaseEventName.FIND_A_DOCTOR, HOME_SOURCE);
    void postHomeCleverTapEvent(
      CleverTapEventName.CONSULT_HOMESCREEN_BOOK_DOCTOR_APPOINTMENT_CLICKED,
      HOME_SOURCE,
      { 'Journey Type': isOnline ? 'Online' : 'Physical', 'CTA Name': card },
      'Secondary',
    );
    // Only a visit in person has this further event. It is not awaited, so navigation does not
    // wait for it.
    if (!isOnline) void postHospitalVisitEvent();
    // Set before navigating, so that what the next screen reads belongs to this press: true for a
    // hospital visit, false for a video one.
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

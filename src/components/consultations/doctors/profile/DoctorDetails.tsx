/*
 * Builds the doctor profile screen from the route params. The outer component reads the params and
 * mounts an inner one keyed by the doctor's id; the inner one calls `useProfile` once and hands
 * the result down, so the sections share one source of data and actions. Once a doctor is there,
 * the page shows a photo, a scrolling column of sections and the booking buttons. Sharing, the
 * booking request, the plan chooser and the offline notice come after the page in the tree,
 * switched on by flags in the profile and closed through its callbacks.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { MembershipPlansPopup } from '@/components/shared/plans/chooser/MembershipPopups';
import { Header } from '@/components/ui/Header';
import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { banner_context } from '@/config/strings/codes';
import { target } from '@/platform/os';
import { BookingRequestCard } from '../card/BookingRequestCard';
import { ConsultTypeCard } from '../card/ConsultTypeCard';
import { BookingRequest } from '../request/BookingRequest';
import { DoctorShareComponent } from '../share/DoctorShareComponent';
import { About } from './About';
import { BookingButtons } from './BookingButtons';
import { DetailsCard } from './DetailsCard';
import { helpNumberClicked } from './events';
import { HeaderPhoto, PHOTO_AREA } from './HeaderPhoto';
import { HelpNumber } from './HelpNumber';
import { EVENT_SOURCE, type DoctorDetailsParams } from './model';
import { PastConsults } from './PastConsults';
import { Practice } from './Practice';
import { Team } from './Team';
import { useProfile, type SectionProps } from './useProfile';

/** The profile of one doctor, and the way to an appointment. */
export function DoctorDetails() {
  // The default covers a route opened without params: `params.doctorId` then reads as undefined
  // instead of throwing, and `useProfile` still receives an object.
  const { params = {} } = useRoute<RouteProp<{ DoctorDetails: DoctorDetailsParams | undefined }>>();
  // A link may name another doctor while a profile shows.
  return <DoctorProfile key={params.doctorId} params={params} />;
}

/**
 * Because of the key set above, a new `doctorId` mounts a fresh instance. State held by the hooks
 * in here therefore starts again for the new doctor and doesn't carry over a half-finished booking
 * or an open share sheet.
 */
function DoctorProfile({ params }: { params: DoctorDetailsParams }) {
  const profile = useProfile(params);
  const { displayAskVeloraNumber } = useAppCommonData();
  // `doctor` can be undefined, so the sections, the share sheet and the booking request wait for
  // it. The header, the spinner and the offline notice don't, which leaves a way back while
  // nothing else can be drawn.
  const { doctor, reader, sharing, booking, membership } = profile;

  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={profile.goBack}
        rightComponent={
          displayAskVeloraNumber &&
          !profile.isByRequest && <HelpNumber onPress={() => helpNumberClicked(reader, doctor)} />
        }
      />
      <View style={styles.page}>{doctor && <Sections doctor={doctor} profile={profile} />}</View>
      <Spinner visible={profile.isLoading} />
      {doctor && sharing.isSharing && (
        <DoctorShareComponent
          doctorData={doctor}
          fromDoctorDetails
          availableModes={doctor.availableModes}
          onPressGoBack={() => sharing.close(doctor)}
          onPressSharePropfile={() => void sharing.share(doctor)}
        />
      )}
      {doctor && booking.isRequesting && (
        <BookingRequest
          doctor={doctor}
          hospitalId={doctor.doctorHospital?.[0]?.facility?.id}
          onClose={booking.endRequest}
        />
      )}
      {membership.isChoosing && (
        <MembershipPlansPopup
          membershipPlans={membership.plans}
          closeModal={membership.endChoice}
          isConsultJourney
          from={banner_context.VC_DOCTOR_PROFILE}
          orvanaEventSource={EVENT_SOURCE}
        />
      )}
      {profile.isOffline && <NoInterNetPopup onClickClose={profile.goBack} />}
    </View>
  );
}

/**
 * Mounted only with a doctor present, so the sections needn't check for one. The photo comes
 * before the scroll view and so lies beneath it; the booking buttons come after it, outside the
 * scrolled content, and stay in place.
 */
function Sections({ doctor, profile }: SectionProps) {
  // The initializer runs once, so the same animated value lasts as long as the component. The
  // scroll view writes its vertical offset into it and the photo reads from it; a new value on a
  // later render would break that link. The native driver can move opacity and transforms but not
  // layout, which limits what may follow this value.
  const [scrolled] = useState(() => new Animated.Value(0));
  // With `isByRequest` set, the request card takes the place of the consult type card, and the
  // about and past consult sections are left out. `Practice` still shows, but decides for itself
  // whether to include the hours.
  const { slots, prices, isByRequest } = profile;
  return (
    <>
      <HeaderPhoto address={doctor.photoUrl} hasMemberPrice={prices.isOrvanaDoctor} scrolled={scrolled} />
      <Animated.ScrollView
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
          useNativeDriver: target !== 'web',
        })}
        contentContainerStyle={styles.content}
      >
        {!!doctor.doctorHospital?.length && <DetailsCard doctor={doctor} profile={profile} />}
        {isByRequest ? (
          <BookingRequestCard />
        ) : (
          <ConsultTypeCard
            isOnlineSelected={profile.explained.isVideo}
            chatDays={doctor.chatDays}
            nextAppointemntOnlineTime={slots.online}
            nextAppointemntInPresonTime={slots.visit}
            orvanaDoctorDetails={prices}
            availNowText={doctor.availabilityTitle?.AVAILABLE_NOW}
            orvanaEventSource={EVENT_SOURCE}
          />
        )}
        {!isByRequest && <About doctor={doctor} profile={profile} />}
        <Practice doctor={doctor} profile={profile} />
        <Team doctor={doctor} />
        {!isByRequest && <PastConsults doctor={doctor} profile={profile} />}
      </Animated.ScrollView>
      <BookingButtons doctor={doctor} profile={profile} />
    </>
  );
}

const styles = StyleSheet.create({
  // Keeps the photo under the bar above.
  page: { flex: 1, overflow: 'hidden' },
  content: { paddingTop: PHOTO_AREA, paddingBottom: 32 },
});

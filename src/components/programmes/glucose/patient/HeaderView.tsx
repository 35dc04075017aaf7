/*
 * Draws the bar with the way home, the title and the initials of the patient, and opens the sheet
 * in which another patient is chosen. The sheet is shown while isOpen is set; choosing, editing,
 * adding and closing all clear it. The initials are worked out once and go to the disc, the label
 * and the sheet alike. The choice itself is not kept here but handed to the shared patient state,
 * from which the header then reads its patient again.
 */
import { useSwitchPatient } from '@/components/shared/people/useSwitchPatient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppRoutes } from '@/common/routes';
import { DownArrow } from '@/components/ui/icons/DownArrow';
import { HomeIcon } from '@/components/ui/icons/HomeIcon';
import { Overlay } from '@/components/ui/Overlay';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { digitalTherapeutics } from '@/config/strings/glucose';
import { isSmallDevice } from '@/helpers/deviceFacts';
import { goTo } from '@/helpers/goTo';
import { navigateToHome } from '@/helpers/navigation';
import { generateTestID } from '@/helpers/testId';
import { useAllCurrentPatients } from '@/providers/patients';
import { EllipseView } from './EllipseView';
import { getPatientInitials } from './model';
import { ProfileSwitchView } from './ProfileSwitchView';
import { useDiscardPrompt } from './useDiscardPrompt';
import { useProgrammePatient } from './useProgrammePatient';

const TITLE = digitalTherapeutics.headersHeading.smbgNewUserHeader;

type HeaderViewProps = {
  /** Lets the user go on as somebody else of the family. */
  showProfileSwitch: boolean;
  /** The way home asks first, as what was entered is lost. */
  showDiscardPopUp: boolean;
  /** The patient whom the page is about, if it is not the chosen one. */
  patientId?: string | null;
};

/** The head of every page of the glucose diary. */
export function HeaderView({ showProfileSwitch, showDiscardPopUp, patientId }: HeaderViewProps) {
  // Without a patientId this is the chosen patient. It can be missing, hence the optional access
  // further down.
  const patient = useProgrammePatient(patientId);
  const switchPatient = useSwitchPatient();
  const { setCurrentPHRPatientId } = useAllCurrentPatients();
  const askToDiscard = useDiscardPrompt();
  const [isOpen, setIsOpen] = useState(false);
  // The sheet starts 60 points below the top inset, just past the header's height of 57. With an
  // inset of 44 that is a padding of 104.
  const { top } = useWindowEdges();
  const initials = getPatientInitials(patient);
  const close = () => setIsOpen(false);

  // Closes the sheet before leaving. The header stays mounted below the profile page, so an open
  // sheet would still be there on the way back. Called without params it opens the page for a new
  // profile; with isEdit and the profile's data it opens that one for changes.
  function edit(params?: Record<string, unknown>) {
    close();
    goTo({ name: AppRoutes.EditProfile, params });
  }

  // With showDiscardPopUp the navigation is passed to the prompt as a callback, so that it is the
  // prompt that decides whether it runs. Without the profile switch the initials stay visible but
  // are a plain View, which cannot be pressed.
  return (
    <View style={styles.header}>
      <Touchable
        {...generateTestID('button-home')}
        accessibilityLabel="Home"
        onPress={() => (showDiscardPopUp ? askToDiscard(navigateToHome) : navigateToHome())}
        style={styles.home}
      >
        <HomeIcon style={styles.homeIcon} resizeMode="contain" />
      </Touchable>
      <View style={styles.line} />
      <Text role="heading" aria-level={1} numberOfLines={1} style={styles.title}>
        {TITLE}
      </Text>
      {showProfileSwitch ? (
        <Touchable
          {...generateTestID('button-switchProfile')}
          accessibilityLabel={`${initials} Choose another patient`}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(true)}
          style={styles.initials}
        >
          <EllipseView text={initials} />
          <DownArrow style={styles.arrow} />
        </Touchable>
      ) : (
        <View style={styles.initials}>
          <EllipseView text={initials} />
        </View>
      )}
      {isOpen && (
        <Overlay
          darkness={0.6}
          name="Choose a profile"
          onClose={close}
          style={[styles.overlay, { paddingTop: 60 + top }]}
        >
          <ProfileSwitchView
            patientDetails={patient}
            patientIntitals={initials}
            onPressEditIcon={() =>
              edit({ isEdit: true, profileData: patient, mobileNumber: patient?.mobileNumber })
            }
            onSelectProfile={(chosen) => {
              // Two choices are kept apart in the app, the current patient and the one whose
              // records show, and the header moves both. The list on the patient selection page
              // sets only the second, so dropping either call here would let them drift apart
              // after a switch.
              switchPatient(chosen);
              setCurrentPHRPatientId(chosen.id);
              close();
            }}
            closeOverlay={close}
            onPressAddProfile={() => edit()}
          />
        </Overlay>
      )}
    </View>
  );
}

/**
 * The home button is larger than its icon, 36 by 44 around 24, to be easier to hit. The title
 * takes the width that is left between the two sides and is cut to one line.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 57,
    paddingLeft: 16,
    paddingRight: isSmallDevice ? 20 : 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.Grey4,
    backgroundColor: colors.WHITE,
  },
  home: { width: 36, height: 44, justifyContent: 'center' },
  homeIcon: { width: 24, height: 24 },
  line: { width: 1, height: 24, backgroundColor: colors.Grey4 },
  title: { ...fonts.IBMPlexSansSemiBold(16), flex: 1, textAlign: 'center', color: colors.SHERPA_BLUE },
  initials: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  arrow: { width: 16, height: 16 },
  overlay: { justifyContent: 'flex-start' },
});

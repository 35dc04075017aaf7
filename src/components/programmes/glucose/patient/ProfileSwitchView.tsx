/*
 * Shows the patient at the top and, below, a row of discs for switching to somebody else: one to
 * add a member, the first few profiles and a button that unfolds the full list. There are two ways
 * to choose. A disc hands the profile to the parent through onSelectProfile, while a card in the
 * list sets the patient in the patients provider and closes the overlay. The mark of the current
 * profile comes from that provider, whereas the top part draws what the parent passes in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditIconNew } from '@/components/ui/icons/EditIconNew';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { fullName, nameFormater } from '@/helpers/text';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';
import { EllipseView } from './EllipseView';
import { ageOf, getPatientInitials } from './model';
import { ProfileItemView } from './ProfileItemView';

/** Profiles that show at once. */
const FIRST = 3;

/**
 * Colours for the add disc and for profiles that are not chosen. The chosen disc gets none of
 * these, so EllipseView falls back on its own look.
 */
const emptyDisc = {
  textColor: colors.BUTTON_TEAL_BLUE,
  circleBackgroundColor: colors.WHITE,
  circleRadiusColor: colors.BUTTON_TEAL_BLUE,
};

/**
 * The parent owns the overlay and the navigation; this view reports presses and keeps only whether
 * the list is unfolded.
 */
type ProfileSwitchViewProps = {
  /**
   * Without it there is no edit button, and the name reads 'Guest'. The same name shows for a
   * patient who has no uhid, but then the button stays.
   */
  patientDetails?: Patient;
  /**
   * Drawn as given in the large disc; the small discs work out their initials from each profile.
   */
  patientIntitals: string;
  onPressEditIcon: () => void;
  /**
   * Called by the discs only, not by the cards of the unfolded list.
   */
  onSelectProfile: (profile: Patient) => void;
  /**
   * Runs after a card is chosen and also after its edit button is pressed, so the overlay does not
   * stay over the edit page.
   */
  closeOverlay: () => void;
  onPressAddProfile: () => void;
};

/** Who the patient is, and who else could be. */
export function ProfileSwitchView(props: ProfileSwitchViewProps) {
  const { patientDetails: patient, patientIntitals, onSelectProfile, closeOverlay } = props;
  const { phrCurrentPatient, allCurrentPatients, setCurrentPHRPatientId } = useAllCurrentPatients();
  // Folded at first; the button that shows the number of further profiles turns it on and off.
  const [isExpanded, setIsExpanded] = useState(false);
  // Five profiles give 2 and the text '+2 more'. With three or fewer it is zero or negative, and
  // the button is left out.
  const more = allCurrentPatients.length - FIRST;
  // Undefined both without a patient and without a date of birth.
  const age = patient && ageOf(patient);
  // The age is compared with undefined so that a baby still gets '0 years'. Gender and age are
  // joined as in 'Female | 34 years'; if one is missing the bar goes too, and if both are, the
  // text is empty and the badge is not drawn.
  const about = [patient?.gender, age !== undefined && `${age} years`].filter(Boolean).join(' | ');

  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        <EllipseView text={patientIntitals} />
        <Text style={styles.name}>
          {patient?.uhid ? fullName(patient) : 'Guest'}
          {!!patient?.uhid && !!patient.relation && (
            <Text style={styles.relation}>{` (${nameFormater(patient.relation, 'title')})`}</Text>
          )}
        </Text>
        {patient && (
          <Touchable
            {...generateTestID('button-editProfile')}
            accessibilityLabel={`Edit ${fullName(patient)}`}
            onPress={props.onPressEditIcon}
          >
            <EditIconNew />
          </Touchable>
        )}
      </View>
      <Text style={styles.uhid}>{`UHID :${patient?.uhid ?? ''}`}</Text>
      {!!about && (
        <View style={styles.badge}>
          <Text style={styles.about}>{about}</Text>
        </View>
      )}
      <Separator style={styles.separator} />
      <View style={styles.discs}>
        <Touchable
          {...generateTestID('button-addProfile')}
          accessibilityLabel="+ Add a member"
          onPress={props.onPressAddProfile}
        >
          <EllipseView {...emptyDisc} text="+" showDottedBorder />
        </Touchable>
        {allCurrentPatients.slice(0, FIRST).map((profile) => {
          // When no patient is current in the provider, the id is compared with undefined and the
          // disc keeps the plain colours.
          const isChosen = profile.id === phrCurrentPatient?.id;
          // Initials of a profile without any name are an empty string, not undefined, so it takes
          // || to arrive at 'G'.
          const initials = getPatientInitials(profile) || 'G';
          return (
            <Touchable
              key={profile.id}
              {...generateTestID(`button-profile-${profile.id}`)}
              accessibilityLabel={`${initials}, ${fullName(profile)}`}
              isChosen={isChosen}
              onPress={() => onSelectProfile(profile)}
            >
              <EllipseView {...(!isChosen && emptyDisc)} text={initials} />
            </Touchable>
          );
        })}
        {more > 0 && (
          <Touchable
            {...generateTestID('button-moreProfiles')}
            aria-expanded={isExpanded}
            onPress={() => setIsExpanded(!isExpanded)}
          >
            <Text style={styles.more}>{`+${more} more`}</Text>
          </Touchable>
        )}
      </View>
      {isExpanded && (
        <View style={styles.all}>
          <Separator style={styles.separator} />
          <ScrollView>
            {allCurrentPatients.map((profile) => (
              <ProfileItemView
                key={profile.id}
                profile={profile}
                isCurrentProfile={profile.id === phrCurrentPatient?.id}
                listSpacing={8}
                showEditIcon
                onPressItem={() => {
                  // The choice is stored before the overlay is closed. The list covers all
                  // profiles, including those that already have a disc.
                  setCurrentPHRPatientId(profile.id);
                  closeOverlay();
                }}
                onEditPress={closeOverlay}
              />
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

/**
 * The unfolded list has a fixed height of 220, so a long family scrolls inside it and does not
 * stretch the panel.
 */
const styles = StyleSheet.create({
  panel: { alignSelf: 'stretch', padding: 24, backgroundColor: colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { ...fonts.IBMPlexSansSemiBold(16), flex: 1, color: colors.SHERPA_BLUE },
  relation: fonts.IBMPlexSansRegular(14),
  uhid: { ...fonts.IBMPlexSansMedium(12), marginTop: 8, color: colors.SHERPA_BLUE },
  badge: {
    alignSelf: 'flex-start',
    marginTop: 8,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: colors.YELLOW_4,
  },
  about: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
  separator: { marginVertical: 16 },
  discs: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  all: { height: 220 },
  more: { ...fonts.IBMPlexSansSemiBold(12), color: colors.BUTTON_TEAL_BLUE },
});

/*
 * Turns the family into the entries of a menu and acts on the one that is pressed. The entries
 * come from `profilesToPick`, which also supplies the one for adding a member, so `choose` has to
 * tell the two kinds apart. A real person is reported to the caller and, with `saveUserChange`,
 * becomes the patient of the whole application through `switchPatient`. An empty family is loaded
 * on mounting.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { fetchPhrNotificationCount } from '@/helpers/records/phrNotificationCount';
import { isAddEntry, optionOf, profilesToPick } from './model';
import { ProfileMenu } from './ProfileMenu';
import { useSwitchPatient } from '../useSwitchPatient';
import { useFollowLinked } from './useFollowLinked';

type ProfileListProps = {
  /** What opens the menu. */
  childView: ReactNode;
  /** Opens the menu when it turns true. */
  showList?: boolean;
  menuHidden?: () => void;
  /** The choice holds for the whole application; otherwise only the caller learns of it. */
  saveUserChange?: boolean;
  /**
   * Is also called with the entry for adding a member, before the edit screen opens, so a caller
   * must not take each value for a real person.
   */
  onProfileChange?: (patient: Patient) => void;
  cleverTapProfileClickEvent?: () => void;
  cleverTapEventForAddMemberClick?: () => void;
  /** `screenName` and `editProfileCallback` go on to the screen that adds a member. */
  screenName?: string;
  editProfileCallback?: (patient: Patient) => void;
  listContainerStyle?: StyleProp<ViewStyle>;
};

/** Lets the user choose for whom of the family they use the application. */
export function ProfileList(props: ProfileListProps) {
  const { saveUserChange, onProfileChange } = props;
  const navigation = useNavigation<Navigation>();
  const { allCurrentPatients: family, currentPatient } = useAllCurrentPatients();
  const { getPatientApiCall } = useAuth();
  const loadRecordNotificationCounts = useRecordCounts();
  const switchPatient = useSwitchPatient();
  // Gets the same callback as a pick, since the selection can also move without a press when
  // profiles are linked.
  useFollowLinked(onProfileChange);

  const profiles = profilesToPick(family, currentPatient, currentPatient);

  const isEmpty = family.length === 0;
  // As an effect event it can use the latest `getPatientApiCall` without making the effect run
  // again when that function changes.
  const loadFamily = useEffectEvent(() => void getPatientApiCall().catch(() => {}));
  // Depends on whether the family is empty and not on the list itself. A failed load is swallowed
  // and leaves `isEmpty` true, so it is not repeated in a loop.
  useEffect(() => {
    if (isEmpty) loadFamily();
  }, [isEmpty]);

  // A current patient without a hospital ID, or none at all, makes the new member count as the
  // first.
  function addMember() {
    props.cleverTapEventForAddMemberClick?.();
    navigation.navigate(AppRoutes.EditProfile, {
      isEdit: false,
      mobileNumber: currentPatient?.mobileNumber,
      screenName: props.screenName,
      goBackCallback: props.editProfileCallback,
      addingFirstMember: !currentPatient?.uhid,
    });
  }

  function choose(id: string | number) {
    // Looks among the entries offered and not in `family`, because the entry for adding a member
    // exists only there.
    const patient = profiles.find((one) => one.id === id);
    if (!patient) return;
    onProfileChange?.(patient);
    // Must come before the switch, or the entry for adding would itself become the current
    // patient.
    if (isAddEntry(patient)) return addMember();
    if (!saveUserChange) return;
    // Not awaited, so the switch does not wait for the counts.
    void loadRecordNotificationCounts(patient.id);
    switchPatient(patient);
  }

  return (
    <ProfileMenu
      options={profiles.map(optionOf)}
      selectedText={currentPatient?.id}
      showMenu={props.showList}
      menuHidden={props.menuHidden}
      profileClickCleverTapEvent={props.cleverTapProfileClickEvent}
      onPress={({ key }) => choose(key)}
      menuContainerStyle={props.listContainerStyle}
    >
      {props.childView}
    </ProfileMenu>
  );
}

/** How many health records of a patient are new. */
function useRecordCounts() {
  const client = useClient();
  const { setPhrNotificationData, setPhrSession } = useAppCommonData();
  return (patientId: string) => {
    // Emptied before the request, so that the session of the last patient does not remain while
    // the new counts load.
    setPhrSession('');
    return fetchPhrNotificationCount(client, patientId, setPhrNotificationData);
  };
}

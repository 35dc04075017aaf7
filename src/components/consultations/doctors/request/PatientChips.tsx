/*
 * Draws the patients as a wrapping row of chips, followed by a button that adds a member. The
 * choice belongs to the parent: a press reports the whole profile, and the chip looks chosen once
 * its id comes back as chosenId.
 */
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/components/ui/TextButton';
import { getAge } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/**
 * Both the title of the button and the mark by which an adding entry in the list is recognised. If
 * the two texts differed, that entry would be drawn as a patient.
 */
const ADD = '+ADD MEMBER';

/**
 * Absent parts are dropped before joining, so a profile without a date of birth gives "FEMALE" and
 * not ", FEMALE". The age is turned into text first, because a bare 0 would be filtered out while
 * "0" stays.
 */
const ageAndGender = ({ dateOfBirth, gender }: Patient) =>
  [dateOfBirth && getAge(dateOfBirth).toString(), gender].filter(Boolean).join(', ');

type PatientChipsProps = {
  profiles: readonly Patient[];
  chosenId?: string;
  onChoose: (profile: Patient) => void;
  onAdd: () => void;
};

export function PatientChips({ profiles, chosenId, onChoose, onAdd }: PatientChipsProps) {
  return (
    <View style={styles.chips}>
      {profiles
        // The list may end in an entry that adds a profile.
        .filter(({ firstName }) => firstName !== ADD)
        .map((profile) => {
          // Until somebody is chosen, chosenId is undefined and matches no profile that has an id.
          const isChosen = profile.id === chosenId;
          return (
            <Touchable
              key={profile.id}
              {...generateTestID(`button-patient-${profile.firstName}`)}
              accessibilityLabel={[profile.firstName, ageAndGender(profile)].filter(Boolean).join(', ')}
              aria-pressed={isChosen}
              onPress={() => onChoose(profile)}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <Text numberOfLines={1} style={[styles.name, isChosen && styles.onDark]}>
                {profile.firstName}
              </Text>
              <Text style={[styles.detail, isChosen && styles.onDark]}>{ageAndGender(profile)}</Text>
            </Touchable>
          );
        })}
      <TextButton title={ADD} onPress={onAdd} style={styles.add} />
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    maxWidth: '100%',
    paddingVertical: 7,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.LIGHT_BORDER_COLOR,
    backgroundColor: colors.WHITE,
  },
  chosen: { borderColor: colors.SHERPA_BLUE, backgroundColor: colors.SHERPA_BLUE },
  name: { ...fonts.IBMPlexSansSemiBold(14), color: colors.SHERPA_BLUE },
  detail: { ...fonts.IBMPlexSansMedium(11), marginTop: 2, color: colors.SHERPA_BLUE },
  onDark: { color: colors.WHITE },
  add: { minHeight: 44, justifyContent: 'center' },
});

/*
 * Draws one patient as a radio button, with name, age and gender. It keeps no state: the parent
 * says whether the row is chosen and receives the press. The whole row is a single touch target,
 * labelled for screen readers with the patient's name, and the age is worked out from the date of
 * birth at each drawing.
 */
import { StyleSheet, View } from 'react-native';
import type { Patient } from '@/providers/appCommonValues';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { nameOf } from '@/helpers/analytics/people';
import { getAge } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';

type ProfileRowProps = { profile: Patient; isChosen: boolean; onPress: () => void };

export function ProfileRow({ profile, isChosen, onPress }: ProfileRowProps) {
  const { firstName, lastName, dateOfBirth, gender } = profile;
  // Holds the component and not an element. The capital letter is needed, because JSX takes a
  // lower-case tag for a built-in one.
  const Mark = isChosen ? RadioButtonIcon : RadioButtonUnselectedIcon;
  return (
    <Touchable
      {...generateTestID('button-UserItem')}
      accessibilityLabel={nameOf(profile)}
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosen]}
    >
      <Mark />
      <View style={styles.texts}>
        <Text {...generateTestID(`${firstName}-${lastName}`)} style={styles.name}>
          {firstName} {lastName}
        </Text>
        <View style={styles.details}>
          <Text {...generateTestID('AGE:')} style={styles.detail}>
            AGE: {getAge(dateOfBirth)}
          </Text>
          <Text {...generateTestID('GENDER:')} style={styles.detail}>
            GENDER: {gender}
          </Text>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The chosen background has eight hex digits, the last two being the opacity: 69 is 105 of 255,
 * about 41 percent. Age and gender wrap onto two lines where the row is too narrow for both.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.LIGHT_BORDER_COLOR,
  },
  chosen: { backgroundColor: '#32cd9469' },
  texts: { flex: 1 },
  name: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
  details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, marginTop: 4 },
  detail: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
});

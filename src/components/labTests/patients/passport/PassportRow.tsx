/*
 * Shows the name, gender and age of the patient of an order in a band, with the field for the
 * passport number below. The row holds no text of its own: it shows number and passes what is
 * typed to onChangeNumber.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextInputComponent } from '@/components/ui/TextInputComponent';
import { colors, fonts } from '@/components/ui/theme';
import { general } from '@/config/strings/general';
import { genderAndAge } from '@/helpers/profiles';
import { generateTestID } from '@/helpers/testId';
import { patientNameText } from '../../prescriptions/booking/patientText';
import type { PassportOrder } from './model';

type PassportRowProps = {
  order: PassportOrder;
  number: string;
  /**
   * Gets the text as it was typed. Spaces are not removed here, and the overlay trims only to
   * check for blanks.
   */
  onChangeNumber: (number: string) => void;
};

export function PassportRow({ order, number, onChangeNumber }: PassportRowProps) {
  const { patientObj: patient } = order;
  // Used in the band and in the label of the field, so a screen reader can tell the fields of
  // several patients apart.
  const name = patientNameText(patient);
  // autoCapitalize asks the keyboard for capitals but does not convert the text, so pasted small
  // letters arrive as they are.
  return (
    <View style={styles.row}>
      <View style={styles.band}>
        <Text style={[styles.text, styles.name]}>{name}</Text>
        <Text {...generateTestID('genderAndAge')} style={styles.text}>
          {genderAndAge(patient)}
        </Text>
      </View>
      <TextInputComponent
        placeholder={general.enterPassport}
        value={number}
        onChangeText={onChangeNumber}
        autoCapitalize="characters"
        conatinerstyles={styles.field}
        textInputprops={{ accessibilityLabel: `Passport number of ${name}` }}
      />
    </View>
  );
}

/**
 * The name takes the free width, so a long one wraps in place of pushing out the gender and age.
 */
const styles = StyleSheet.create({
  row: { marginBottom: 12 },
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: colors.SHERPA_BLUE,
  },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.WHITE },
  name: { flex: 1 },
  field: { marginVertical: 0 },
});

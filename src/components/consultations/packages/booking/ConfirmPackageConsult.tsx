/*
 * Lays out when the doctor is free, the speciality and the patient; the state and the actions come
 * from `useConfirmConsult`. The edit button opens `ConsultPatientSelector`, whose choice comes
 * back through `page.choose` and appears in the card. The booking button then acts for that
 * person. Closing the selector, or pressing back while it is open, leaves the whole page and not
 * just the sheet.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { EditIcon } from '@/components/ui/icons/EditIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { consultPackages as texts } from '@/config/strings/consultPackages';
import { dateFormatterDDMM } from '@/helpers/dates';
import { extractPatientDetails } from '@/helpers/profiles';
import { generateTestID } from '@/helpers/testId';
import { ConsultPatientSelector } from './ConsultPatientSelector';
import { useConfirmConsult, type ConfirmParams } from './useConfirmConsult';

/** Shows a consultation that a package pays for, and books it when the user confirms. */
export function ConfirmPackageConsult() {
  // The type is only asserted, not checked at run time, so whoever navigates here must pass these
  // parameters. Doctor, next slot and patient may be missing, and the texts below have a fallback
  // for each.
  const { params } = useRoute<RouteProp<{ confirm: ConfirmParams }>>();
  const { doctor, nextSlot, specialityName } = params;
  const page = useConfirmConsult(params);
  // Undefined until somebody is chosen, and again when the chosen person is no longer in the
  // family. The name line and the disabled state of the button both hang on this one value, so
  // they can't disagree.
  const { patient } = page;
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" title={texts.consultConfirmation} onPressLeftIcon={page.leave} />
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={styles.when}>
          {nextSlot
            ? `${doctor?.displayName || 'Your doctor'} will be next available at ${dateFormatterDDMM(nextSlot, 'DD MMMM YYYY, hh:mm A')}`
            : 'Your doctor will be available at the earliest!'}
        </Text>
        <View style={styles.card}>
          <Text style={styles.label}>{texts.speciality}</Text>
          <Text style={styles.value}>{specialityName}</Text>
          <View style={styles.row}>
            <Text style={styles.label}>{texts.patientName}</Text>
            <Touchable
              {...generateTestID('button-edit')}
              accessibilityLabel="Choose the patient"
              onPress={page.openSelector}
            >
              <EditIcon />
            </Touchable>
          </View>
          <Text {...generateTestID('patient')} style={styles.value}>
            {patient ? patientLine(patient) : ''}
          </Text>
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <Button title={texts.bookConsult} disabled={!patient} onPress={page.book} style={styles.button} />
      </View>
      <ConsultPatientSelector
        visiblity={page.isChoosing}
        setPatient={page.choose}
        onCloseClicked={page.leave}
        onOutboundClicked={page.leave}
      />
      <Spinner visible={page.isBusy} />
    </View>
  );
}

/**
 * Joins what is known about the patient. Empty parts are dropped first, so no stray comma appears:
 * with no salutation, the name 'Asha' and the text 'Female, 34', the line reads 'Asha, Female,
 * 34'. The parameter's type is borrowed from `extractPatientDetails`, so the two stay in step.
 */
function patientLine(patient: Parameters<typeof extractPatientDetails>[0]) {
  const { patientSalutation, patientName, genderAgeText } = extractPatientDetails(patient);
  return [patientSalutation, patientName, genderAgeText].filter(Boolean).join(', ');
}

/**
 * Shared styles are spread first, so that the values written after them win, such as the padding
 * of the card.
 */
const styles = StyleSheet.create({
  page: { gap: 20, padding: 20 },
  when: { ...fonts.IBMPlexSansMedium(15), lineHeight: 22, textAlign: 'center', color: colors.SKY_BLUE },
  card: { ...viewStyles.cardViewStyle, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 16 },
  label: { ...fonts.IBMPlexSansMedium(13), color: colors.TEXT_LIGHT_BLUE },
  value: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 22, color: colors.SHERPA_BLUE },
  footer: { padding: 16 },
  button: { width: '100%' },
});

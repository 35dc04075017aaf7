/*
 * Shows the patient's name, age and gender over a line of thanks; without a patient only the
 * thanks remain, with an empty name. Every "0" in the wording is replaced by the first name, so
 * the wording can hold no real zero. The replacement is a function so that a "$" in a name is
 * taken literally.
 */
import { StyleSheet, View } from 'react-native';
import { getAge } from '@/helpers/dates';
import { Text } from '@/components/ui/Text';
import { viewStyles } from '@/components/ui/theme';
import { symptomChecker } from '@/config/strings/symptomChecker';
import { fullName } from '@/helpers/text';
import type { Patient } from '@/providers/appCommonValues';
import { texts } from './texts';

/** Whose report it is. */
export const PatientCard = ({ patient }: { patient?: Patient }) => (
  <View style={styles.card}>
    {patient && (
      <>
        <Text role="heading" aria-level={2} style={texts.heading}>
          {fullName(patient)}
        </Text>
        <Text style={texts.plain}>{`${getAge(patient.dateOfBirth)} Yrs  |  ${patient.gender ?? ''}`}</Text>
      </>
    )}
    <Text style={[texts.plain, styles.thanks]}>
      {symptomChecker.reportPrepared.replaceAll('0', () => patient?.firstName ?? '')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, padding: 16 },
  thanks: { marginTop: 8 },
});

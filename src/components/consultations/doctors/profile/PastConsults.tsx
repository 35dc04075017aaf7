/*
 * Lists the patient's earlier consultations with this doctor, one pressable card each, and opens
 * the details of the one pressed. The list comes ready from the profile; nothing is fetched or
 * sorted here. `PastConsults` owns the navigation, and `Consult` just turns one record into text
 * and passes the press up.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { CapsuleView } from '@/components/ui/CapsuleView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { dateFormatterDDMM } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { SectionLabel } from './Section';
import type { PastConsult } from './useAboutDoctor';
import type { SectionProps } from './useProfile';

/** The patient's past consultations with the doctor. */
export function PastConsults({ doctor, profile: { pastConsults } }: SectionProps) {
  const navigation = useNavigation<Navigation>();
  // Stands after `useNavigation` because hooks must run in the same order on each render, and the
  // list may go from empty to filled while this is mounted. With no consults even the heading is
  // left out.
  if (!pastConsults.length) return null;

  // The details screen gets the consult's own id under the name `CaseSheet`, along with the whole
  // doctor record already at hand.
  const open = ({ id, appointmentType }: PastConsult) =>
    navigation.navigate(AppRoutes.ConsultDetails, {
      CaseSheet: id,
      DoctorInfo: doctor,
      appointmentType,
      DisplayId: '',
    });

  return (
    <View>
      <SectionLabel text="Appointment History" count={`${pastConsults.length} Prior Consults`} />
      {pastConsults.map((consult) => (
        <Consult key={consult.id} consult={consult} onPress={() => open(consult)} />
      ))}
    </View>
  );
}

function Consult({ consult, onPress }: { consult: PastConsult; onPress: () => void }) {
  // Anything other than exactly 'ONLINE' counts as a visit, a missing type included.
  const kind = consult.appointmentType === 'ONLINE' ? 'ONLINE CONSULT' : 'CLINIC VISIT';
  const date = ifKnown`${dateFormatterDDMM(consult.appointmentDateTime as string, 'DD MMMM, hh:mm A')}`;
  // Reads the first case sheet only. `flatMap` drops an empty array, so entries without a symptom
  // vanish: `[{ symptom: 'Fever' }, null, { symptom: null }]` becomes `['Fever']`. With no case
  // sheet at all the result is an empty list, and the row of tags isn't drawn.
  const symptoms = consult.caseSheet?.[0]?.symptoms?.flatMap((one) => one?.symptom ?? []) ?? [];
  // The label joins the texts of the card into one phrase for screen readers. Filtering first
  // avoids a stray comma when the date is empty: a visit for fever then reads "CLINIC VISIT,
  // Fever".
  return (
    <Touchable
      {...generateTestID(`button-pastConsult-${consult.id}`)}
      accessibilityLabel={[kind, date, ...symptoms].filter(Boolean).join(', ')}
      onPress={onPress}
      style={styles.card}
    >
      <CapsuleView title={kind} isActive={false} style={styles.kind} />
      <Text style={styles.date}>{date}</Text>
      {symptoms.length > 0 && (
        <View style={styles.symptoms}>
          {symptoms.map((symptom) => (
            <Text key={symptom} style={styles.symptom}>
              {symptom}
            </Text>
          ))}
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 8, marginHorizontal: 20, marginVertical: 6, padding: 16 },
  kind: { alignSelf: 'flex-start', borderRadius: 6 },
  date: { ...fonts.IBMPlexSansSemiBold(15), color: colors.SHERPA_BLUE },
  symptoms: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  symptom: {
    ...fonts.IBMPlexSansMedium(12),
    paddingVertical: 3,
    paddingHorizontal: 8,
    overflow: 'hidden',
    borderRadius: 6,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.AQUA_BLUE,
  },
});

/*
 * Lays out a symptom report as a scrolling page of cards over a fixed bar of two buttons. The
 * report goes two ways: shownOf cuts it down to what the page has room for, while useReportActions
 * gets the untouched props and returns what the buttons do. Sections without findings are left
 * out, but the patient, the advice, the download and the disclaimer are there even for an empty
 * report. Folding and popups are left to the parts, so this component holds no state.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Department } from '@/components/ui/icons/Department';
import { Disease } from '@/components/ui/icons/Disease';
import { Doctor } from '@/components/ui/icons/Doctor';
import { DownloadReport } from '@/components/ui/icons/DownloadReport';
import { Microscope } from '@/components/ui/icons/Microscope';
import { PatientHistory } from '@/components/ui/icons/PatientHistory';
import { Symptoms } from '@/components/ui/icons/Symptoms';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { symptomChecker as words } from '@/config/strings/symptomChecker';
import { generateTestID } from '@/helpers/testId';
import { Bullets } from './Bullets';
import { FoldingSection } from './FoldingSection';
import { shownOf } from './model';
import { PatientCard } from './PatientCard';
import { SuggestedSpecialities } from './SuggestedSpecialities';
import { SuggestedTests } from './SuggestedTests';
import { SymptomCauses } from './SymptomCauses';
import { texts } from './texts';
import { useReportActions, type SymptomReportProps } from './useReportActions';

/** What a conversation with the symptom checker has found. */
export function SymptomReport(props: SymptomReportProps) {
  // A missing report counts as an empty one, which gives empty lists below. The default works for
  // undefined, not for null.
  const { symptomReport = {}, selectedPatient } = props;
  // These work from the props and not from the shortened lists, so a booking can cover tests that
  // the page leaves out. The same consult serves the button under the specialities and the one in
  // the bar.
  const { consult, bookTests, download, restart } = useReportActions(props);
  // At most 3 conditions, 2 specialities and 5 tests come back, the first of each; of seven tests
  // the last two are missing here. Present symptoms and the history are not cut.
  const { conditions, specialities, tests, symptoms, confirmed, denied } = shownOf(symptomReport);

  // The conditions compare a length with 0 because a bare length of 0 would itself be rendered,
  // and React Native does not allow text outside a Text. The history adds its two lengths first,
  // so one denied illness, 0 + 1 > 0, is enough for the section. Keys begin with the position
  // since names may be missing or occur twice.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <PatientCard patient={selectedPatient} />
        <View style={[styles.card, styles.advice]}>
          <Doctor style={styles.doctor} resizeMode="contain" />
          <View style={styles.adviceTexts}>
            <Text role="heading" aria-level={2} style={texts.heading}>
              {words.doctorConsultation}
            </Text>
            <Text style={texts.plain}>{words.requireAdvice}</Text>
          </View>
        </View>
        {conditions.length > 0 && (
          <FoldingSection title={words.possibleCauses} Icon={Disease}>
            {conditions.map((disease, at) => (
              <View key={`${at} ${disease.name ?? ''}`}>
                <Text style={texts.name}>{disease.name}</Text>
                <SymptomCauses disease={disease} />
              </View>
            ))}
          </FoldingSection>
        )}
        {specialities.length > 0 && (
          <FoldingSection title={words.recommendedSpeciality} Icon={Department}>
            <SuggestedSpecialities specialities={specialities} onConsult={consult} />
          </FoldingSection>
        )}
        {tests.length > 0 && (
          <FoldingSection title={words.recommendedTests} Icon={Microscope}>
            <SuggestedTests tests={tests} onBook={bookTests} />
          </FoldingSection>
        )}
        {symptoms.length > 0 && (
          <FoldingSection title={words.reportedSymps} Icon={Symptoms}>
            {symptoms.map(({ name, lines }, at) => (
              <Bullets key={`${at} ${name ?? ''}`} heading={name} lines={lines} />
            ))}
          </FoldingSection>
        )}
        {confirmed.length + denied.length > 0 && (
          <FoldingSection title={words.medicalHistory} Icon={PatientHistory}>
            {confirmed.length > 0 && <Bullets heading={words.present} lines={confirmed} />}
            {denied.length > 0 && <Bullets heading={words.absent} lines={denied} />}
          </FoldingSection>
        )}
        <View style={styles.card}>
          <Text style={texts.plain}>{words.downloadReportInfo}</Text>
          <Touchable
            {...generateTestID('button-downloadReport')}
            accessibilityLabel={words.downloadReport}
            onPress={download}
            style={styles.download}
          >
            <Text style={viewStyles.yellowTextStyle}>{words.downloadReport}</Text>
            <DownloadReport resizeMode="contain" />
          </Touchable>
        </View>
        <View style={styles.card}>
          <Text role="heading" aria-level={2} style={texts.heading}>
            {words.disclaimer}
          </Text>
          <Text style={texts.plain}>{words.disclaimerText}</Text>
        </View>
      </ScrollView>
      <View style={styles.bar}>
        <Button
          title={words.restartAssessment}
          onPress={restart}
          style={[styles.half, styles.restart]}
          titleTextStyle={styles.restartText}
        />
        <Button title={words.consultDoctor.toUpperCase()} onPress={consult} style={styles.half} />
      </View>
    </View>
  );
}

/**
 * The page fills its parent, which leaves the scroller the height above the bar. Both buttons of
 * the bar share the width equally; the restart style comes after the common half in its list, so
 * its white background wins over the yellow.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 16, padding: 20 },
  card: { ...viewStyles.cardViewStyle, gap: 8, padding: 16 },
  advice: { flexDirection: 'row', gap: 12 },
  doctor: { width: 40, height: 40 },
  adviceTexts: { flex: 1, gap: 8 },
  download: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 8 },
  bar: { flexDirection: 'row' },
  half: { flex: 1, width: undefined, height: 56, borderRadius: 0, backgroundColor: colors.APP_YELLOW },
  restart: { backgroundColor: colors.WHITE },
  restartText: { color: colors.APP_YELLOW },
});

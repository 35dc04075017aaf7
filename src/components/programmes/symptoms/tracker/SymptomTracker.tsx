/*
 * Draws one screen whose content follows `stage`, a value held in `useSymptomTracker` and changed
 * through the functions that this hook returns. The user goes from the introduction to the choice
 * of a patient, then to a conversation on a web page, then to the report, from which a restart
 * leads back to the introduction. `layer` is independent of the stage and adds the steps or the
 * list of people on top. The component has no state of its own: the children get the patient and
 * callbacks, and the report and the booking of tests share one loading flag, which drives the
 * spinner.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { InfoIcon } from '@/components/ui/icons/InfoIcon';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useBackPress } from '@/components/ui/useBackPress';
import { symptomChecker as words } from '@/config/strings/symptomChecker';
import { generateTestID } from '@/helpers/testId';
import { publish } from '@/platform/bus';
import { SymptomReport } from '../report/SymptomReport';
import { Conversation } from './Conversation';
import { HowItWorks } from './HowItWorks';
import { SymptomTrackerStage as Stage } from './model';
import { PatientSelection } from './PatientSelection';
import { PatientSheet } from './PatientSheet';
import { SymptomTrackerInfo } from './SymptomTrackerInfo';
import { TrackerHeader } from './TrackerHeader';
import { useSymptomTracker } from './useSymptomTracker';

/** Finds out with the user what may be behind somebody's symptoms. */
export function SymptomTracker() {
  const tracker = useSymptomTracker();
  const { stage, layer, patient, finding, closeLayer } = tracker;
  // A back press sends the same message as the arrow in the header, so both ways of leaving are
  // handled in one place. The focus is passed along because a screen stays mounted while another
  // lies above it.
  useBackPress(useIsFocused(), () => publish(PubSubTypes.Back));

  // Later siblings are drawn over earlier ones, so the layers follow the stages and the spinner
  // comes last. The conversation is shown without this header.
  return (
    <View style={styles.screen}>
      {stage !== Stage.WEBVIEW_REDIRECTION && (
        <TrackerHeader
          title={stage === Stage.LOAD_SUMMARY ? words.systemReport : words.symptomChecker}
          rightComponent={
            stage === Stage.PATIENT_SELECTION && (
              <Touchable
                {...generateTestID('button-howItWorks')}
                accessibilityLabel={words.howItWorks}
                onPress={tracker.showSteps}
              >
                <InfoIcon style={styles.info} />
              </Touchable>
            )
          }
        />
      )}
      {stage === Stage.INTRO && <SymptomTrackerInfo onProceedClick={tracker.begin} />}
      {stage === Stage.PATIENT_SELECTION && (
        <PatientSelection
          patient={patient}
          onChangePatient={tracker.changePatient}
          onProceed={tracker.startConversation}
        />
      )}
      {stage === Stage.WEBVIEW_REDIRECTION && (
        <Conversation patient={patient} onReport={tracker.showReport} />
      )}
      {stage === Stage.LOAD_SUMMARY && (
        <SymptomReport
          symptomReport={finding.report}
          chatId={finding.chatId}
          selectedPatient={patient}
          setLoading={tracker.setLoading}
          navigateToDiagCart={tracker.bookTests}
          onRestartClick={tracker.restart}
        />
      )}
      {layer === 'steps' && <HowItWorks onClose={closeLayer} />}
      {layer === 'patients' && (
        <PatientSheet
          patient={patient}
          onClose={closeLayer}
          onChoose={tracker.choose}
          onTake={tracker.take}
          onAdd={tracker.addPatient}
        />
      )}
      <Spinner visible={tracker.isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.DEFAULT_BACKGROUND_COLOR },
  info: { width: 24, height: 24 },
});

/*
 * Draws the panel that asks about medicine and symptoms after a reading. It keeps no state: the
 * answers live in the followUp object, each press calls one of its callbacks, and the changed
 * state comes back through the props. The symptoms on offer come from the app's configuration. The
 * submit link shows only while there is something to send, so it disappears again when the last
 * answer is taken back.
 */
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/components/ui/icons/CheckBox';
import { CheckBoxFilled } from '@/components/ui/icons/CheckBoxFilled';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { AppConfig } from '@/config/AppConfig';
import { digitalTherapeutics as texts } from '@/config/strings/glucose';
import { generateTestID } from '@/helpers/testId';
import type { FollowUp } from './useFollowUp';

/** Asks for what may explain a value. */
export function Questions({ followUp }: { followUp: FollowUp }) {
  // Both start out empty, so the panel opens without a submit link. A tick for the medicine alone
  // or a single symptom is enough to bring it up.
  const { hasMedicine, symptoms } = followUp;
  // The name needs its capital letter, since JSX takes a lowercase tag for a built-in element
  // rather than a variable.
  const Mark = hasMedicine ? CheckBoxFilled : CheckBox;
  return (
    <View style={styles.panel}>
      <Text style={styles.heading}>{texts.helpUsTxt}</Text>
      <View style={styles.medicine}>
        <Text style={styles.question}>{texts.medicineTodayQuesTxt}</Text>
        <Touchable
          {...generateTestID(`button-${texts.medicineTodayQuesTxt}`)}
          accessibilityLabel={texts.medicineTodayQuesTxt}
          role="checkbox"
          aria-checked={hasMedicine}
          onPress={followUp.toggleMedicine}
        >
          <Mark style={[styles.mark, hasMedicine && { tintColor: colors.Blue4 }]} />
        </Touchable>
      </View>
      <Text style={styles.question}>{texts.symptomQuesTxt}</Text>
      <View style={styles.symptoms}>
        {AppConfig.Configuration.SMBG_SYMPTOMS_LIST.map((symptom) => {
          // The match is exact here, while toggleSymptom ignores case. Both agree because the
          // stored texts are the very ones from this list, which also serve as React keys and so
          // must not repeat.
          const isChosen = symptoms.includes(symptom);
          return (
            <Touchable
              key={symptom}
              {...generateTestID(`button-${symptom}`)}
              isChosen={isChosen}
              onPress={() => followUp.toggleSymptom(symptom)}
              style={[styles.chip, isChosen && styles.chosenChip]}
            >
              <Text style={[styles.symptom, isChosen && styles.chosenSymptom]}>{symptom}</Text>
            </Touchable>
          );
        })}
      </View>
      {(hasMedicine || symptoms.length > 0) && (
        <Touchable {...generateTestID(`button-${texts.submitValTxt}`)} onPress={followUp.submit}>
          <Text style={styles.submit}>{texts.submitValTxt}</Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The radius of a chip is half its height of 30, which rounds its ends fully; a change of one
 * calls for the other. The chosen styles come later in the arrays above and override only the
 * border and the text.
 */
const styles = StyleSheet.create({
  panel: { gap: 12, padding: 16, backgroundColor: colors.Grey7 },
  heading: { ...fonts.IBMPlexSansSemiBold(14), color: colors.Grey1 },
  medicine: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.Grey4,
    backgroundColor: colors.WHITE,
  },
  mark: { width: 18, height: 18 },
  question: { ...fonts.IBMPlexSansMedium(12), color: colors.Grey1 },
  symptoms: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    justifyContent: 'center',
    height: 30,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: colors.LIGHT_BLUE1,
    backgroundColor: colors.WHITE,
  },
  chosenChip: { borderWidth: 1.5, borderColor: colors.Blue5 },
  symptom: { ...fonts.IBMPlexSansMedium(12), color: colors.Blue4 },
  chosenSymptom: { ...fonts.IBMPlexSansSemiBold(12), color: colors.Blue5 },
  submit: { ...fonts.IBMPlexSansSemiBold(14), textAlign: 'center', color: colors.Orange5 },
});

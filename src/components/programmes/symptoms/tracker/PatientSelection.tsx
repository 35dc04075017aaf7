/*
 * Shows the patient's name, age and gender on a card, and below it a speech bubble of the bot with
 * the button to go on. Without a patient the first card is left out, along with the link to choose
 * somebody else, while the button stays. Both actions are the parent's, and nothing is stored
 * here.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { BotIcon } from '@/components/ui/icons/BotIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { TextButton } from '@/components/ui/TextButton';
import { getAge } from '@/helpers/dates';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { symptomChecker as words } from '@/config/strings/symptomChecker';
import { fullName } from '@/helpers/text';
import type { Patient } from '@/providers/appCommonValues';

/**
 * onProceed gets no argument, so the parent has to know for itself whom the questions are for. As
 * the button does not depend on patient, the parent must also expect the call when there is none.
 */
type PatientSelectionProps = { patient?: Patient; onChangePatient: () => void; onProceed: () => void };

/** For whom the questions will be answered. */
export const PatientSelection = ({ patient, onChangePatient, onProceed }: PatientSelectionProps) => (
  <ScrollView contentContainerStyle={styles.page}>
    {patient && (
      <View style={styles.card}>
        <Text role="heading" aria-level={2} style={styles.heading}>
          {words.patientDetails}
        </Text>
        <Text style={styles.text}>{`${words.name} - ${fullName(patient)}`}</Text>
        <Text
          style={styles.text}
        >{`${words.age} - ${getAge(patient.dateOfBirth)}, ${words.gender} - ${patient.gender ?? ''}`}</Text>
        <TextButton
          title={words.selectAnotherMember}
          testID="selectAnotherMember"
          onPress={onChangePatient}
          style={styles.link}
        />
      </View>
    )}
    <View style={styles.speech}>
      <BotIcon resizeMode="contain" style={styles.bot} />
      <View style={[styles.card, styles.words]}>
        <Text style={styles.text}>{AppConfig.Configuration.SYM_CHECKER_CARD_BTN_TEXT}</Text>
        <Button title={words.proceed} onPress={onProceed} />
      </View>
    </View>
  </ScrollView>
);

/**
 * The bubble combines card and words, and the later style wins: its gap is 16 where the card alone
 * has 8. Its flex of 1 gives it the width that the 48 wide bot and the gap of 12 leave over.
 */
const styles = StyleSheet.create({
  page: { gap: 20, padding: 20 },
  card: { ...viewStyles.cardViewStyle, gap: 8, padding: 16 },
  heading: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  link: { alignSelf: 'flex-end' },
  speech: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  bot: { width: 48, height: 48 },
  words: { flex: 1, gap: 16 },
});

/*
 * Lists the answers given so far, each with a check mark, and closes them off with a line. Without
 * entries nothing is drawn, so the first question has no line above it. The id serves as the key,
 * so a question may occur only once in the list.
 */
import { StyleSheet, View } from 'react-native';
import { CheckCircleGreenIcon } from '@/components/ui/icons/CheckCircleGreenIcon';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { GlucoseEntry } from '../vocabulary';

/** What the user has said so far. */
export const Answered = ({ entries }: { entries: readonly GlucoseEntry[] }) => (
  <>
    {entries.map(({ id, ques, selectedOption }) => (
      <View key={id} style={styles.row}>
        <CheckCircleGreenIcon style={styles.check} />
        <View>
          <Text style={styles.question}>{ques}</Text>
          <Text style={styles.answer}>{selectedOption}</Text>
        </View>
      </View>
    ))}
    {entries.length > 0 && <Separator style={styles.separator} />}
  </>
);

/**
 * Margins add up here: the line stands 20 below the last answer, 12 from the row and 8 of its own.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginBottom: 12 },
  check: { width: 20, height: 20 },
  question: { ...fonts.IBMPlexSansRegular(12), color: colors.Grey1 },
  answer: { ...fonts.IBMPlexSansSemiBold(14), color: colors.Grey1 },
  separator: { marginTop: 8, marginBottom: 24 },
});

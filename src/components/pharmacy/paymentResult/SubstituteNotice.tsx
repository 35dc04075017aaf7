/*
 * Shows the notice about substitutes with its two answers. It keeps no state: `substitution` says
 * whether to ask and whether an answer is under way, and takes the answer through `answer`, while
 * the parent shows the thanks.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { AlertIcon } from '@/components/ui/icons/AlertIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import type { Substitution } from './useSubstitution';

type SubstituteNoticeProps = { message?: string | null; substitution: Substitution };

/**
 * The tests find the buttons by these exact texts, so both places must change together.
 */
const AGREE = 'Yes, Agree to Receiving Substitutes';
const REFUSE = 'No, I want the Exact Items Delivered';

/** Asks whether the pharmacy may send other makes of the medicines that run out. */
export function SubstituteNotice({ message, substitution }: SubstituteNoticeProps) {
  const { isAsked, isBusy, answer } = substitution;
  // The question also needs its message, which is missing until there is a payment record.
  if (!isAsked || !message) return null;
  // While an answer is being sent both buttons are disabled, so a second, perhaps opposite, answer
  // cannot follow it.
  return (
    <View style={styles.band}>
      <View style={styles.card}>
        <View style={styles.head}>
          <AlertIcon style={styles.icon} />
          <Text role="heading" aria-level={2} style={styles.title}>
            NOTICE
          </Text>
        </View>
        <Text {...generateTestID('substitutionMessage')} style={styles.text}>
          {message}
        </Text>
        <Button title={AGREE} disabled={isBusy} onPress={() => answer('OK')} />
        <Button
          title={REFUSE}
          disabled={isBusy}
          onPress={() => answer('not-OK')}
          isOutlined
          style={styles.refuse}
          titleTextStyle={styles.refuseText}
        />
      </View>
    </View>
  );
}

/**
 * `refuse` and `refuseText` share one colour, so that border and title match.
 */
const styles = StyleSheet.create({
  band: { padding: 16, backgroundColor: '#D4F5FF' },
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: colors.WHITE },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24 },
  title: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  refuse: { borderColor: colors.APP_YELLOW_COLOR },
  refuseText: { color: colors.APP_YELLOW_COLOR },
});

/*
 * Holds the two messages that stand in for the list: one while it is awaited and one when it is
 * empty, with a button to try the other kind of consult. Both are wrapped in News, the first as a
 * status and the second as an alert.
 */
import { StyleSheet } from 'react-native';
import { Card } from '@/components/ui/Card';
import { Mascot } from '@/components/ui/icons/Mascot';
import { RetryButtonIcon } from '@/components/ui/icons/RetryButtonIcon';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { doctor_search_listing as texts } from '@/config/strings/consultations';
import { general } from '@/config/strings/general';
import { generateTestID } from '@/helpers/testId';
import { nobodyFoundText } from './model';
import type { Criteria, ListingParams } from './params';

export const Waiting = () => (
  <News role="status" style={styles.waiting}>
    <Mascot resizeMode="contain" style={styles.picture} />
    <Text style={styles.heading}>{texts.pleaseWait}</Text>
    <Text style={styles.text}>{texts.lookingForBestDoctors}</Text>
  </News>
);

/**
 * mode is the one that found nobody, not the one on offer: for 'PHYSICAL' the button is labelled
 * 'Try video consult', otherwise 'Try hospital visit'.
 */
type NobodyCardProps = {
  mode: Criteria['mode'];
  specialities: ListingParams['specialities'];
  onTryOtherMode: () => void;
};

/**
 * The text is worked out once, so that the card and the alert say the same. The button shows only
 * an icon and depends on its label for words.
 */
export function NobodyCard({ mode, specialities, onTryOtherMode }: NobodyCardProps) {
  const text = nobodyFoundText(mode, specialities);
  return (
    <News role="alert" says={text}>
      <Card heading={general.genericErrorTitle} description={text} />
      <Touchable
        {...generateTestID('button-tryOtherMode')}
        accessibilityLabel={mode === 'PHYSICAL' ? 'Try video consult' : 'Try hospital visit'}
        onPress={onTryOtherMode}
        style={styles.retry}
      >
        <RetryButtonIcon />
      </Touchable>
    </News>
  );
}

/**
 * waiting takes all the free height, which centres the picture and texts in it.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, padding: 24 },
  picture: { width: 110, height: 110 },
  retry: { alignSelf: 'center' },
  heading: { ...fonts.IBMPlexSansSemiBold(18), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});

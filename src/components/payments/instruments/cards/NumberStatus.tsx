/*
 * Tells the user the most important thing about the card number being typed: a problem, an outage
 * or an offer. It reads the results from the form and checks nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import { OutagePrompt } from '../../pay/page/OutagePrompt';
import { newCardOffer } from './newCard';
import { OfferLine } from './OfferLine';
import type { NewCardForm } from './useNewCard';

/**
 * The text doubles as the test id unless another is given.
 */
const Problem = ({ text, testID = text }: { text: string; testID?: string }) => (
  <Text {...generateTestID(testID)} role="alert" style={styles.problem}>
    {text}
  </Text>
);

type NumberStatusProps = { form: NewCardForm; isCardValid: boolean };

/**
 * The order is the rule: the first match wins. An invalid number hides all else, and an offer
 * shows only when no problem or outage is left.
 */
function Status({ form, isCardValid }: NumberStatusProps) {
  const { isSupported, isUnchecked, outage, bestOffer } = form;
  if (!isCardValid) return <Problem testID="InvalidCard" text="Invalid Card number" />;
  if (isUnchecked) return <Problem text="This card could not be checked." />;
  if (!isSupported) return <Problem text="Card is not supported" />;
  if (outage) return <OutagePrompt outageStatus={outage} />;
  return bestOffer && <OfferLine text={newCardOffer(bestOffer)} />;
}

/** One line about the number that is being typed; its place stays. */
export const NumberStatus = (props: NumberStatusProps) => (
  <View style={styles.line}>
    <Status {...props} />
  </View>
);

/**
 * The minimum height equals one line of a problem, 16, so the fields below do not jump when a
 * message comes or goes.
 */
const styles = StyleSheet.create({
  line: { minHeight: 16, marginTop: -6 },
  problem: { ...fonts.IBMPlexSansMedium(12), lineHeight: 16, color: colors.FAILURE_STATUS_TEXT },
});

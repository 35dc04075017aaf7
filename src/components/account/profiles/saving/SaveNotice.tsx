/*
 * Turns the outcome of a failed save into a sentence for the user and shows it as an alert. A
 * message that says 'Self' is taken wins over the general texts, which are picked by outcome.
 * Without an error nothing is drawn.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import type { SaveError } from './settle';

const texts = {
  notSaved: 'This was not saved. Everything you entered is still here. Please try again.',
  unsure:
    'The connection was lost, so we cannot tell yet whether this was saved. Please try again when you are connected: nothing will be saved twice.',
  refused: 'This could not be saved. Please check the details and try again.',
};

export const SELF_TAKEN = "'Self' is already choosen for another profile.";

/**
 * The message is looked at first: 'refused' with 'GraphQL error: SELF_ALREADY_EXISTS' gives
 * `SELF_TAKEN`, while 'refused' with any other message gives the general text.
 */
const textOf = ({ outcome, message }: SaveError) =>
  message.includes('SELF_ALREADY_EXISTS') ? SELF_TAKEN : texts[outcome];

/** Says what became of a save that did not succeed. */
export function SaveNotice({ error }: { error?: SaveError }) {
  if (!error) return null;
  const text = textOf(error);
  return (
    <Text {...generateTestID(text)} role="alert" style={styles.notice}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...fonts.IBMPlexSansMedium(13),
    lineHeight: 19,
    marginHorizontal: 20,
    marginVertical: 8,
    padding: 12,
    borderRadius: 8,
    overflow: 'hidden',
    color: colors.DEEP_RED,
    backgroundColor: colors.LIGHT_RED,
  },
});

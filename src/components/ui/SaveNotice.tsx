import { StyleSheet } from 'react-native';
import { unsure } from '@/config/strings/lostAnswers';
import type { SaveError } from '@/helpers/settle';
import { generateTestID } from '@/helpers/testId';
import { Text } from './Text';
import { colors, fonts } from './theme';

const general = {
  notSaved: 'This was not saved. Everything you entered is still here. Please try again.',
  unsure: unsure.saved,
  refused: 'This could not be saved. Please check the details and try again.',
};

type SaveNoticeProps = {
  error?: SaveError;
  /** Words of the screen's own, by outcome or by the code with which the back end refuses. */
  texts?: Record<string, string>;
};

function textOf({ outcome, message }: SaveError, texts: Record<string, string>) {
  const code = Object.keys(texts).find((key) => message.includes(key));
  return texts[code ?? outcome] ?? general[outcome];
}

/** Says what became of a change that did not succeed. */
export function SaveNotice({ error, texts = {} }: SaveNoticeProps) {
  if (!error) return null;
  const text = textOf(error, texts);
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

/*
 * A text field for several lines whose height follows its content between LOWEST and highest. The
 * field reports its content's height, which is kept in state and limited when the style is made.
 */
import { useState, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { TextInput } from './Text';
import { colors } from './theme';

/**
 * Also the height of an empty field, whatever was measured last.
 */
const LOWEST = 40;

type MessageInputProps = ComponentProps<typeof TextInput> & {
  /** The height up to which the field grows with its text. */
  highest: number;
};

/** The line on which a message is written. */
export function MessageInput({ highest, style, ...field }: MessageInputProps) {
  // With highest at 120, a content of 25 gives 40, one of 90 gives 90 and one of 300 gives 120.
  // The caller must pass value, or the field stays at 40.
  const [height, setHeight] = useState(LOWEST);
  return (
    <TextInput
      {...field}
      accessibilityLabel="Message"
      multiline
      autoCorrect={false}
      onContentSizeChange={({ nativeEvent }) => setHeight(nativeEvent.contentSize.height)}
      style={[
        styles.field,
        style,
        { height: field.value ? Math.min(Math.max(LOWEST, height), highest) : LOWEST },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    minWidth: 0,
    borderBottomWidth: 2,
    borderColor: colors.APP_GREEN,
    paddingVertical: 8,
    color: colors.SHERPA_BLUE,
    textAlignVertical: 'center',
  },
});

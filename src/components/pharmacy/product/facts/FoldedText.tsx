import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type FoldedTextProps = {
  text: string;
  /** How many lines are shown at first. */
  lines: number;
  more: string;
  less: string;
  /** A press on the text itself unfolds it, too, not only one on the label. */
  isWhole?: boolean;
};

const LINE = 20;

/** A text of which only the first lines show until the user unfolds it. */
export function FoldedText({ text, lines, more, less, isWhole }: FoldedTextProps) {
  const [count, setCount] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const isLong = count > lines;
  const toggle = () => setIsOpen(!isOpen);
  const label = isLong && <Text style={styles.label}>{isOpen ? less : more}</Text>;
  const shown = (
    <Text numberOfLines={isOpen ? undefined : lines} style={styles.text}>
      {text}
    </Text>
  );
  const control = { ...generateTestID('button-fold'), 'aria-expanded': isOpen, onPress: toggle };

  return (
    <View>
      <Text
        // An invisible copy that measures how many lines the whole text has.
        aria-hidden
        onLayout={({ nativeEvent }) => setCount(Math.round(nativeEvent.layout.height / LINE))}
        style={[styles.text, styles.measure]}
      >
        {text}
      </Text>
      {isWhole && isLong ? (
        <Touchable {...control}>
          {shown}
          {label}
        </Touchable>
      ) : (
        <>
          {shown}
          {label && (
            <Touchable {...control} style={styles.button}>
              {label}
            </Touchable>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansRegular(14), lineHeight: LINE, color: colors.SHERPA_BLUE },
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  button: { alignSelf: 'flex-start' },
  label: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.SKY_BLUE },
});

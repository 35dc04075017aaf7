/*
 * Gives the membership cards their common look: the logo, a panel with two lines of text, and a
 * word to press. The content is built once and then put either on a bordered gradient or in a
 * plain row. PeachBox offers the same gradient and border separately, for a card that does not
 * bring its own ground.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { fittedSize } from '@/components/ui/fittedSize';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { LinearGradientComponent } from '@/components/ui/LinearGradientComponent';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';

type OrvanaCardProps = {
  /**
   * Exactly two lines, the first set heavier and slightly larger. Each line is also its own React
   * key, so the two must differ.
   */
  lines: readonly [string, string];
  /** Sets the second line in italics. */
  isItalic?: boolean;
  /**
   * With "filled" the lines are white on a dark box, with "gradient" the whole row lies on peach
   * with a border, and "plain" has neither.
   */
  panel: 'filled' | 'plain' | 'gradient';
  action: string;
  onButtonPress: () => void;
};

/**
 * Used by both the gradient card and PeachBox, so that the two grounds match.
 */
const peach = [colors.LIGHT_ORANGE_1, colors.SOAP_STONE] as const;

/** What the cards of all states of the membership look like. Only the word at the end can be pressed. */
export function OrvanaCard({ lines, isItalic, action, panel, onButtonPress }: OrvanaCardProps) {
  // Font sizes start from 13 and 12 and are fitted to the window, so they follow when its width
  // changes.
  const { width } = useWindowDimensions();
  const isFilled = panel === 'filled';
  const content = (
    <>
      <OrvanaLogo style={styles.logo} />
      <View style={[styles.panel, isFilled && styles.filled]}>
        {lines.map((line, index) => (
          <Text
            key={line}
            style={[
              index ? styles.second : styles.first,
              {
                fontSize: fittedSize(index ? 12 : 13, width),
                color: isFilled ? colors.WHITE : colors.LIGHT_BLUE,
              },
              index === 1 && isItalic && styles.italic,
            ]}
          >
            {line}
          </Text>
        ))}
      </View>
      <TextButton title={action} onPress={onButtonPress} />
    </>
  );
  // Only this branch draws a border. The other two leave it to whatever surrounds the card, and
  // wrapping a gradient card in PeachBox would draw it twice.
  return panel === 'gradient' ? (
    <LinearGradientComponent colors={peach} style={[styles.row, styles.bordered]}>
      {content}
    </LinearGradientComponent>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

/** The ground on which a member's card lies. */
export const PeachBox = ({ children }: { children: React.ReactNode }) => (
  <LinearGradientComponent colors={peach} style={styles.bordered}>
    {children}
  </LinearGradientComponent>
);

/**
 * The fonts of the two lines are called without a size, because the fitted size is added while
 * rendering.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 8,
    minHeight: 64,
    padding: 10,
  },
  bordered: { borderWidth: 1, borderRadius: 8, borderColor: colors.PEACH_CREAM },
  logo: { width: 50, height: 30 },
  panel: { flex: 1, minWidth: 100 },
  filled: { paddingHorizontal: 10, paddingVertical: 7, borderRadius: 8, backgroundColor: colors.LIGHT_BLUE },
  first: { ...fonts.IBMPlexSansSemiBold(), lineHeight: 18 },
  second: { ...fonts.IBMPlexSansMedium(), lineHeight: 17 },
  italic: { fontStyle: 'italic' },
});

/*
 * Draws one tappable card for a kind of reading. The text is split into a title and a description,
 * and the title also serves as the test ID and as the value handed to handleSelect. The card keeps
 * no state: it counts as chosen while selectTextId equals its index, and that decides the border,
 * the weight of the title and the mark at the end of the row.
 */
import { StyleSheet, View, type ColorValue } from 'react-native';
import { EmptyCircleGrayIcon } from '@/components/ui/icons/EmptyCircleGrayIcon';
import { FilledCircleBlueIcon } from '@/components/ui/icons/FilledCircleBlueIcon';
import { FilledCircleGreenIcon } from '@/components/ui/icons/FilledCircleGreenIcon';
import { FilledCircleOrangeIcon } from '@/components/ui/icons/FilledCircleOrangeIcon';
import { FilledCirclePurpleIcon } from '@/components/ui/icons/FilledCirclePurpleIcon';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

const mark = { width: 24, height: 24 };

/** The mark on the chosen card, by the card's index. */
const marks = new Map([
  [1, <FilledCircleOrangeIcon key="1" style={mark} />],
  [2, <FilledCirclePurpleIcon key="2" style={mark} />],
  [3, <FilledCircleGreenIcon key="3" style={mark} />],
]);

type ReadingViewProps = {
  /** A title and a description joined by a colon. */
  text: string;
  /**
   * Compared with selectTextId and used to look up the mark, so cards shown together need
   * different numbers.
   */
  index: number;
  color: ColorValue;
  bgColor: ColorValue;
  /** The index of the chosen card. */
  selectTextId?: number;
  /**
   * Gets the part of the text before the colon, not the index.
   */
  handleSelect: (title: string) => void;
};

/** A kind of reading to choose. */
export function ReadingView({ text, index, color, bgColor, selectTextId, handleSelect }: ReadingViewProps) {
  // 'A:b' gives the title 'A' and the description 'b'. A text without a colon is all title and
  // leaves the description empty.
  const [title = '', description = ''] = text.split(':');
  const isSelected = selectTextId === index;
  return (
    <Touchable
      {...generateTestID(`button-${title}`)}
      isChosen={isSelected}
      onPress={() => handleSelect(title)}
      style={[styles.card, { backgroundColor: bgColor, borderColor: isSelected ? color : 'transparent' }]}
    >
      <View style={styles.texts}>
        <Text style={[isSelected ? styles.chosenTitle : styles.title, { color }]}>{title}</Text>
        <Text style={[styles.description, { color }]}>{description}</Text>
      </View>
      {isSelected ? (
        (marks.get(index) ?? <FilledCircleBlueIcon style={mark} />)
      ) : (
        <EmptyCircleGrayIcon style={mark} />
      )}
    </Touchable>
  );
}

/**
 * The card's border is 2 wide even while transparent, so choosing a card does not shift its
 * content.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 73,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    borderWidth: 2,
  },
  texts: { flex: 1, gap: 2 },
  title: fonts.IBMPlexSansSemiBold(14),
  chosenTitle: fonts.IBMPlexSansBold(14),
  description: { ...fonts.IBMPlexSansRegular(12), lineHeight: 16 },
});

/*
 * Lays out test cards in one of two ways, leaving the drawing of a card to the caller. The strip
 * is a horizontal list that draws cards in batches and reports when its end is near. The grid
 * draws all its cards at once and has no scrolling of its own, so `batch`, `onEndReached` and
 * `firstTile` have no effect there. What stands in place of an empty list is a separate component,
 * chosen by the caller.
 */
import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { FlatList } from '@/components/ui/FlatList';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { idOf } from './model';
import type { TestItem } from './types';

type CardListProps = {
  items: readonly TestItem[];
  renderCard: (item: TestItem) => ReactElement;
  cardWidth: number;
  isVertical?: boolean;
  columns?: number;
  /** How many cards of a strip are drawn at first, and then at once. */
  batch: readonly [first: number, next: number];
  onEndReached?: () => void;
  /** Begins the strip. */
  firstTile?: ReactElement;
};

/**
 * Used both in the styles and in the computed positions of the strip, which have to agree.
 */
const MARGIN = 20;
const GAP = 6;

/** Test cards in a strip, or in a grid that scrolls with its page. */
export function CardList({ items, renderCard, cardWidth, columns = 1, batch, ...props }: CardListProps) {
  const { width } = useWindowDimensions();
  if (props.isVertical) {
    // Centres the columns by halving the space left over: on a width of 400, two cards of 176 and
    // one gap of 6 leave 42, so 21 on each side. Cards too wide for the screen give 0 and not a
    // negative padding.
    const paddingHorizontal = Math.max(0, (width - columns * cardWidth - (columns - 1) * GAP) / 2);
    return (
      <View style={[styles.grid, { paddingHorizontal }]}>
        {items.map((item, index) => (
          <View key={`${idOf(item)}-${index}`} style={styles.cell}>
            {renderCard(item)}
          </View>
        ))}
      </View>
    );
  }
  // With a known card width positions need no measuring: at 176, the card with index 2 begins at
  // 20 + 2 × 182 = 384. A first tile has a width unknown here, so the list then measures for
  // itself. The index in the key keeps a repeated item from clashing.
  return (
    <FlatList
      horizontal
      data={items}
      keyExtractor={(item, index) => `${idOf(item)}-${index}`}
      renderItem={({ item }) => renderCard(item)}
      ListHeaderComponent={props.firstTile}
      getItemLayout={
        props.firstTile
          ? undefined
          : (_, index) => ({
              length: cardWidth + GAP,
              offset: MARGIN + index * (cardWidth + GAP),
              index,
            })
      }
      initialNumToRender={batch[0]}
      maxToRenderPerBatch={batch[1]}
      onEndReached={props.onEndReached}
      onEndReachedThreshold={0.1}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    />
  );
}

type EmptyListProps = { message?: string; hasFailed?: boolean };

export function EmptyList({ message, hasFailed }: EmptyListProps) {
  // A message wins over a failure; with neither, nothing is drawn.
  if (message) return <Text style={styles.message}>{message}</Text>;
  if (!hasFailed) return null;
  return (
    <Card
      heading={common.uhOh}
      description={common.somethingWentWrong}
      headingTextStyle={styles.heading}
      descriptionTextStyle={styles.description}
    />
  );
}

const styles = StyleSheet.create({
  strip: { gap: GAP, paddingHorizontal: MARGIN, paddingVertical: 10 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: 12, paddingVertical: 10 },
  cell: { flexDirection: 'row' },
  message: {
    ...fonts.IBMPlexSansMedium(14),
    lineHeight: 20,
    margin: 20,
    textAlign: 'center',
    color: colors.SHERPA_BLUE,
  },
  heading: fonts.IBMPlexSansSemiBold(14),
  description: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20 },
});

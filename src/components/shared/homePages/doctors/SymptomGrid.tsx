/*
 * Lays out symptoms as rows of picture tiles and hands the pressed symptom back to the parent.
 * rowsOf cuts the list into groups of four, and sizes follow the window's width. An empty list
 * gives no rows, just the empty container.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { AskVeloraContent } from '@/api/staticFiles';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

export type Symptom = NonNullable<NonNullable<AskVeloraContent['entryPoints']>['symptoms']>[number];

/**
 * Six symptoms make Math.ceil(6 / 4) = 2 rows, the first with items 0 to 3 and the second with 4
 * and 5. A change here must go along with the tile width below.
 */
const PER_ROW = 4;
/** Two lines of larger letters would not fit into a tile. */
const LARGEST_TEXT = 14;

const rowsOf = (symptoms: readonly Symptom[]) =>
  Array.from({ length: Math.ceil(symptoms.length / PER_ROW) }, (_, row) =>
    symptoms.slice(row * PER_ROW, (row + 1) * PER_ROW),
  );

type SymptomGridProps = { symptoms: readonly Symptom[]; onPress: (symptom: Symptom) => void };

export function SymptomGrid({ symptoms, onPress }: SymptomGridProps) {
  const { width } = useWindowDimensions();
  // Four tiles take 76% of the window, and the rest is left for margins and gaps. A width of 400
  // gives tiles of 76.
  const tileWidth = width * 0.19;
  // Counts all symptoms, not those of a row. One or two stand together at the left, as
  // space-between would push a pair to opposite edges.
  const isSparse = symptoms.length < 3;
  return (
    <View style={styles.grid}>
      {rowsOf(symptoms).map((row, index) => (
        <View key={index} style={[styles.row, isSparse && styles.sparse]}>
          {row.map((symptom) => (
            <Touchable
              key={symptom.id}
              {...generateTestID('button-image')}
              accessibilityLabel={symptom.name}
              opacity={0.6}
              onPress={() => onPress(symptom)}
              style={[styles.tile, { width: tileWidth }]}
            >
              <CachedImage
                source={{ uri: symptom.appImg ?? '' }}
                resizeMode="contain"
                style={styles.picture}
              />
              <Text
                numberOfLines={2}
                style={[styles.name, { fontSize: Math.min(width * 0.03, LARGEST_TEXT) }]}
              >
                {symptom.name}
              </Text>
            </Touchable>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The picture rises 15 above its tile, so the gap of 24 between rows leaves 9 free. Inside the
 * tile it takes 27 of the 70, which leaves 39 for the name after its margin.
 */
const styles = StyleSheet.create({
  grid: { gap: 24, marginTop: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  sparse: { justifyContent: 'flex-start', gap: 30 },
  tile: { alignItems: 'center', height: 70, borderRadius: 8, backgroundColor: colors.ALICE_BLUE },
  picture: { width: 42, height: 42, marginTop: -15 },
  name: {
    ...fonts.IBMPlexSansMedium(),
    marginTop: 4,
    paddingHorizontal: 2,
    textAlign: 'center',
    color: colors.LIGHT_BLUE,
  },
});

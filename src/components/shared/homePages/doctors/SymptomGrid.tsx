import { StyleSheet, View } from 'react-native';
import type { AskVeloraContent } from '@/api/staticFiles';
import { CachedImage } from '@/components/ui/CachedImage';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { generateTestID } from '@/helpers/testId';

export type Symptom = NonNullable<NonNullable<AskVeloraContent['entryPoints']>['symptoms']>[number];

const rowsOf = (symptoms: readonly Symptom[], perRow: number) =>
  Array.from({ length: Math.ceil(symptoms.length / perRow) }, (_, row) =>
    symptoms.slice(row * perRow, (row + 1) * perRow),
  );

type SymptomGridProps = { symptoms: readonly Symptom[]; onPress: (symptom: Symptom) => void };

export function SymptomGrid({ symptoms, onPress }: SymptomGridProps) {
  const perRow = useIsEnlarged() ? 2 : 4;
  const isSparse = symptoms.length < 3;
  return (
    <View style={styles.grid}>
      {rowsOf(symptoms, perRow).map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map((symptom) => (
            <Touchable
              key={symptom.id}
              {...generateTestID('button-image')}
              accessibilityLabel={symptom.name}
              opacity={0.6}
              onPress={() => onPress(symptom)}
              style={styles.tile}
            >
              <CachedImage
                source={{ uri: symptom.appImg ?? '' }}
                resizeMode="contain"
                style={styles.picture}
              />
              <Text {...generateTestID(symptom.name)} numberOfLines={2} style={styles.name}>
                {symptom.name}
              </Text>
            </Touchable>
          ))}
          {/* The last tiles stand below the first ones, and one or two are no wider than in a full row. */}
          {(index > 0 || isSparse) &&
            Array.from({ length: perRow - row.length }, (_, place) => (
              <View key={place} style={styles.room} />
            ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: 24, marginTop: 12 },
  row: { flexDirection: 'row', gap: 10 },
  room: { flex: 1 },
  tile: { flex: 1, alignItems: 'center', height: 70, borderRadius: 8, backgroundColor: colors.ALICE_BLUE },
  picture: { width: 42, height: 42, marginTop: -15 },
  name: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 15,
    marginTop: 4,
    paddingHorizontal: 2,
    textAlign: 'center',
    color: colors.LIGHT_BLUE,
  },
});

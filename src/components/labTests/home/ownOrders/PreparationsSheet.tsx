/*
 * Draws a sheet at the foot of a darkened overlay that lists preparation texts, one row with an
 * icon for each. It keeps no state: the parent supplies the texts, and dismissal is passed on
 * through onClose.
 */
import { StyleSheet, View } from 'react-native';
import { InfoIconRed } from '@/components/ui/icons/InfoIconRed';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useWindowEdges } from '@/components/ui/windowEdges';

type PreparationsSheetProps = { preparations: readonly string[]; onClose: () => void };

/** How to prepare for the tests of an order. */
export function PreparationsSheet({ preparations, onClose }: PreparationsSheetProps) {
  // Added to the sheet's own 20, so an edge of 34 gives 54 of padding below the list.
  const { bottom } = useWindowEdges();
  // Rows are keyed by position, as two tests may ask for the same preparation and equal texts
  // would make equal keys. A text is cut after three lines.
  return (
    <Overlay
      darkness={0.8}
      name="SPECIAL PREPARATIONS"
      onClose={onClose}
      animationType="slide"
      backdropID="button-preparationModal"
      style={styles.layer}
    >
      <View testID="button-specialPreparations" style={[styles.sheet, { paddingBottom: 20 + bottom }]}>
        <Text role="heading" aria-level={2} style={styles.heading}>
          SPECIAL PREPARATIONS
        </Text>
        <ScrollView contentContainerStyle={styles.list}>
          {preparations.map((preparation, index) => (
            <View key={index} style={styles.row}>
              <InfoIconRed style={styles.icon} />
              <Text numberOfLines={3} style={styles.text}>
                {preparation}
              </Text>
            </View>
          ))}
        </ScrollView>
      </View>
    </Overlay>
  );
}

/**
 * Beyond 85% of the layer's height the sheet stops growing and the list scrolls, while the heading
 * stays in place.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: { ...viewStyles.sheet, gap: 14, maxHeight: '85%', padding: 16 },
  list: { gap: 14 },
  heading: { ...fonts.IBMPlexSansSemiBold(15), lineHeight: 20, color: colors.SHERPA_BLUE },
  row: { flexDirection: 'row', gap: 8 },
  icon: { width: 16, height: 16, marginTop: 2 },
  text: { ...fonts.IBMPlexSansRegular(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
});

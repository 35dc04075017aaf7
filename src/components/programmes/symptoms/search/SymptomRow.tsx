/*
 * Draws one symptom as a touchable row with its name and, if there is one, its description. The
 * same row serves two lists: one whose entries can be ticked and one whose entries are taken with
 * a single tap. It keeps no state, so the tick follows what the parent passes in.
 */
import { StyleSheet, View } from 'react-native';
import type { SuggestedSymptom } from '@/api/symptoms';
import { CheckBox } from '@/components/ui/icons/CheckBox';
import { CheckBoxFilled } from '@/components/ui/icons/CheckBoxFilled';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';

type SymptomRowProps = {
  symptom: SuggestedSymptom;
  /** Undefined where there is nothing to tick. */
  isTicked?: boolean;
  onPress: () => void;
};

export function SymptomRow({ symptom: { name, description }, isTicked, onPress }: SymptomRowProps) {
  const Box = isTicked ? CheckBoxFilled : CheckBox;
  // False and undefined differ here: false gives an empty box and the role of a checkbox,
  // undefined gives no box and the role of a button. A default of false would turn search results
  // into checkboxes.
  const hasBox = isTicked !== undefined;
  return (
    <Touchable
      role={hasBox ? 'checkbox' : 'button'}
      aria-checked={isTicked}
      accessibilityLabel={[name, description].filter(Boolean).join(', ')}
      onPress={onPress}
      style={styles.row}
    >
      {hasBox && <Box resizeMode="contain" style={styles.box} />}
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        {!!description && <Text style={styles.description}>{description}</Text>}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  box: { width: 20, height: 20 },
  texts: { flex: 1 },
  name: { ...fonts.IBMPlexSansMedium(15), color: colors.SHERPA_BLUE },
  description: { ...fonts.IBMPlexSansRegular(12), marginTop: 2, color: colors.TEXT_LIGHT_BLUE },
});

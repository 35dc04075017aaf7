/*
 * Draws a row of radio chips for each attribute of a product family, and reports which variant's
 * sku was tapped. The family is flattened into variants, `useVariantStock` puts the delivery
 * answer over the catalogue's stock, and `choicesOf` turns the result into labels and states. The
 * component keeps no choice of its own: the selected chip follows from `currentSku`, so a tap
 * shows only once the parent passes the new sku back.
 */
import { StyleSheet, View } from 'react-native';
import type { VariantFamily } from '@/common/pharmacyTypes';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { choicesOf, variantsOf } from './model';
import { useVariantStock } from './useVariantStock';

type MultiVariantProps = {
  family: VariantFamily;
  currentSku: string;
  /**
   * Not called for the selected chip, nor for a value without a product. An out-of-stock chip does
   * call it, so that variant can still be opened.
   */
  onSelectVariant: (sku: string) => void;
};

/** The sizes, flavours and the like in which the product comes. */
export function MultiVariant({ family, currentSku, onSelectVariant }: MultiVariantProps) {
  // The hook has to run before the early return below, so that the order of hooks stays the same
  // when a family has no variants.
  const variants = useVariantStock(variantsOf(family), currentSku);
  if (!variants.length) return null;
  return (
    <View style={styles.area}>
      {choicesOf(family, variants, currentSku).map(({ name, selected, choices }) => (
        <View key={name} style={styles.attribute}>
          <Text style={styles.text}>
            Selected {name}: <Text style={styles.bold}>{selected}</Text>
          </Text>
          <View role="radiogroup" aria-label={name} style={styles.choices}>
            {choices.map(({ code, label, state, sku }) => (
              <Touchable
                key={code}
                {...generateTestID(`button-variant-${name}-${code}`)}
                accessibilityLabel={state === 'outOfStock' ? `${label}, out of stock` : label}
                role="radio"
                aria-checked={state === 'selected'}
                onPress={() => sku && state !== 'selected' && onSelectVariant(sku)}
                style={[styles.chip, styles[state]]}
              >
                <Text style={[styles.text, state !== 'plain' && textStyles[state]]}>{label}</Text>
              </Touchable>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * `plain`, `selected` and `outOfStock` are looked up by a choice's `state`, so their names must
 * match it. They come after `chip` in the style array, which lets `outOfStock` replace its border
 * colour.
 */
const styles = StyleSheet.create({
  area: { gap: 12, marginVertical: 8 },
  attribute: { gap: 8 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  bold: fonts.IBMPlexSansBold(13),
  chip: {
    minWidth: 44,
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.SHERPA_BLUE,
  },
  plain: { backgroundColor: colors.HEX_WHITE },
  selected: { backgroundColor: colors.SHERPA_BLUE },
  outOfStock: { backgroundColor: colors.CARD_BG, borderColor: colors.GRAYED },
});
/**
 * Also looked up by `state`. There is no entry for `plain`, which is why the chip's text checks
 * for it first.
 */
const textStyles = StyleSheet.create({
  selected: { color: colors.HEX_WHITE },
  outOfStock: { textDecorationLine: 'line-through', color: colors.BLUE_BAYOUX },
});

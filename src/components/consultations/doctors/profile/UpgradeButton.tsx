/*
 * A button that offers the membership together with its starting price. What a press does is left
 * to the caller.
 */
import { StyleSheet } from 'react-native';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { rupeesIfKnown } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';

type UpgradeButtonProps = { price?: number | null; onPress: () => void };

export function UpgradeButton({ price, onPress }: UpgradeButtonProps) {
  // Built once for both the visible text and the spoken label, so the two can't differ. The price
  // may be null or undefined, and '-' is handed over as the text for that case. The label also has
  // to spell out "Orvana", since on screen that word is a logo.
  const start = `Starting at ${rupeesIfKnown(price, '-')}`;
  return (
    <Touchable
      {...generateTestID('button-upgradeTo')}
      accessibilityLabel={`Upgrade to Orvana. ${start}`}
      onPress={onPress}
      style={styles.button}
    >
      <Text style={styles.title}>UPGRADE TO</Text>
      <OrvanaLogo style={styles.logo} />
      <Text style={styles.price}>{start}</Text>
    </Touchable>
  );
}

/**
 * Contents may wrap on a narrow button; the minimum height then lets it grow, and `alignContent`
 * keeps the wrapped lines together in the middle.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    alignContent: 'center',
    columnGap: 8,
    minHeight: 44,
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.APP_YELLOW,
  },
  title: { ...fonts.IBMPlexSansBold(13), color: colors.SHERPA_BLUE },
  logo: { width: 44, height: 26 },
  price: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
});

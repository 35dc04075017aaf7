/*
 * Renders two independent lines for the product page: the place of delivery, which opens the place
 * chooser when pressed, and the time of arrival. Both take their state from the caller and keep
 * none. The wording of the arrival comes from deliveryLine, so this code just decides whether
 * there is something to show.
 */
import { StyleSheet, View } from 'react-native';
import { ExpressDeliveryLogo } from '@/components/ui/icons/ExpressDeliveryLogo';
import { LocationIcon } from '@/components/ui/icons/LocationIcon';
import { renderPDPComponentsShimmer } from '@/components/ui/shimmer/pharmacy';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { useCurrentPatient } from '@/providers/patients';
import type { useDeliveryPlace } from '../../places/useDeliveryPlace';
import { deliveryLine, type DeliveryState } from './delivery';

/**
 * Taken from the hook's return type, so a change to these fields there shows up here as a type
 * error.
 */
type DeliveryPlace = Pick<ReturnType<typeof useDeliveryPlace>, 'place' | 'isLoading' | 'openChooser'>;

/** Where the product is brought, and the way to change it. */
export function PlaceLine({ place, isLoading, openChooser }: DeliveryPlace) {
  const patient = useCurrentPatient();
  // The city is preferred and the state stands in for it. Neither is shown without a pincode,
  // since the whole bold part hangs on it.
  const { city, state, pincode } = place;
  // The placeholder replaces the touchable too, so the chooser cannot be opened from here while
  // the place loads.
  if (isLoading) return renderPDPComponentsShimmer(styles.placeholder);
  return (
    <Touchable {...generateTestID('button-changePlace')} onPress={openChooser} style={styles.line}>
      <LocationIcon style={styles.icon} />
      <Text style={styles.text}>
        {` Deliver${ifKnown` to ${patient?.firstName}`} - `}
        <Text style={styles.bold}>{pincode && `${ifKnown`${city || state} `}${pincode}`}</Text>
        <Text style={styles.link}> (Change)</Text>
      </Text>
    </Touchable>
  );
}

/** When the product arrives. */
export function ArrivalLine({ delivery }: { delivery: DeliveryState }) {
  const { isExpress, text } = deliveryLine(delivery);
  // deliveryLine gives an empty text while a check runs; returning null then avoids an empty row
  // that would still take up a gap in the parent.
  if (!text) return null;
  return (
    <View style={styles.line}>
      {isExpress && <ExpressDeliveryLogo resizeMode="contain" style={styles.express} />}
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * The bold style sets no colour because nested text inherits it from the surrounding text; the
 * link overrides it.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  placeholder: { width: '80%', height: 18 },
  icon: { width: 16, height: 18, resizeMode: 'contain' },
  express: { width: 24, height: 20 },
  text: { ...fonts.IBMPlexSansRegular(13), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  bold: fonts.IBMPlexSansSemiBold(13),
  link: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SKY_BLUE },
});

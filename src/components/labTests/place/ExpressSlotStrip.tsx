/*
 * Asks the back end for the earliest sample collection at a location and shows its text in a band.
 * The component hands its props to earliestSlot through useLoad, which runs again when the
 * location key changes. Unusable locations and negative answers both come back as an empty text,
 * which renders nothing.
 */
import { StyleSheet, View } from 'react-native';
import { ExpressSlotClock } from '@/components/ui/icons/ExpressSlotClock';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { getDiagnosticExpressSlots } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import type { DiagnosticServiceability } from '@/providers/appCommonValues';

/**
 * Coordinates may arrive as text or null, so they go through Number before use.
 */
type Coordinate = number | string | null;
type ExpressSlotStripProps = {
  serviceabilityObject: DiagnosticServiceability;
  selectedAddress: { latitude?: Coordinate; longitude?: Coordinate; pincode?: string | null };
};

async function earliestSlot(
  client: VeloraClient,
  { serviceabilityObject, selectedAddress }: ExpressSlotStripProps,
) {
  const { cityId, stateId, city } = serviceabilityObject;
  const { latitude, longitude, pincode } = selectedAddress;
  // Both signs are required: a state of 0 with a city name still leads to a request.
  const hasNoCity = Number(stateId) === 0 && city === '';
  // Null becomes 0 and undefined or unreadable text becomes NaN, so each counts as missing. A
  // coordinate of exactly 0 does too.
  if (hasNoCity || !Number(latitude) || !Number(longitude)) return '';
  const serviceability = { cityID: Number(cityId) || 0, stateID: Number(stateId) || 0 };
  const { data } = await getDiagnosticExpressSlots(
    client,
    Number(latitude),
    Number(longitude),
    pincode ?? '',
    serviceability,
  );
  const { status, slotInfo } = data.getUpcomingSlotInfo ?? {};
  // The text counts only together with a true status; a slotInfo sent with status false is
  // dropped.
  return (status && slotInfo) || '';
}

/** How soon samples can be collected at a location. Takes no room where there is nothing to tell. */
export function ExpressSlotStrip({ serviceabilityObject, selectedAddress }: ExpressSlotStripProps) {
  const client = useClient();
  const { latitude, longitude, pincode } = selectedAddress;
  // The key joins city id, coordinates and pincode, so a change in one of them asks for the slot
  // of the new place.
  const { answer: slotText } = useLoad(
    'getExpressSlots_Tests',
    () => earliestSlot(client, { serviceabilityObject, selectedAddress }),
    { key: JSON.stringify([serviceabilityObject.cityId, latitude, longitude, pincode]) },
  );

  // Covers the time before an answer as well as an empty one.
  if (!slotText) return null;
  return (
    <View style={styles.band}>
      <ExpressSlotClock style={styles.clock} />
      <Text style={styles.text}>{slotText}</Text>
    </View>
  );
}

/**
 * The text may shrink, so a long message wraps beside the fixed-size clock instead of running off
 * the band.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colors.APP_GREEN,
  },
  clock: { width: 35, height: 35 },
  text: { ...fonts.IBMPlexSansSemiBold(14), flexShrink: 1, lineHeight: 19, color: colors.WHITE },
});

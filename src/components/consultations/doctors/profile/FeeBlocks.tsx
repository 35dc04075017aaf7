/*
 * Shows a bordered row with up to two blocks, one for video and one for a hospital visit, each
 * with a label, a price and a capsule for the next free time. The doctor record decides which
 * blocks appear, while the free times and member prices come from the shared profile. A block's
 * price is the member price if there is one for that way to consult, and the doctor's ordinary fee
 * otherwise.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { consultModeTab } from '@/config/strings/consultations';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { rupeesIfKnown } from '@/helpers/money';
import { AvailabilityCapsule } from '../card/AvailabilityCapsule';
import { MemberPrices } from '../card/MemberPrices';
import { ownMemberPrice } from '../price';
import { EVENT_SOURCE, shownModes } from './model';
import type { Profile, SectionProps } from './useProfile';

/** The price and the next free time of each way to consult. */
export function FeeBlocks({ doctor, profile }: SectionProps) {
  // The two flags are independent, so a doctor may have either block or both. The divider needs
  // both, as it would otherwise stand beside nothing.
  const { isOnline, isPhysical } = shownModes(doctor);
  const areTwo = isOnline && isPhysical;
  // A lone block gets half the window and is centred: 400 wide gives 200. On a window of 240 the
  // half would be 120, and the `minWidth` of 130 in the `single` style wins.
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.blocks, !areTwo && [styles.single, { width: width / 2 }]]}>
      {isOnline && (
        <View style={styles.block}>
          <Text style={styles.label}>{consultModeTab.VIDEO_CONSULT}</Text>
          <Fee doctor={doctor} profile={profile} isForVisit={false} />
          <AvailabilityCapsule
            availableTime={profile.slots.online}
            availNowText={doctor.availabilityTitle?.AVAILABLE_NOW}
            styles={styles.capsule}
          />
        </View>
      )}
      {areTwo && <View style={styles.divider} />}
      {isPhysical && (
        <View style={styles.block}>
          <Text style={styles.label}>{consultModeTab.HOSPITAL_VISIT}</Text>
          <Fee doctor={doctor} profile={profile} isForVisit />
          <AvailabilityCapsule availableTime={profile.slots.visit} styles={styles.capsule} />
        </View>
      )}
    </View>
  );
}

type FeeProps = { doctor: DoctorRecord; profile: Profile; isForVisit: boolean };

/**
 * `isForVisit` picks both the member price and the fallback fee, so the two can't come from
 * different ways to consult.
 */
function Fee({ doctor, profile: { prices }, isForVisit }: FeeProps) {
  const price = ownMemberPrice(prices, isForVisit);
  if (price) return <MemberPrices price={price} eventSource={EVENT_SOURCE} />;
  // Reached only when `ownMemberPrice` gave nothing truthy. The fee may be absent from the record,
  // hence a formatter that accepts an unknown amount.
  const fee = isForVisit ? doctor.physicalConsultationFees : doctor.onlineConsultationFees;
  return <Text style={styles.fee}>{rupeesIfKnown(fee)}</Text>;
}

/**
 * The auto top margin on `capsule` pushes it to the bottom of its block, so both capsules line up
 * even when one price takes more lines than the other.
 */
const styles = StyleSheet.create({
  blocks: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.LIGHT_BORDER_COLOR,
  },
  single: { alignSelf: 'center', minWidth: 130 },
  block: { flex: 1, minWidth: 110, alignItems: 'center', gap: 4, paddingTop: 10, paddingHorizontal: 4 },
  divider: { width: 1, marginVertical: 10, backgroundColor: colors.LIGHT_BORDER_COLOR },
  label: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
  fee: { ...fonts.IBMPlexSansSemiBold(16), color: colors.SHERPA_BLUE },
  capsule: { marginTop: 'auto', paddingHorizontal: 6 },
});

/*
 * Offers the addresses of the other family members, so that one of them can be taken over for a
 * patient. The lists of the patient and of the others are asked for together, and
 * `addressesToTakeOver` reduces them to places that are new to the patient. A press hands the
 * address to `onChoose` as it is, still with the other member's id, name and number; saving it for
 * the patient is left to the caller.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SectionName } from '@/components/ui/SectionName';
import { readable } from '@/components/ui/readable';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useClient } from '@/graphql/client/context';
import { formatSelectedAddress } from '@/helpers/address';
import { generateTestID } from '@/helpers/testId';
import { useLoad } from '@/helpers/useLoad';
import { useAllCurrentPatients, usePatientOf } from '@/providers/patients';
import { askForAddresses, type SavedAddress } from '../savedAddresses';
import { addressesToTakeOver } from './model';

type FamilyAddressesProps = {
  /** For whom an address is wanted, where that is another than the selected patient. */
  ownerId?: string;
  onChoose: (address: SavedAddress) => void;
  style?: StyleProp<ViewStyle>;
};

/** Most families live together: who adds an address for one of them may take over another's. */
export function FamilyAddresses({ ownerId, onChoose, style }: FamilyAddressesProps) {
  const client = useClient();
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const patientId = usePatientOf(ownerId)?.id ?? '';
  // The key is the patient's id, and empty where the family has just one member or no patient is
  // found.
  const { answer: addresses } = useLoad(
    'FamilyAddresses_getAddressList',
    async () => {
      const others = family.filter(({ id }) => id !== patientId);
      // The patient's id goes first because `Promise.all` answers in the order of the requests,
      // whichever ends first. For patient b in a family of a, b, c the ids are b, a, c, so `own`
      // is b's list. One request that fails makes the whole load fail.
      const [own = [], ...theirs] = await Promise.all(
        [patientId, ...others.map(({ id }) => id)].map((id) => askForAddresses(client, id)),
      );
      // The patient's own list serves only to leave places out. Where two others share a place,
      // the one earlier in the family list is kept.
      return addressesToTakeOver(own, theirs.flat());
    },
    { key: family.length > 1 ? patientId : '' },
  );
  // Covers both the time before an answer and an empty result, so the heading never stands above
  // an empty row.
  if (!addresses?.length) return null;

  return (
    <View style={[styles.area, style]}>
      <SectionName leftText="Use an address of your family" />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {addresses.map((address) => (
          <Touchable
            key={address.id}
            {...generateTestID(`button-familyAddress-${address.id}`)}
            onPress={() => onChoose(address)}
            style={styles.card}
          >
            {!!address.name && <Text style={styles.name}>{address.name}</Text>}
            <Text numberOfLines={1} style={styles.text}>
              {formatSelectedAddress(address)}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 6, paddingVertical: 8, backgroundColor: colors.WHITE },
  cards: { gap: 12, paddingHorizontal: 16 },
  card: {
    width: 220,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.APP_THUMBNAIL_BORDER,
    backgroundColor: colors.WHITE,
  },
  name: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: readable.blue },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE },
});

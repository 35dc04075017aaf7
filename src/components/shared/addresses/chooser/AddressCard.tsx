/*
 * Draws one saved address as a card that can be pressed, with a separate edit button in its corner
 * where editing is offered. `cardTexts` prepares the words, and `source` decides the form: for
 * "Diagnostics" an icon, the type and the address, otherwise the name, number, address and kind.
 * Both buttons hand the whole address back to the caller. The card keeps no state, so the mark of
 * the chosen one changes only with the props.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { EditIconNewOrange } from '@/components/ui/icons/EditIconNewOrange';
import { HomeLocationIcon } from '@/components/ui/icons/HomeLocationIcon';
import { MapLocationIcon } from '@/components/ui/icons/MapLocationIcon';
import { WorkLocationIcon } from '@/components/ui/icons/WorkLocationIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { useCurrentPatient } from '@/providers/patients';
import type { SavedAddress } from '../savedAddresses';
import { cardTexts } from './model';

type AddressCardProps = {
  item: SavedAddress;
  /** Who asks: "pharmacy", "Diagnostics" or another. */
  source: string;
  selectedCartAddress?: string | null;
  onPressSelectAddress: (address: SavedAddress) => void;
  /**
   * Without it there is no edit button; for "Diagnostics" there is none in either case.
   */
  onPressEditAddress?: (address: SavedAddress) => void;
  /**
   * Applied last, so it wins over the card's own width and over the border of the chosen one.
   */
  style?: StyleProp<ViewStyle>;
};

/**
 * The keys have to match `addressType` exactly, capitals included. A type that is not listed, such
 * as OTHER, or a missing one gets the map icon.
 */
const icons: Record<string, typeof HomeLocationIcon | undefined> = {
  HOME: HomeLocationIcon,
  OFFICE: WorkLocationIcon,
};

/** A saved address to choose. */
export function AddressCard(props: AddressCardProps) {
  const { item, source, selectedCartAddress, onPressSelectAddress, onPressEditAddress } = props;
  // The current patient's first name fills in where the address has no name. A name of 26
  // characters is cut to its first 20 and "...". The hook runs on each render and must not move
  // into one of the branches below.
  const texts = cardTexts(item, useCurrentPatient()?.firstName);
  const isForLabTests = source === 'Diagnostics';
  // For "Diagnostics" and "pharmacy" the cart's id alone counts: with 4 in the cart, card 4 is
  // marked even if 7 is the default, and with no id no card is marked. For other sources the
  // default address is marked and the cart's id is ignored.
  const isSelected =
    isForLabTests || source === 'pharmacy' ? item.id === selectedCartAddress : Boolean(item.defaultAddress);
  const Icon = icons[item.addressType ?? ''] ?? MapLocationIcon;

  return (
    <View style={[styles.card, isSelected && styles.selected, props.style]}>
      <Touchable
        {...generateTestID(`button-address-${item.id}`)}
        isChosen={isSelected}
        onPress={() => onPressSelectAddress(item)}
        style={styles.content}
      >
        {isForLabTests ? (
          <>
            <View style={styles.row}>
              <Icon style={styles.icon} />
              <Text style={styles.name}>{nameFormater(item.addressType || 'Other', 'title')}</Text>
            </View>
            <Text numberOfLines={2} style={styles.text}>
              {texts.text}
            </Text>
          </>
        ) : (
          <>
            <Text numberOfLines={2} style={styles.name}>
              {texts.name}
            </Text>
            <Text style={styles.text}>{texts.mobileNumber}</Text>
            <Text style={styles.text}>{texts.text}</Text>
            <Text style={styles.kind}>{texts.kind}</Text>
          </>
        )}
      </Touchable>
      {!isForLabTests && onPressEditAddress && (
        <Touchable
          {...generateTestID(`button-editAddress-${item.id}`)}
          accessibilityLabel={`Edit the address of ${texts.name}`}
          onPress={() => onPressEditAddress(item)}
          style={styles.edit}
        >
          <EditIconNewOrange style={styles.icon} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The edit button lies over the content, so the name leaves 24 points free at its right. `kind`
 * takes the spare height above itself and thus sits at the bottom, also in a card stretched by a
 * taller neighbour.
 */
const styles = StyleSheet.create({
  card: {
    width: 190,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.APP_THUMBNAIL_BORDER,
    backgroundColor: colors.WHITE,
  },
  selected: { borderColor: colors.APP_YELLOW },
  content: { flexGrow: 1, gap: 4, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 18, height: 18, resizeMode: 'contain' },
  edit: { position: 'absolute', top: 10, right: 10 },
  name: { ...fonts.IBMPlexSansSemiBold(13), marginRight: 24, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  kind: { ...fonts.IBMPlexSansMedium(11), marginTop: 'auto', color: colors.TEXT_LIGHT_BLUE },
});

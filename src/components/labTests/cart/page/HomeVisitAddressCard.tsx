/*
 * Shows the address of the home visit, with a link to change, choose or add one, and up to two
 * notices above it. The props decide the wording of the link and what a press does, and
 * `useAddressPicker` supplies the two actions. Nothing is stored here: a new address comes back as
 * new props.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { InfoDarkBlue } from '@/components/ui/icons/InfoDarkBlue';
import { InfoMessage } from '@/components/ui/InfoMessage';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { diagnostics } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { useAddressPicker, type AddressPickerProps } from '../../place/useAddressPicker';

/**
 * Takes in the props of the picker because the whole object is passed on to `useAddressPicker`.
 */
type HomeVisitAddressCardProps = AddressPickerProps & {
  addressText: string;
  /** The user has no saved address. */
  noAddressFound: boolean;
  /** An earlier order is booked again, and its address cannot be used. */
  isReorderNoAddress?: boolean;
  /** The visit of a placed order stays where it is. */
  isModifyFlow?: boolean;
  /** No address is chosen yet. */
  changeCTA?: boolean;
  /**
   * Independent of `showPriceMismatch`: both notices can be shown at once, this one on top.
   */
  showNonServiceableText: boolean;
  showPriceMismatch?: boolean;
  /**
   * Applied after the card's own style, so it wins where both set a value. It does not reach the
   * notices.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Worked out once when the module loads, as the text does not depend on props.
 */
const heading = nameFormater(diagnostics.homeVisitText, 'title');
const { nonServiceableText, pricesChangedMessage } = diagnosticsCartPage;

/** Where the collector comes for the samples, and the way to another address. */
export function HomeVisitAddressCard(props: HomeVisitAddressCardProps) {
  const { addressText, noAddressFound, isReorderNoAddress } = props;
  // Called also when `isModifyFlow` hides the link, because a hook may not depend on a condition.
  const { add, openList } = useAddressPicker(props);
  // Either case shows the text about the missing address. They differ on a press: without saved
  // addresses the user goes straight to adding one, while a repeated order opens the list.
  const isMissing = noAddressFound || isReorderNoAddress;
  const known = props.changeCTA ? common.selectAddress : 'CHANGE';
  // A missing address outranks `changeCTA`. With `isReorderNoAddress` and `changeCTA` both true,
  // the link offers to add an address; with only `changeCTA` it asks to select one; with neither
  // it reads CHANGE, which is spoken as "CHANGE address" to say what is changed.
  const link = isMissing ? diagnostics.addAddressText : known;
  return (
    <View>
      {props.showNonServiceableText && (
        <InfoMessage
          isCard={false}
          content={nonServiceableText}
          iconStyle={styles.warning}
          textStyle={[styles.notice, styles.warningText]}
          containerStyle={styles.warningRow}
        />
      )}
      {props.showPriceMismatch && (
        <InfoMessage
          isCard={false}
          content={pricesChangedMessage}
          icon={<InfoDarkBlue style={styles.icon} />}
          textStyle={styles.notice}
          containerStyle={styles.priceRow}
        />
      )}
      <View style={[styles.card, props.containerStyle]}>
        <View style={styles.row}>
          <Text role="heading" aria-level={2} style={styles.heading}>
            {heading}
          </Text>
          {!props.isModifyFlow && (
            <Touchable
              {...generateTestID('button-changeAddress')}
              accessibilityLabel={link === 'CHANGE' ? 'CHANGE address' : link}
              onPress={noAddressFound ? add : openList}
              style={styles.linkArea}
            >
              <Text style={styles.link}>{link}</Text>
            </Touchable>
          )}
        </View>
        {!!addressText && (
          <Text {...generateTestID('addressText')} numberOfLines={2} style={styles.text}>
            {addressText}
          </Text>
        )}
        {isMissing && <Text style={styles.text}>{common.noAddress}</Text>}
      </View>
    </View>
  );
}

/**
 * `minHeight` keeps the card from collapsing when there is no address text. `flexShrink` on
 * `linkArea` lets a long link wrap instead of pushing the heading out of the row.
 */
const styles = StyleSheet.create({
  icon: { width: 18, height: 18 },
  notice: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, opacity: 1 },
  warning: { tintColor: colors.FAILURE_STATUS_TEXT },
  warningText: { color: colors.FAILURE_STATUS_TEXT },
  warningRow: { paddingHorizontal: 20, backgroundColor: colors.FAILURE_STATUS_BGK },
  priceRow: { paddingHorizontal: 20, backgroundColor: colors.LIGHT_BLUE_BG },
  card: {
    ...viewStyles.cardViewStyle,
    gap: 6,
    minHeight: 84,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 0,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  heading: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  linkArea: { flexShrink: 1 },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, textAlign: 'right', color: colors.APP_YELLOW },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.SHERPA_BLUE },
});

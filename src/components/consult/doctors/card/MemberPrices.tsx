/*
 * Shows a doctor's full price with the member price or the cashback below it, and gives
 * non-members a way to the membership page. The price for the chosen kind of consultation comes
 * from `memberPrice`, and the store tells whether the user is a member. These two facts and the
 * presence of a cashback decide which of the rows appear and whether the full price is struck
 * through.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppRoutes } from '@/app/routes';
import { InfoBlue } from '@/components/ui/icons/InfoBlue';
import { OrvanaLogo } from '@/components/ui/icons/OrvanaLogo';
import { Tick } from '@/components/ui/icons/Tick';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { AppConfig } from '@/config/AppConfig';
import { generateTestID } from '@/helpers/testId';
import { isOrvanaSubscribed } from '@/store/orvanaMembership/slice';
import { memberPrice, rupees, type OrvanaPricing } from '../price';

type MemberPricesProps = { prices: OrvanaPricing; isForVisit: boolean; eventSource?: string };

/** What everybody pays above what members pay or get back; nothing for a doctor without such a price. */
export function MemberPrices({ prices, isForVisit, eventSource }: MemberPricesProps) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isMember = useSelector(isOrvanaSubscribed);
  const price = memberPrice(prices, isForVisit);
  // Both conditions must hold: the doctor takes part in the membership, and there is a positive
  // full price. A price of null, 0 or below renders nothing, so no row ever shows an empty amount
  // as the full price.
  if (!prices.isOrvanaDoctor || !price.fullPrice || price.fullPrice <= 0) return null;

  // Compared with undefined rather than tested for truth, so a cashback of 0 still counts as the
  // cashback case.
  const hasCashback = price.cashback !== undefined;
  const openMembership = () =>
    navigation.navigate(AppRoutes.CommonWebView, {
      url: AppConfig.Configuration.ORVANA_CONSULT_URL,
      orvanaEventSource: eventSource,
    });

  // A full price of 600 with a member price of 450 and no cashback is struck through for a member,
  // with the logo and 450 below. With a cashback of 60 the member sees 600 unstruck, since it is
  // still paid, then a tick and "Upto 60 HC". A non-member sees 600 unstruck in both cases, and
  // the pressable row.
  return (
    <View style={styles.column}>
      <Text style={[styles.full, isMember && !hasCashback && styles.struck]}>{rupees(price.fullPrice)}</Text>
      <View style={styles.row}>
        {isMember && (hasCashback ? <Tick style={styles.icon} /> : <OrvanaLogo style={styles.logo} />)}
        <Text style={styles.member}>
          {hasCashback ? `Upto ${price.cashback} HC` : rupees(price.memberPrice)}
        </Text>
      </View>
      {!isMember && (
        <Touchable
          {...generateTestID('button-forMembers')}
          accessibilityLabel="for Orvana members"
          onPress={openMembership}
          style={styles.row}
        >
          <Text style={styles.words}>for</Text>
          <OrvanaLogo style={styles.logo} />
          <Text style={styles.words}>members</Text>
          <InfoBlue style={styles.icon} />
        </Touchable>
      )}
      {isMember && hasCashback && (
        <View style={styles.row}>
          <Text style={styles.words}>as a</Text>
          <OrvanaLogo style={styles.logo} />
          <Text style={styles.words}>members</Text>
        </View>
      )}
    </View>
  );
}

/**
 * `struck` follows `full` in the style array, so its colour replaces the blue one.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  full: { ...fonts.IBMPlexSansSemiBold(14), color: colors.LIGHT_BLUE },
  struck: { color: colors.BORDER_BOTTOM_COLOR, textDecorationLine: 'line-through' },
  member: { ...fonts.IBMPlexSansSemiBold(14), color: colors.APP_YELLOW },
  words: { ...fonts.IBMPlexSansMedium(11), color: colors.SHERPA_BLUE },
  icon: { width: 14, height: 14 },
  logo: { width: 30, height: 18 },
});

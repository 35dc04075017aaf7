/*
 * Draws the checkout for prescriptions: a scrolling list of what was gathered, and beneath it the
 * address card, a note about the call and one button. The hook supplies all state and actions, and
 * the component only chooses what to show. The text of the address decides the button: with one it
 * places the order, without one it leads to adding an address.
 */
import { StyleSheet, View } from 'react-native';
import { ExpectCallBanner } from '@/components/shared/orders/labTests/ExpectCallBanner';
import { Button } from '@/components/ui/Button';
import { SectionName } from '@/components/ui/SectionName';
import { PrescriptionIcon } from '@/components/ui/icons/PrescriptionIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { general } from '@/config/strings/general';
import { diagnostics } from '@/config/strings/labTests';
import { HomeVisitAddressCard } from '../../cart/page/HomeVisitAddressCard';
import { TestListingHeader } from '../../listing/header/TestListingHeader';
import { prescriptionLines } from './model';
import { usePrescriptionCheckout } from './usePrescriptionCheckout';

const heading = 'Uploaded Prescription and Comment';

/** Books a visit for prescriptions that another page has gathered. */
export function PrescriptionCheckout() {
  // The spinner of this page covers loading the addresses and checking the place. While an order
  // is being sent, the booking hook turns on the application's own loading sign instead.
  const page = usePrescriptionCheckout();
  // Spread whole into the address card, so its field names must match the props of that card. The
  // button reads the address text from it too, which keeps card and button in agreement.
  const { card } = page;
  return (
    <View style={viewStyles.newContainer}>
      <TestListingHeader headerText="CHECKOUT" />
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        <SectionName leftText={heading} isInside />
        <View style={styles.row}>
          <PrescriptionIcon style={styles.icon} />
          <View style={styles.fill}>
            {page.prescriptions.map((one, at) => {
              // For a consultation these are, say, "Visit of March", "Asha Rao | 05 Mar, 2026" and
              // "Prescribed by: Dr. Sen". The patient is passed along because a file names nobody.
              // The position can serve as the key, as the list comes from the route and is not
              // reordered here.
              const lines = prescriptionLines(one, page.patient);
              return (
                <View key={at} style={styles.entry}>
                  {at > 0 && <Separator />}
                  <Text style={styles.name}>{lines.name}</Text>
                  <Text style={styles.text}>{lines.about}</Text>
                  <Text style={styles.text}>{lines.source}</Text>
                </View>
              );
            })}
          </View>
          <TextButton
            title="CHANGE"
            testID="changePrescriptions"
            accessibilityLabel="CHANGE prescriptions"
            onPress={page.change}
          />
        </View>
        <Separator />
      </ScrollView>
      <HomeVisitAddressCard {...card} containerStyle={styles.card} />
      <ExpectCallBanner callbackText={AppConfig.Configuration.DIAGNOSTICS_EXECUTIVE_CALL_TEXT} />
      <StickyBottomComponent position={false}>
        {card.addressText ? (
          <Button title={general.placeOrder} disabled={!page.canPlace} onPress={page.placeOrder} />
        ) : (
          <Button title={diagnostics.addAddressText} onPress={page.add} />
        )}
      </StickyBottomComponent>
      <Spinner visible={page.isLoading} />
    </View>
  );
}

/**
 * The fill style serves twice: it gives the list the height left over by the parts below it, and
 * it gives the text the width left over by the icon, which pushes CHANGE to the right edge.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 14, padding: 20 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  icon: { width: 24, height: 24 },
  entry: { gap: 4, paddingBottom: 8 },
  name: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  card: { minHeight: 64 },
});

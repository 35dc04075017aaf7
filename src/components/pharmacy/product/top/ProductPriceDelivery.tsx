/*
 * Lays out price, unit price, cashback, variants, place, arrival and stock for a product. Without
 * a price it shows placeholders around the place line, which stays usable. While a newly chosen
 * variant loads, the old details are still at hand, so everything that depends on the price or
 * stock is held back, and the variant picker already marks the new choice. Stock gives the final
 * verdict from the details and the delivery check together.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { renderPDPComponentsShimmer } from '@/components/ui/shimmer/pharmacy';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import type { useDeliveryPlace } from '../../places/useDeliveryPlace';
import { getPricePerUnitText, isBanned, isSoldOnline, pricesOf } from '../model';
import { MultiVariant } from '../variants/MultiVariant';
import { CashbackRow } from './CashbackRow';
import type { DeliveryState } from './delivery';
import { ArrivalLine, PlaceLine } from './DeliveryLines';
import { PriceRow } from './PriceRow';

type ProductPriceDeliveryProps = {
  details?: ProductDetails;
  delivery: DeliveryState;
  place: ReturnType<typeof useDeliveryPlace>;
  /** The SKU of the variant that the user has chosen last. */
  chosenSku: string;
  onSelectVariant: (sku: string) => void;
};

/**
 * Compares in upper case, so "fmcg" matches too; a missing type becomes an empty text and does
 * not.
 */
const isEveryday = (type?: string | null) => ['FMCG', 'PL'].includes(type?.toUpperCase() ?? '');

/** What the product costs, in which sizes it comes, and when it would arrive. */
export function ProductPriceDelivery(props: ProductPriceDeliveryProps) {
  const { details, chosenSku, onSelectVariant } = props;
  const { place, isLoading, openChooser } = props.place;
  // Built ahead of the price check because both layouts use it. For a product not sold online, a
  // missing pincode also counts as loading.
  const placeLine = (
    <PlaceLine
      place={place}
      isLoading={isLoading || (!isSoldOnline(details) && !place.pincode)}
      openChooser={openChooser}
    />
  );
  // A price of 0 is handled like missing details.
  if (!details?.price)
    return (
      <View style={styles.area}>
        {renderPDPComponentsShimmer(styles.placeholder)}
        {renderPDPComponentsShimmer(styles.placeholder)}
        {placeLine}
        {renderPDPComponentsShimmer(styles.placeholder)}
      </View>
    );

  // Until the chosen variant is loaded its price and stock are not known.
  const isChanging = chosenSku !== details.sku;
  // Marking the check as running while the variant changes makes ArrivalLine vanish and Stock show
  // its spinner, instead of repeating the old variant's answer.
  const delivery = { ...props.delivery, isChecking: props.delivery.isChecking || isChanging };
  // The asked price feeds both the unit price and the cashback, so these two agree.
  const { price, specialPrice, asked } = pricesOf(details);
  const { type_id: type, unit_of_measurement: unit, pack_size: packSize } = details;
  const family = details.multi_variants_products;
  // Needs an everyday type and a pack size other than 0; the empty text otherwise hides the line.
  const unitPrice = isEveryday(type) && packSize ? getPricePerUnitText(unit, packSize, asked) : '';

  // The price waits for the first check or a variant change, but not for later checks, such as
  // after a new place. The picker gets chosenSku rather than the loaded SKU, so a choice shows at
  // once.
  return (
    <View style={styles.area}>
      {delivery.isFirstCheck || isChanging ? (
        renderPDPComponentsShimmer(styles.placeholder)
      ) : (
        <PriceRow price={price} specialPrice={specialPrice} type={type} />
      )}
      {!!unitPrice && !isChanging && <Text style={styles.unitPrice}>{unitPrice}</Text>}
      {!isChanging && <CashbackRow details={details} asked={asked} />}
      {!!family?.attributes?.length && (
        <MultiVariant family={family} currentSku={chosenSku} onSelectVariant={onSelectVariant} />
      )}
      {placeLine}
      {isSoldOnline(details) && !isBanned(details) && <ArrivalLine delivery={delivery} />}
      <Stock details={details} delivery={delivery} />
    </View>
  );
}

function Stock({ details, delivery }: { details: ProductDetails; delivery: DeliveryState }) {
  // The order matters: a running check hides each verdict, and a ban wins over not being sold
  // online.
  if (delivery.isChecking)
    return (
      <ActivityIndicator
        accessibilityLabel="Checking the stock"
        color={colors.APP_GREEN}
        style={styles.spinner}
      />
    );
  if (isBanned(details)) return <Text style={[styles.stock, styles.bad]}>Banned for Sale</Text>;
  if (!isSoldOnline(details))
    return <Text style={[styles.stock, styles.bad]}>NOT AVAILABLE FOR ONLINE SALE</Text>;
  // Undefined means that the stock is not known, which must not read as out of stock.
  if (delivery.isInStock === undefined) return null;
  return delivery.isInStock ? (
    <Text style={[styles.stock, styles.good]}>In Stock</Text>
  ) : (
    <Text style={[styles.stock, styles.bad]}>Out Of Stock</Text>
  );
}

const styles = StyleSheet.create({
  area: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  placeholder: { width: '70%', height: 22 },
  unitPrice: { ...fonts.IBMPlexSansRegular(12), color: colors.TEXT_LIGHT_BLUE },
  spinner: { alignSelf: 'flex-start' },
  stock: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20 },
  good: { color: colors.APP_GREEN },
  bad: { color: colors.INPUT_FAILURE_TEXT },
});

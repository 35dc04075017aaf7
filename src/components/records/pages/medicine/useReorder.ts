/*
 * Puts a medicine into the pharmacy cart again after looking up the product as it is now. A tap is
 * logged and checked for a SKU, then run wraps the lookup, the stock check, the analytics event
 * and the cart order, in that sequence. The prescription is built from the route parameters and
 * the loaded addresses, and goes along only if the product requires one.
 */
import { getMedicineDetailsApi } from '@/api/pharmacy';
import { dateFormatterDDMM } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { nameOfOrder, type EPrescription } from '@/helpers/pharmacy/ePrescriptions';
import { formatToCartItem } from '@/helpers/pharmacy/items';
import { useSaving } from '@/helpers/useSaving';
import { showAlert } from '@/platform/alerts';
import { CommonLogEvent } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { useMedicineCart } from '../../consults/useMedicineCart';
import { medicineReordered } from './events';
import { medicineOf, quantityOf, type MedicineConsultParams } from './model';

const tell = (message: string) => showAlert('Alert', message);

/** Orders the medicine once more, with its prescription where it needs one. */
export function useReorder(params: MedicineConsultParams, addresses: readonly string[]) {
  const patient = useCurrentPatient();
  const cart = useMedicineCart('MedicineConsultDetails_addToCart_PHR');
  const { isBusy, run } = useSaving(() => tell('No medicines found.'));
  const medicine = medicineOf(params);

  function prescription(): EPrescription {
    // The whole comma-separated list serves as one id, so several files make up a single
    // prescription.
    const { lumyxPrescriptionFileId = '', medicineDate } = params;
    return {
      id: lumyxPrescriptionFileId,
      lumyxPrescriptionFileId,
      uploadedUrl: addresses[0] ?? '',
      doctorName: nameOfOrder(medicine.id ?? ''),
      forPatient: patient?.firstName ?? '',
      medicines: medicine.medicineName ?? '',
      date: medicineDate ? dateFormatterDDMM(storedDayRead(medicineDate), 'DD MMMM YYYY') : '',
    };
  }

  async function reorder(sku: string) {
    const { data } = await getMedicineDetailsApi(sku);
    const product = data.productdp?.[0];
    const item = product && formatToCartItem(product);
    // This also covers a lookup that found no product, since item is then undefined.
    if (!item?.isInStock) return tell('This item is out of stock.');
    // Sent once the item is known to be in stock, but before the cart has answered.
    medicineReordered(patient);
    // The id comes from the product just looked up, the quantity from the record: '2' gives 2,
    // while a missing, zero or unreadable quantity gives 1.
    return cart.order(item.prescriptionRequired ? [prescription()] : [], [
      { medicineSKU: item.id, quantity: quantityOf(medicine) },
    ]);
  }

  return {
    isBusy: isBusy || cart.isBusy,
    reorder() {
      void CommonLogEvent('MEDICINE_CONSULT_DETAILS', 'Add to cart');
      const { medicineSKU } = medicine;
      // Without a SKU the answer comes at once, and neither the lookup nor the busy state begins.
      if (!medicineSKU) return tell('Item not available.');
      return run('MedicineConsultDetails_addToCart_PHR', () => reorder(medicineSKU));
    },
  };
}

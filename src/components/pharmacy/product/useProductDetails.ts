import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { getMedicineDetailsApiV3 } from '@/api/pharmacy';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { inTime } from '@/common/inTime';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useNewestWins } from '@/helpers/newestWins';
import { savePastSearch } from '@/helpers/pharmacy/medicineSearches';
import { useAgainOnNews } from '@/helpers/useAgainOnNews';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { placeOfCart } from '../places/placeOfCart';
import { trackView } from './events';
import { detailsOfListed, type ProductPageParams } from './model';

/** The ways here on which the user was looking for something. */
const searches = ['partial search', 'full search', 'category or listing'];

/**
 * The product that the page shows: at first the one that was opened, later also one of its variants. It is read
 * again when the cart goes elsewhere. `useLoad` would take it from sight while another one is read.
 */
export function useProductDetails({ sku, urlKey, data, movedFrom }: ProductPageParams) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const { pincode } = useSelector(placeOfCart);
  const { axdcCode, checkedPincode } = useSelector(pharmacyHomepageSelector);
  const loads = useNewestWins();
  const [details, setDetails] = useState(() => data && detailsOfListed(data));
  const [key, setKey] = useState(data?.sku || sku || urlKey || '');
  const [status, setStatus] = useState<'loading' | 'shown' | 'missing' | 'failed'>('loading');
  const [source, setSource] = useState(movedFrom);

  function show(found: ProductDetails, from?: string) {
    const { sku: shownSku = key } = found;
    // A variant need not name the others anew.
    setDetails((former) => ({
      ...found,
      sku: shownSku,
      multi_variants_products: found.multi_variants_products ?? former?.multi_variants_products,
    }));
    setKey(shownSku);
    trackView(shownSku, patientId);
    if (!patientId || !searches.includes(from ?? '')) return;
    savePastSearch(client, {
      typeId: shownSku,
      typeName: found.name,
      type: 'MEDICINE',
      patient: patientId,
      image: found.thumbnail,
    });
  }

  function ask(asked: string, from = source) {
    if (!asked) return;
    const answer = () => inTime(getMedicineDetailsApiV3(asked, axdcCode, pincode), 'Reading the product');
    loads.run(answer, {
      onAnswer(reply) {
        const found = reply.data.productdp?.[0];
        if (found) show(found, from);
        // Without a word about it, what is known of the product stays.
        setStatus(found || !reply.data.message ? 'shown' : 'missing');
      },
      onFailure(error) {
        setStatus('failed');
        void CommonBugFender('ProductDetailsScene_getMedicineDetailsV2Api', error);
        handleGraphQlError(error);
      },
    });
  }

  function load(asked: string, from?: string) {
    setKey(asked);
    setStatus('loading');
    ask(asked, from);
  }

  const trackListed = useEffectEvent(() => data?.sku && trackView(data.sku, patientId));
  useEffect(() => void trackListed(), []);

  const read = useEffectEvent(() => ask(key));
  const servedPincode = axdcCode && checkedPincode;
  useEffect(() => read(), [servedPincode]);
  useAgainOnNews(status === 'failed', () => load(key));

  const isLoading = status === 'loading';
  return {
    details,
    status,
    source,
    /** The variant that the user has chosen; the page may still show the former one. */
    chosenSku: isLoading ? key : (details?.sku ?? ''),
    /** The page still shows the former variant, so nothing may be ordered. */
    isChanging: isLoading && !!details && details.sku !== key,
    choose(variant: string, from: 'multivariant' | 'multivariant oos') {
      setSource(from);
      load(variant, from);
    },
  };
}

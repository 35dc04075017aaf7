import { useEffect, useEffectEvent } from 'react';
import { getDiagnosticCartItemReportGenDetails } from '@/api/content';
import { AppConfig } from '@/config/AppConfig';
import { getReportTAT } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import type { ItemId } from '@/helpers/labTests/types';
import { useLoad } from '@/helpers/useLoad';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { PlaceAddress } from '../../place/usePlaceCheck';

type Visit = {
  itemIds: readonly number[];
  cityId: number;
  /** The city for which the content service is asked. */
  contentCityId: ItemId;
  address?: PlaceAddress;
  /** When the samples are collected. */
  slotDateTimeInUTC: string | null;
  /** Both are asked again when this changes; without it, each time that the page comes to the front. */
  occasion?: string;
  /** The names under which failures of the two loads are reported. */
  issues?: { times: string; details: string };
};

const ofReview = { times: 'fetchReportTat_ReviewOrderPage', details: 'populateCartMapping_ReviewOrder' };

/** When the reports of a visit come, and how to prepare for its tests. */
export function useReportFacts({ itemIds, cityId, address, issues = ofReview, ...visit }: Visit) {
  const { slotDateTimeInUTC, occasion } = visit;
  const client = useClient();
  const { setCartItemsMapping } = useDiagnosticsCart();
  const { zipcode, latitude, longitude } = address ?? {};
  const isLive = occasion === undefined;
  const detailsCity = Number(visit.contentCityId) || AppConfig.Configuration.DIAGNOSTIC_DEFAULT_CITYID;
  const ids = [...new Set(itemIds)];
  const itemList = ids.join(',');

  const times = useLoad(
    issues.times,
    async () => {
      const pincode = Number(zipcode) || 0;
      const { data } = await getReportTAT(
        client,
        slotDateTimeInUTC,
        cityId,
        pincode,
        ids,
        latitude,
        longitude,
        'CART_PAGE',
      );
      return data.getConfigurableReportTAT ?? undefined;
    },
    {
      key: itemList && `${itemList} ${cityId} ${occasion ?? `${zipcode} ${slotDateTimeInUTC}`}`,
      isLive,
      isAwaited: true,
    },
  );

  const details = useLoad(
    issues.details,
    async () => {
      const { data } = await getDiagnosticCartItemReportGenDetails(itemList, detailsCity);
      return data.success ? data : undefined;
    },
    { key: itemList && `${itemList} ${detailsCity} ${occasion}`, isLive },
  );
  const found = details.answer?.data;
  const store = useEffectEvent(() => found && setCartItemsMapping(found));
  useEffect(() => {
    store();
  }, [found]);

  return {
    areTimesAwaited: itemList !== '' && times.state === 'loading',
    areDetailsAwaited: itemList !== '' && details.state === 'loading',
    itemReportTimes: times.answer?.itemLevelReportTATs ?? [],
    reportTimeMessage: times.answer?.reportTATMessage ?? '',
    reportGenItems: found ?? [],
    /** What the content service offers with the items. */
    relatedItems: details.answer?.widget_data?.[0]?.diagnosticWidgetData ?? [],
  };
}

import { useEffect, useEffectEvent, useState } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { useNewestWins } from '@/helpers/newestWins';
import { noticeKeyOf } from './recheck';
import type { PlaceAddress, PlaceCheck } from './usePlaceCheck';
import { useReportTimes } from './useReportTimes';

/** What a check of the place has to tell the user. Report times are compared where nothing else has changed. */
export function usePlaceNotice(check: PlaceCheck, address: PlaceAddress | undefined) {
  const areReportTimesOther = useReportTimes();
  /** The check after which the reports turned out to come at other times. */
  const [changedAfter, setChangedAfter] = useState<PlaceCheck>();

  const comparisons = useNewestWins();
  const compare = useEffectEvent(() => {
    if (check.kind !== 'served' || !check.news || !address || noticeKeyOf(check.news)) return;
    comparisons.run(() => areReportTimesOther(check.cityId, address), {
      onAnswer: (areOther) => areOther && setChangedAfter(check),
    });
  });
  useEffect(() => compare(), [check]);

  const texts = AppConfig.Configuration.DIAGNOSTICS_CARTPAGE_CONFIGURABLE_MESSAGE;
  if (check.kind === 'notServed') return texts.unserviceableMessage;
  const news = check.kind === 'served' ? check.news : undefined;
  const key = news && noticeKeyOf(news, changedAfter === check);
  return key && texts[key];
}

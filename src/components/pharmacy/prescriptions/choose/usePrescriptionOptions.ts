import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { within } from '@/common/within';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { GET_PHARMACY_PRESCRIPTION_OPTION } from '@/graphql/documents/pharmacy/cart';
import { useNewestWins } from '@/helpers/newestWins';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';

const LIMIT = 15_000;

type Maybe<Value> = Value | null | undefined;

export type Option = {
  id?: Maybe<string>;
  title?: Maybe<string>;
  /** It can be chosen. */
  visible?: Maybe<boolean>;
  /** It is listed at all, where those that cannot be chosen are. */
  enable?: Maybe<boolean>;
  message?: Maybe<string>;
  note?: Maybe<string>;
  /** In so many minutes a doctor calls. */
  completionTime?: Maybe<number>;
};

/** The ways to provide a prescription that the back end offers for this cart, or the usual ones. */
export function usePrescriptionOptions() {
  const client = useClient();
  const loads = useNewestWins();
  const { tatDetailsForPrescriptionOptions: details } = useSelector(pharmacyCartSelector);
  const usual = AppConfig.Configuration.CART_PRESCRIPTION_OPTIONS;
  const patientid = details?.patientid;
  const [options, setOptions] = useState<readonly Option[] | undefined>(patientid ? undefined : usual);

  const load = useEffectEvent(() => {
    if (!patientid) return;
    const query = client.query({
      query: GET_PHARMACY_PRESCRIPTION_OPTION,
      variables: { pharmaPrescriptionOptionInput: { ...details, patientid } },
    });
    loads.run(() => within(LIMIT, query, 'Asking for the ways to a prescription'), {
      onAnswer({ data }) {
        const offered = data.pharmaPrescriptionOption?.pharmaPrescriptionOption ?? [];
        setOptions(offered.length ? offered.filter((one) => one !== null) : usual);
      },
      onFailure: () => setOptions(usual),
    });
  });
  useEffect(() => load(), []);

  return options;
}

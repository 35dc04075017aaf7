import { useSelector } from 'react-redux';
import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { GET_PHARMACY_PRESCRIPTION_OPTION } from '@/graphql/documents/pharmacy/cart';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { useLoad } from '@/helpers/useLoad';

export type Option = {
  id?: Maybe<string>;
  title?: Maybe<string>;
  /** The option can be chosen. */
  visible?: Maybe<boolean>;
  /** The option is listed in lists that also show what cannot be chosen. */
  enable?: Maybe<boolean>;
  message?: Maybe<string>;
  note?: Maybe<string>;
  /** The minutes after which a doctor calls. */
  completionTime?: Maybe<number>;
};

/** The ways to provide a prescription that the back end offers for this cart, or the usual ones. */
export function usePrescriptionOptions() {
  const client = useClient();
  const { tatDetailsForPrescriptionOptions: details } = useSelector(pharmacyCartSelector);
  const usual: readonly Option[] = AppConfig.Configuration.CART_PRESCRIPTION_OPTIONS;
  const patientid = details?.patientid ?? '';

  const { state, answer: offered } = useLoad(
    '',
    async () => {
      const { data } = await client.query({
        query: GET_PHARMACY_PRESCRIPTION_OPTION,
        variables: { pharmaPrescriptionOptionInput: { ...details, patientid } },
      });
      return (data.pharmaPrescriptionOption?.pharmaPrescriptionOption ?? []).filter((one) => one !== null);
    },
    { key: patientid },
  );
  if (patientid && state === 'loading') return undefined;
  return offered?.length ? offered : usual;
}

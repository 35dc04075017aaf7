import dayjs from 'dayjs';
import { useEffect } from 'react';
import { nonCartTatApi } from '@/api/delivery';
import { AppConfig } from '@/config/AppConfig';
import { useLoad } from '@/helpers/useLoad';
import { pharmacyHomepageActions } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';

const set = (time: string) => void store.dispatch(pharmacyHomepageActions.setDeliveryTime(time));

/** Two days from now, for when the pharmacy cannot be asked. */
const usualTime = () =>
  dayjs().add(2, 'day').hour(20).minute(0).format(AppConfig.Configuration.TAT_API_RESPONSE_DATE_FORMAT);

/** Keeps in the store when an order without a cart would arrive at a pin code. */
export function useDeliveryEstimate(pincode: string) {
  useEffect(() => set(''), [pincode]);
  useLoad('PrescriptionOrderSummary_nonCartTat', () => nonCartTatApi(pincode), {
    key: pincode,
    onAnswer: ({ data }) => set(data.response?.tat ?? ''),
    onFailure: () => set(usualTime()),
  });
}

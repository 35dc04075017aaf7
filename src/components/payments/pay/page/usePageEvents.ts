/*
 * Tells analytics about the page in three steps: the screen name for the business line, the modes
 * with each new answer, and the loaded page once the kit has told its apps. The back end's lists
 * may hold nulls, which present removes first.
 */
import { useEffect, useEffectEvent } from 'react';
import { PaymentScreenLoaded } from '@/helpers/analytics/paymentEvents';
import { paymentPageViewClevertapEvent } from '@/helpers/payments/paymentMethods';
import { paymentPageNameForUxcam, tagScreenForUxCam } from '@/helpers/sessionRecording';
import { present } from './model';
import type { Kit } from './usePaymentKit';
import type { Payment } from './usePayment';

/** What analytics learns once the page and its parts are there. */
export function usePageEvents({ order, information, methods }: Payment, kit: Kit) {
  const { answer } = methods;
  const { businessLine } = order;

  useEffect(() => tagScreenForUxCam(paymentPageNameForUxcam(businessLine)), [businessLine]);

  useEffect(() => {
    const modes = present(answer?.all_payment_modes);
    const preferred = answer?.preferred_payment_methods;
    const groups = [...modes].map((mode) => ({ ...mode, payment_methods: present(mode.payment_methods) }));
    // Before the first answer there are no groups, and no event is sent.
    if (groups.length)
      paymentPageViewClevertapEvent(groups, {
        linked_wallets: present(preferred?.linked_wallets),
        recently_used_or_defined: present(preferred?.recently_used_or_defined).map((group) => ({
          name: group.name,
          payment_methods: present(group.payment_methods),
        })),
        saved_cards: { cards: present(preferred?.saved_cards?.cards) },
      });
  }, [answer]);

  const tellLoaded = useEffectEvent(() =>
    PaymentScreenLoaded(
      information,
      present(answer?.saved_card_list?.cards).length,
      kit.eligibleApps,
      kit.upiApps?.map(({ packageName }) => packageName),
    ),
  );
  // An empty list is truthy, so a device without UPI apps counts as loaded too. Later changes to
  // either list do not report the page again.
  const isLoaded = Boolean(kit.upiApps && kit.eligibleApps);
  useEffect(() => {
    if (isLoaded) tellLoaded();
  }, [isLoaded]);
}

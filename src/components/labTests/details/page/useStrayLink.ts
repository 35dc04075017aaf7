/*
 * Comes into play when the caller finds no test for the item and the page was opened by a deep
 * link. One load then looks for a widget by the name in the link, and its answer picks the route
 * to go to. The returned flag is true as soon as the link is known to be stray, before that
 * answer.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { diagnostics } from '@/config/strings/labTests';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { useCurrentPatient } from '@/providers/patients';
import { findWidget } from '../../listing/loads';
import type { TestDetailsParams } from '../data/params';

/** A link that names no test leads to the list of that name, or to where tests are found. */
export function useStrayLink(
  { movedFrom, itemName = '' }: TestDetailsParams,
  isUnknown: boolean,
  cityId: number,
) {
  const navigation = useNavigation<StackNavigation>();
  const client = useClient();
  const mobileNumber = useCurrentPatient()?.mobileNumber ?? '';
  const isStray = isUnknown && movedFrom === diagnostics.deeplink;
  const { state, answer: list } = useLoad(
    'TestDetails_findWidget',
    () => findWidget({ client, mobileNumber, cityId, name: itemName, movedFrom, isCategory: false }),
    { key: isStray ? itemName : '' },
  );

  // An effect event reads the latest list and params without making the effect below run again.
  // With a list, replace takes the details page off the stack, so going back does not return to
  // it.
  const leadOn = useEffectEvent(() => {
    if (list) navigation.replace(AppRoutes.TestListing, { movedFrom, widgetName: itemName });
    else navigation.navigate(AppRoutes.TESTS, { movedFrom });
  });
  // Any state but 'loading' counts, so a lookup that ends without a list still leads on, to TESTS.
  const isAnswered = isStray && state !== 'loading';
  useEffect(() => {
    if (isAnswered) leadOn();
  }, [isAnswered]);

  return isStray;
}

import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { resetOrvanaAddedValues } from '@/components/shared/plans/labTestPlans';
import { useBackPress } from '@/components/ui/useBackPress';
import { DiagnosticHomePageSource } from '@/helpers/analytics/names/sources';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useDiscardQuestion } from '../../useDiscardQuestion';
import { isFromLink } from '../../slots/page/model';
import type { Review, ReviewOrderParams } from './types';

/** Back from the review. A membership that was to be bought with the order is not bought without it. */
export function useWaysBack(
  mode: Review['mode'],
  params: ReviewOrderParams,
): Pick<Review, 'goBack' | 'editSlot' | 'beginAgain'> {
  const navigation = useNavigation<StackNavigation>();
  const cart = useDiagnosticsCart();
  const { reportGenDetails, movedFrom } = params;

  function dropPlan() {
    if (cart.isOrvanaAddedToCart) resetOrvanaAddedValues(cart);
  }
  const leave = useEffectEvent((how: string) => how === 'POP' && dropPlan());
  // A swipe back asks no question, but the plan goes all the same.
  useEffect(
    () => navigation.addListener('beforeRemove', ({ data }) => leave(data.action.type)),
    [navigation],
  );

  const askToDiscard = useDiscardQuestion(() => {
    dropPlan();
    navigation.navigate(AppRoutes.TESTS, {
      homeScreenAttributes: { Source: DiagnosticHomePageSource.CARTPAGE },
    });
  });

  function goBack() {
    if (mode === 'modify') return askToDiscard();
    dropPlan();
    if (isFromLink(params)) navigation.popTo(AppRoutes.TabBar);
    else navigation.goBack();
  }
  useBackPress(useIsFocused(), goBack);

  const openSlots = (from: string | undefined) =>
    navigation.popTo(
      AppRoutes.TestSlotSelection,
      { reportGenDetails, ...(from && { movedFrom: from }) },
      { merge: true },
    );

  return {
    goBack,
    // From a link the user comes here without having seen the slots.
    editSlot: () => openSlots(movedFrom),
    beginAgain: () => openSlots('deeplink'),
  };
}

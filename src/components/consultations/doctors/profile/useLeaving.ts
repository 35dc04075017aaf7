/*
 * Decides how the user leaves the profile: by the back button, at once after a failed load, or
 * after a short wait when the doctor is missing. Both automatic ways act only while the screen has
 * focus.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { navigateToScreenWithEmptyStack, takeToHomePage } from '@/helpers/navigation';
import { showAlert } from '@/platform/alerts';

/**
 * In milliseconds, as setTimeout takes it.
 */
const BEFORE_CONSULT_HOME = 1500;

/** Takes the user away from a profile that cannot be shown, while they look at it. */
export function useLeaving(why?: 'missing' | 'failed') {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : takeToHomePage());
  useBackPress(isFocused, goBack);

  const leaveFailed = useEffectEvent(() => {
    goBack();
    handleGraphQlError();
  });
  // Losing focus clears the reason, and the cleanup then cancels the timer, so nobody is pulled
  // away from another screen. On return the full wait starts again.
  const reason = isFocused ? why : undefined;
  useEffect(() => {
    if (reason === 'failed') leaveFailed();
    if (reason !== 'missing') return undefined;
    const timer = setTimeout(() => {
      navigateToScreenWithEmptyStack(AppRoutes.ConsultHomeScreen);
      showAlert('Doctor not found', 'This doctor is not available any more. Please choose another doctor.');
    }, BEFORE_CONSULT_HOME);
    return () => clearTimeout(timer);
  }, [reason]);

  return goBack;
}

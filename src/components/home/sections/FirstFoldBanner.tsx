/*
 * Shows the configured banner when it is switched on and has a picture; otherwise nothing.
 * CustomBanner draws it, and a tap opens the configured address in the web view page.
 */
import { useNavigation } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import type { HomeNavigation } from '@/components/shared/homePages/types';
import { useConfiguration } from '@/config/useConfiguration';
import { CustomBanner } from './CustomBanner';

/** A banner that the operator can switch on for everybody. */
export function FirstFoldBanner() {
  const navigation = useNavigation<HomeNavigation>();
  const {
    FIRST_FOLD_BANNER_VISIBILITY: isShown,
    FIRST_FOLD_BANNER_IMG: imageUrl,
    FIRST_FOLD_BANNER_CTA: url,
  } = useConfiguration();
  if (!isShown || !imageUrl) return null;
  return (
    <CustomBanner
      imageUrl={imageUrl}
      label="See what is new"
      onPress={() => {
        // The address is optional: without one the banner still shows, but a tap does not
        // navigate.
        if (url) navigation.navigate(AppRoutes.DealPageWebView, { url });
      }}
    />
  );
}

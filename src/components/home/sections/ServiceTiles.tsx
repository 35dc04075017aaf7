/*
 * Gathers what the service tiles need from home, the shared app data and the configuration, and
 * hands it to HomeMenuOptions. The credits pass through balanceOf first. The named props follow
 * the spread of useProductLines and win over it.
 */
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConfiguration } from '@/config/useConfiguration';
import { balanceOf } from '@/helpers/payments/healthCredits';
import { useProductLines } from '../actions/useProductLines';
import { useHome } from '../HomeContext';
import { HomeMenuOptions } from '@/components/shared/homePages/tiles/HomeMenuOptions';

const tileIds = [1, 2, 3, 4, 5, 6];

export function ServiceTiles() {
  const { isHealthCreditLoading } = useHome();
  const { healthCredits } = useAppCommonData();
  const { DeliveryIn_TAT_Text } = useConfiguration();
  return (
    <HomeMenuOptions
      {...useProductLines()}
      menuViewOptions={tileIds}
      isHealthCreditLoading={isHealthCreditLoading}
      healthCredits={balanceOf(healthCredits)}
      deliveryRibbonTagText={DeliveryIn_TAT_Text}
    />
  );
}

/*
 * Draws the shared bar only when its hook has returned data and the screen is in front. The hook
 * is called ahead of that test, so it keeps running while the bar is hidden.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { Medibar } from '@/components/shared/homePages/medibar/Medibar';
import { useMedibar } from '@/components/shared/homePages/medibar/useMedibar';

/** The bar below the page with the consultations that wait for the user. */
export function ConsultMedibar({ isInFront }: { isInFront: boolean }) {
  const navigation = useNavigation<Navigation>();
  const { medibarData, closeMedibar } = useMedibar('consult_page', 'Consult Home');
  if (!medibarData || !isInFront) return null;
  return (
    <Medibar medibarData={medibarData} navSrc="Consult Home" navigation={navigation} onClose={closeMedibar} />
  );
}

/*
 * Shows the shared Medibar when there are data for it and the page allows it, naming this page as
 * the source.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { Medibar } from '@/components/shared/homePages/medibar/Medibar';
import { useMedibar } from '@/components/shared/homePages/medibar/useMedibar';

const PAGE = 'Medicine Home';

/** The bar about consultations that wait for the user. */
export function PharmacyMedibar({ isShown }: { isShown: boolean }) {
  const navigation = useNavigation<Navigation>();
  const { medibarData, closeMedibar } = useMedibar('medicines_page', PAGE);
  // Comes after the hooks, so the data are kept while the bar is hidden.
  if (!medibarData || !isShown) return null;
  return <Medibar medibarData={medibarData} navSrc={PAGE} navigation={navigation} onClose={closeMedibar} />;
}

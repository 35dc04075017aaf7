import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Navigation } from '@/common/navigation';
import { Medibar } from '@/components/shared/homePages/medibar/Medibar';
import { useMedibar } from '@/components/shared/homePages/medibar/useMedibar';

const PAGE = 'Medicine Home';

/** The bar about consultations that wait for the user. */
export function PharmacyMedibar({ isShown }: { isShown: boolean }) {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const { medibarData, closeMedibar, loadMedibar } = useMedibar('medicines_page', PAGE);
  const load = useEffectEvent(() => loadMedibar());
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused]);
  if (!medibarData || !isShown) return null;
  return <Medibar medibarData={medibarData} navSrc={PAGE} navigation={navigation} onClose={closeMedibar} />;
}

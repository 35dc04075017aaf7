import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useMedibar } from '@/components/home/loads/useMedibar';
import { Medibar } from '../medibar/Medibar';

/** Consultations that wait for the user, below the page. */
export function ConsultMedibar({ isInFront }: { isInFront: boolean }) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { medibarData, closeMedibar, loadMedibar } = useMedibar('consult_page', 'Consult Home');
  const load = useEffectEvent(() => loadMedibar());
  useEffect(() => {
    if (isInFront) load();
  }, [isInFront]);
  if (!medibarData || !isInFront) return null;
  return (
    <Medibar medibarData={medibarData} navSrc="Consult Home" navigation={navigation} onClose={closeMedibar} />
  );
}

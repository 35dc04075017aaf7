import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { EmptyState } from '@/components/ui/EmptyState';
import { common } from '@/config/strings/common';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';

/** Stands in place of the orders of somebody, or of the whole family. */
export function NoOrders({ patientId }: { patientId: string }) {
  const navigation = useNavigation<Navigation>();
  return (
    <EmptyState
      title={common.uhOh}
      text={common.noActiveOrders}
      note={<ForPatient patientIds={[patientId]} />}
      button={diagnosticsOrders.orderNow}
      onPress={() => navigation.navigate(AppRoutes.SearchTestScene)}
    />
  );
}

import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { EmptyState } from '@/components/ui/EmptyState';

/** Stands where somebody's orders would. */
export const NoOrders = ({ patientId }: { patientId: string | undefined }) => (
  <EmptyState title="No orders yet" whose={<ForPatient patientIds={[patientId]} />} />
);

/*
 * Shows an empty state with a title and a note for one patient, whose id is passed on as a list of
 * one, even when it is undefined.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { EmptyState } from '@/components/ui/EmptyState';

type NoOrdersProps = { patientId?: string; title?: string; style?: StyleProp<ViewStyle> };

/** Stands where somebody's orders would. */
export const NoOrders = ({ patientId, title = 'No orders yet', style }: NoOrdersProps) => (
  <EmptyState title={title} note={<ForPatient patientIds={[patientId]} />} style={style} />
);

import { OrderPatientList } from '../again/OrderPatientList';
import { OrderChangeSheets } from './OrderChangeSheets';
import type { OrderChanges } from './useCardChanges';

export const OrderChangeLayers = ({ changes }: { changes: OrderChanges }) => (
  <>
    <OrderChangeSheets change={changes.change} />
    <OrderPatientList change={changes.patient} />
  </>
);

/*
 * Mounts the sheets for changing an order beside the list for changing its patient, each fed with
 * its own part of `changes`.
 */
import { OrderPatientList } from '../again/OrderPatientList';
import { OrderChangeSheets } from './OrderChangeSheets';
import type { OrderChanges } from './useCardChanges';

type OrderChangeLayersProps = { changes: OrderChanges; leave: () => void };

export const OrderChangeLayers = ({ changes, leave }: OrderChangeLayersProps) => (
  <>
    <OrderChangeSheets change={changes.change} />
    <OrderPatientList change={changes.patient} leave={leave} />
  </>
);

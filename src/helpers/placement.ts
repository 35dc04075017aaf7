import { createAddition } from './addition';
import { askWhatIsHeld, SaveError } from './settle';

type Placing<Sent, Order> = {
  patientId: string;
  sent: Sent;
  /** Asks for the patient's latest orders. */
  ask: () => Promise<Order[]>;
  /** Whether an order is the one that was sent. */
  holds: (order: Order, sent: Sent) => boolean;
  send: () => Promise<Order>;
};

/** Places one order, however often it is tried. Other content, or another patient, makes another order. */
export function createPlacement<Sent, Order extends { id: string }>() {
  const addition = createAddition<Sent, Order>();
  let patientBefore = '';
  let known: Order[] | undefined;

  const startAnew = () => {
    addition.done();
    known = undefined;
  };

  return async function place({ patientId, ...placing }: Placing<Sent, Order>): Promise<Order> {
    if (patientId !== patientBefore) startAnew();
    patientBefore = patientId;
    known ??= await askWhatIsHeld(placing.ask).catch((error: Error) => {
      throw new SaveError('notSaved', error.message);
    });
    return addition.add({
      ...placing,
      known,
      // An attempt without an answer has arrived, but the user has changed the order since.
      correct() {
        startAnew();
        return place({ patientId, ...placing });
      },
    });
  };
}

/*
 * Collects passport numbers per order and sends them as one batch. The returned handlers open and
 * close the dialog, and done closes it and starts save, which takes a number for each order from
 * numberOf. save hands the batch to send, then keeps the accepted numbers and either marks the
 * whole as added or shows a message. Orders, sent entries and answers are matched by position, so
 * their order must stay the same throughout.
 */
import { useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnosticOrderDetails, DiagnosticUpdatePassportDetails } from '@/graphql/calls/labTestOrders';
import { useClient } from '@/graphql/client/context';
import { settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { numberOf, type PassportNumbers, type PassportOrder } from './model';

type Answer = { status?: boolean | null; message?: string | null };

/**
 * Ignores case, so "a1" equals "A1". A missing second value gives undefined and so never matches.
 */
const isSame = (one: string, other?: string | null) => one.toUpperCase() === other?.toUpperCase();

/** Lets the user give the passport numbers of some orders, and sends them to the laboratory. */
export function usePassports(orders: readonly (PassportOrder & { id?: string | null })[]) {
  const client = useClient();
  const { setLoading, showVelAlert } = useUIElements();
  const [isOpen, setIsOpen] = useState(false);
  const [isAdded, setIsAdded] = useState(false);
  const [numbers, setNumbers] = useState<PassportNumbers>({});
  const tell = (description: string) => showVelAlert({ title: common.uhOh, description });
  const { run } = useSaving(() => tell('Something went wrong'));

  const send = (given: { displayId?: number | null; passportNo: string }[]) =>
    settle<(string | null | undefined)[], Answer[]>({
      send: async () =>
        (await DiagnosticUpdatePassportDetails(client, given)).data.updatePassportDetails ?? [],
      ask: async () => {
        const answers = await Promise.all(orders.map(({ id }) => diagnosticOrderDetails(client, id ?? '')));
        return answers.map(({ data }) => data.getDiagnosticOrderDetails?.ordersList?.passportNo);
      },
      // The numbers read back count as success when each equals the one given at the same index; a
      // single difference yields undefined instead of a result.
      resultIn: (held) =>
        given.every(({ passportNo }, index) => isSame(passportNo, held[index]))
          ? given.map(() => ({ status: true }))
          : undefined,
    });

  async function save() {
    const given = orders.map((order) => ({
      displayId: order.displayId,
      passportNo: numberOf(order, numbers).trim(),
    }));
    setLoading(true);
    const answers = await send(given).finally(() => setLoading(false));
    // An entry with no answer at its index counts as refused.
    const isTaken = (index: number) => Boolean(answers[index]?.status);
    const taken = given.filter((_one, index) => isTaken(index));
    // Replaces the whole record: with two orders and one accepted, just the accepted number stays,
    // under its displayId as a string.
    setNumbers(Object.fromEntries(taken.map(({ displayId, passportNo }) => [String(displayId), passportNo])));
    if (taken.length === given.length) return setIsAdded(true);
    const message = answers.find(({ status }) => !status)?.message;
    tell(message || 'Something went wrong');
  }

  return {
    isOpen,
    isAdded,
    numbers,
    setNumbers,
    open: () => setIsOpen(true),
    close: () => setIsOpen(false),
    done: () => {
      setIsOpen(false);
      void run('PaymentStatusDiag_updatePassportDetails', save);
    },
  };
}

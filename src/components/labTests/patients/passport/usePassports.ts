/*
 * Keeps two sets of passport numbers, keyed by order: those the back end has taken and those now
 * in the fields. Pressing done closes the form and runs save, which sends a trimmed number for
 * every order, copies the taken ones into the saved set and tells the user if some were refused.
 * Answers are matched to orders by position, so the order of the list must stay the same from
 * sending to reading.
 */
import { useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { diagnosticOrderDetails, DiagnosticUpdatePassportDetails } from '@/graphql/calls/labTestOrders';
import { useClient } from '@/graphql/client/context';
import { noResult, settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { numberOf, type PassportNumbers, type PassportOrder } from './model';

type Answer = { status?: boolean | null; message?: string | null };

const isSame = (one: string, other?: string | null) => one.toUpperCase() === other?.toUpperCase();

type Booked = PassportOrder & { id?: string | null; passportNo?: string | null };
type Options = {
  issue?: string;
  failureText?: string;
  /** A refused number stays in its field, to be corrected. */
  keepsRefused?: boolean;
  onChanged?: () => void;
};

/**
 * Orders without a number are left out, so numberOf gives an empty string for them. It also serves
 * for the numbers just taken, as they have the same two fields.
 */
const heldBy = (orders: readonly Booked[]): PassportNumbers =>
  Object.fromEntries(
    orders.flatMap(({ displayId, passportNo }) => (passportNo ? [[String(displayId), passportNo]] : [])),
  );

/** Lets the user give the passport numbers of some orders, and sends them to the laboratory. */
export function usePassports(
  orders: readonly Booked[],
  {
    issue = 'PaymentStatusDiag_updatePassportDetails',
    failureText = 'Something went wrong',
    keepsRefused = false,
    onChanged,
  }: Options = {},
) {
  const client = useClient();
  const { setLoading, showVelAlert } = useUIElements();
  const [isOpen, setIsOpen] = useState(false);
  /** The numbers that the back end has. */
  const [saved, setSaved] = useState(() => heldBy(orders));
  /** The numbers in the fields. */
  const [numbers, setNumbers] = useState(saved);
  const tell = (description: string) => showVelAlert({ title: common.uhOh, description });
  const { run } = useSaving(() => tell(failureText));

  const send = (given: { displayId?: number | null; passportNo: string }[]) =>
    settle<(string | null | undefined)[], Answer[]>({
      async send() {
        const answers = (await DiagnosticUpdatePassportDetails(client, given)).data.updatePassportDetails;
        // A missing status means that nothing is known of that number, so the whole answer counts
        // as none. A status of false passes, as it is a refusal.
        if (given.some((_one, index) => answers?.[index]?.status == null)) throw noResult();
        return answers ?? [];
      },
      ask: async () => {
        const answers = await Promise.all(orders.map(({ id }) => diagnosticOrderDetails(client, id ?? '')));
        return answers.map(({ data }) => data.getDiagnosticOrderDetails?.ordersList?.passportNo);
      },
      // The orders' own numbers can stand in for an answer only if every one matches what was
      // given, apart from case. One mismatch gives undefined, not a refusal.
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
    const isTaken = (index: number) => Boolean(answers[index]?.status);
    const taken = given.filter((_one, index) => isTaken(index));
    const held = { ...saved, ...heldBy(taken) };
    setSaved(held);
    // Without keepsRefused the fields go back to the saved numbers, so a refused one disappears.
    setNumbers(keepsRefused ? { ...numbers, ...heldBy(taken) } : held);
    // Here saved is still the set from before this save, so sending an unchanged number again does
    // not call onChanged.
    if (taken.some((one) => numberOf(one, saved) !== one.passportNo)) onChanged?.();
    if (taken.length === given.length) return;
    const message = answers.find(({ status }) => !status)?.message;
    tell(message || failureText);
  }

  return {
    isOpen,
    isAdded: orders.length > 0 && orders.every((order) => numberOf(order, saved)),
    saved,
    numbers,
    setNumbers,
    open: () => setIsOpen(true),
    close: () => setIsOpen(false),
    done: () => {
      setIsOpen(false);
      void run(issue, save);
    },
  };
}

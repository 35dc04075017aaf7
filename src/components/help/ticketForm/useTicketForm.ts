import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { updatePatient } from '@/components/shared/people/saving/changes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { CleverTapEventName, type CleverTapEvent } from '@/helpers/analytics/names';
import { useSaving } from '@/helpers/useSaving';
import { isSatisfyingEmailRegex } from '@/helpers/validation';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { createTicketSending, type Enquiry, type RaisedTicket } from './sendTicket';
import { useAttachments } from './useAttachments';

const { HELP_EMAIL_POPUP_VIEWED, TICKET_SUBMITTED_TRANSITION_VIEWED } = CleverTapEventName;

/** How long the user sees what has become of the enquiry before its conversation opens. */
const TRANSITION = 1800;

type TicketFormOptions = {
  /** An address that the user has confirmed before. */
  email?: string;
  /** What the enquiry is about, as things stand when it is raised. */
  about: () => Omit<Enquiry, 'email' | 'comments' | 'attachments' | 'checkDuplicate'>;
  /** Folds the form: what was in it is on its way. */
  onRaised: (enquiry: Enquiry) => void;
  /** Whether the event of a raised enquiry holds its text. */
  isTextReported: boolean;
  /** Reports an event of the screen. */
  post: (event: CleverTapEvent, attributes?: Record<string, unknown>) => void;
  /** For the conversation: how many screens it closes when the user leaves it, and where they came from. */
  conversation: { level: number; sourcePage: string };
};

const validOf = (addresses: (string | null | undefined)[]) =>
  addresses.find((address) => address && isSatisfyingEmailRegex(address)) ?? '';

/** The enquiry that a user writes: its text, its files, the address for the answer, and the way to its conversation. */
export function useTicketForm(options: TicketFormOptions) {
  const { email: given, about, onRaised, isTextReported, post, conversation } = options;
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const { getPatientApiCall } = useAuth();
  const { setLoading } = useUIElements();
  const attachments = useAttachments();
  const [text, setText] = useState('');
  const [typedEmail, setEmail] = useState<string>();
  // Whoever asks gets the answer, also where it is about another.
  const patient = useCurrentPatient();
  const email = typedEmail ?? validOf([given, patient?.emailAddress]);
  const [popup, setPopup] = useState<'contact' | 'failed'>();
  const [raised, setRaised] = useState<RaisedTicket>();
  const [send] = useState(() => createTicketSending(client));
  const sending = useSaving(() => setPopup('failed'));

  const emailAttribute = email ? { 'Email address': email } : {};
  const report: TicketFormOptions['post'] = (event, attributes) =>
    post(event, { ...attributes, ...emailAttribute });

  const create = () =>
    void sending.run('', async () => {
      setPopup(undefined);
      setLoading(true);
      try {
        const { payload } = attachments;
        const enquiry = {
          email,
          ...about(),
          comments: text,
          attachments: payload,
          checkDuplicate: true,
        };
        const ticket = await send(enquiry);
        report(TICKET_SUBMITTED_TRANSITION_VIEWED, {
          'Media uploaded': payload.length > 0,
          'No. of media uploaded': payload.length,
          'Input text': isTextReported ? text : '',
          'My issue is not resolved used': 'Yes',
          Duplicate: ticket.isDuplicate,
        });
        setText('');
        attachments.clear();
        onRaised(enquiry);
        setRaised(ticket);
      } finally {
        setLoading(false);
      }
    });

  /** The enquiry does not wait for the profile. */
  async function keepEmail() {
    if (!patient?.id) return;
    await updatePatient(client, { id: patient.id, emailAddress: email });
    await getPatientApiCall();
  }

  const openConversation = useEffectEvent((ticket: RaisedTicket) => {
    setRaised(undefined);
    if (isFocused)
      navigation.navigate(AppRoutes.HelpChatScreen, {
        ticket,
        ...conversation,
      });
  });
  useEffect(() => {
    if (!raised) return undefined;
    const timer = setTimeout(() => openConversation(raised), TRANSITION);
    return () => clearTimeout(timer);
  }, [raised]);

  const isEmailValid = isSatisfyingEmailRegex(email);
  return {
    attachments,
    text,
    setText,
    email,
    setEmail: (address: string) => setEmail(address.trim()),
    isEmailValid,
    /** Handed on for the screen's own events. */
    emailAttribute,
    isSending: sending.isBusy,
    popup,
    closePopup: () => setPopup(undefined),
    /** The ticket that the user is being led to. */
    raised: isFocused ? raised : undefined,
    raise: () => (isEmailValid ? create() : setPopup('contact')),
    submitEmail() {
      if (!isEmailValid || sending.isBusy) return;
      report(HELP_EMAIL_POPUP_VIEWED);
      keepEmail().catch(() => {});
      create();
    },
  };
}

export type TicketFormState = ReturnType<typeof useTicketForm>;

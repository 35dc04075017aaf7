/*
 * Asks the back end whether feedback on this ticket is wanted, holds the score and text the user
 * enters, and sends them. The same question serves twice: to offer the panel, and to tell whether
 * feedback that was sent has arrived. A score of 1 closes the ticket on the screen, while -1 asks
 * the question again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { GET_TICKET_FEEDBACK_DATA, UPDATE_FEEDBACK_ON_TICKET } from '@/graphql/documents/help/conversation';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { settle } from '@/helpers/settle';
import { useLoad } from '@/helpers/useLoad';
import { useSaving } from '@/helpers/useSaving';
import { CommonBugFender } from '@/platform/logging';
import type { Conversation } from './useConversation';

/**
 * In milliseconds.
 */
const THANKS_FOR = 3000;

/** 1: the enquiry was answered. */
export type Score = 1 | -1;

/** Asks how it went, when the back end wants to know. */
export function useFeedback({ ticket: { id, status }, latest, close }: Conversation) {
  const client = useClient();
  const [score, setScore] = useState<Score>();
  const [text, setText] = useState('');
  const [thanksFor, setThanksFor] = useState<Score>();
  const saving = useSaving(handleGraphQlError);
  const about = { ticketId: id ?? '', ticketStatus: status ?? '' };

  async function askWhetherWanted() {
    const query = GET_TICKET_FEEDBACK_DATA;
    const { data } = await client.query({ query, variables: about });
    return Boolean(data.getTicketFeedbackData?.allowFeedback);
  }
  // The status is part of the key, so a ticket that goes from Open to Resolved is asked about
  // anew. Until both id and status are known the key is empty.
  const offer = useLoad('HelpChatScreen_getTicketFeedback', askWhetherWanted, {
    key: id && status ? `${id} ${status}` : '',
  });

  // Messages have arrived, so there is a connection again: ask once more.
  const onMessages = useEffectEvent(() => {
    // Only a failed question is repeated; an answer already there is kept.
    if (offer.state === 'failed') offer.load();
  });
  useEffect(() => onMessages(), [latest]);

  useEffect(() => {
    if (!thanksFor) return undefined;
    const timer = setTimeout(() => setThanksFor(undefined), THANKS_FOR);
    // Stops the timer on unmount too, and when another score takes the place of this one.
    return () => clearTimeout(timer);
  }, [thanksFor]);

  const send = (feedback: { feedbackScore: number; isFeedbackSkipped: boolean; feedbackText: string }) =>
    settle({
      send: async () => {
        const variables = { UpdateTicketFeedbackInput: { ...about, ...feedback } };
        await client.mutate({ mutation: UPDATE_FEEDBACK_ON_TICKET, variables });
        return true;
      },
      ask: askWhetherWanted,
      // Feedback that has arrived is no longer wanted, so a false answer counts as success;
      // undefined leaves the matter open.
      resultIn: (isWanted) => !isWanted || undefined,
    });

  // Everything after the sending waits for its success, so a failure keeps the score and the text.
  async function submit(feedbackScore: Score) {
    await send({ feedbackScore, isFeedbackSkipped: false, feedbackText: text });
    setThanksFor(feedbackScore);
    setScore(undefined);
    setText('');
    if (feedbackScore === 1) close();
    else offer.retry();
  }

  return {
    isOffered: offer.state === 'loaded' && offer.answer,
    score,
    setScore,
    text,
    setText,
    thanksFor,
    isSending: saving.isBusy,
    // Without a chosen score nothing is sent; 1 and -1 both pass, since neither is falsy.
    submit: () => score && void saving.run('HelpChatScreen_addFeedback', () => submit(score)),
    /** Tells the help desk in the background that no feedback is given. */
    skip: () =>
      void send({ feedbackScore: 0, isFeedbackSkipped: true, feedbackText: '' }).catch((error) =>
        CommonBugFender('HelpChatScreen_addFeedback', error),
      ),
  };
}

export type Feedback = ReturnType<typeof useFeedback>;

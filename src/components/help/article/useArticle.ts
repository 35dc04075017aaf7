/*
 * Joins the route's parameters, the loaded answer, the enquiry form and the event reports into the
 * one object that the article page renders. The patient is found from the order first, since both
 * the answer and the enquiry need the id. Parameters given by the route take precedence: a delay
 * message replaces the answer's text.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Navigation } from '@/common/navigation';
import type { HelpQuery } from '@/components/shared/help/records';
import { needHelpQueryDetails } from '@/config/strings/help';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { ports } from '@/helpers/ports';
import { getBuData } from '../shared/lookups';
import { useHelpedPatient } from '../shared/useHelpedPatient';
import { enquiredOrder, enquiryCategory } from '../ticketForm/order';
import { useTicketForm } from '../ticketForm/useTicketForm';
import { useArticleEvents } from './events';
import { furtherHelpOf } from './model';
import type { ArticleParams } from './params';
import { useAnswer } from './useAnswer';

const { C1_HELP_KB_VIEWED, C2_HELP_KB_VIEWED, HELP_CTA_CLICKED } = CleverTapEventName;

export function useArticle() {
  // The page may be opened without parameters, and the empty default keeps the destructuring below
  // from throwing.
  const { params = {} } = useRoute<RouteProp<{ Screen: ArticleParams | undefined }>>();
  const navigation = useNavigation<Navigation>();
  const { selectedItem, queryIdLevel1, queryName1, queryName2, orderDetail, orderDelayedMessage } = params;
  const name = selectedItem?.displayName ?? '';
  const post = useArticleEvents(params);
  const patient = useHelpedPatient(orderDetail);
  const { answer, isLoading } = useAnswer(params, patient?.id);
  const [isExpanded, setExpanded] = useState(false);

  const form = useTicketForm({
    email: params.email,
    // With Ordering above the chosen issue, reason is Ordering and subReason the issue's name.
    // Without an upper issue, reason is the name itself and subReason is left out.
    about: () => ({
      ...enquiredOrder(orderDetail, queryIdLevel1, params.orderId),
      patientId: patient?.id ?? '',
      category: enquiryCategory(queryName1),
      reason: queryName2 || name,
      ...(queryName2 && name && { subReason: name }),
    }),
    onRaised: () => setExpanded(false),
    isTextReported: true,
    post,
    conversation: {
      level: queryName2 ? 4 : 3,
      sourcePage: queryName2 ? needHelpQueryDetails.C2_HELP_KB : needHelpQueryDetails.C1_HELP_KB,
    },
  });

  // An effect event reads the latest post and form values without making them dependencies of the
  // effect.
  const reportViewed = useEffectEvent(() =>
    post(queryName2 && name ? C2_HELP_KB_VIEWED : C1_HELP_KB_VIEWED, form.emailAttribute),
  );
  // Reports once on mount and again only when the chosen issue changes, not when the answer
  // arrives or the user types.
  useEffect(() => reportViewed(), [selectedItem]);

  const link = answer?.cta?.linkApp;
  // Only an explicit false in isTatBreached withholds further help; undefined still offers it. The
  // link's text is given only if there is an address to follow, and an unknown first level gives
  // the heading HELP WITH QUERY.
  return {
    form,
    path: [queryName1, queryName2, name].flatMap((title) => (title ? [{ title }] : [])),
    heading: `HELP WITH ${(getBuData(params.queries as HelpQuery[], queryIdLevel1)?.title ?? 'Query').toUpperCase()}`,
    hasAnswer: Boolean(orderDelayedMessage || answer) || isLoading,
    text: orderDelayedMessage || answer?.description || '',
    action: link ? (answer.cta?.text ?? '') : '',
    needsFile: Boolean(selectedItem?.metadata?.isAttachment),
    furtherHelp: params.isTatBreached === false ? undefined : furtherHelpOf(selectedItem, answer?.id),
    isExpanded,
    toggle: () => setExpanded((isOpen) => !isOpen),
    goBack: () => navigation.goBack(),
    followLink() {
      // Without a router or a target nothing is opened, yet the press is still reported.
      const target = ports.linkRouter?.handleOpenURL(link ?? '');
      if (target) ports.linkRouter?.pushTheView({ routeName: target.routeName, id: target.id });
      post(HELP_CTA_CLICKED, { 'CTA Name': answer?.cta?.text, ...form.emailAttribute });
    },
  };
}

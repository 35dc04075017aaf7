/*
 * Holds the state and the decisions behind the help page. The route parameters and the current
 * medicine order make a `place`, from which the loads, events, form and list of issues are
 * derived. `choose` sends a tapped issue to an order action, an answer in place, a deeper page, an
 * article or the enquiry form. Deeper pages are the same route pushed again with what is already
 * loaded. Two keys, `expandedIssue` and `specialIssue`, say which form is unfolded and which
 * answer replaces the list; an empty string means none.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { IssuesParams } from '@/components/shared/help/params';
import type { HelpCategory } from '@/components/shared/help/records';
import { useBackPress } from '@/components/ui/useBackPress';
import { needHelpQueryDetails } from '@/config/strings/help';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { getBuWiseStatus } from '@/helpers/help/orders';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import type { ArticleParams } from '../article/params';
import { actionFor } from '../orderActions/model';
import { useMedicineOrder } from '../orderActions/useMedicineOrder';
import { useOrderActions } from '../orderActions/useOrderActions';
import { getCategoriesData, MY_ISSUE_NOT_LISTED_CODE_KEY } from '../shared/lookups';
import { hasOrders } from '../shared/units';
import { useHelpedPatient } from '../shared/useHelpedPatient';
import { enquiredOrder, enquiryCategory } from '../ticketForm/order';
import { noteSubmitted } from '../ticketForm/lastTicket';
import { useTicketForm } from '../ticketForm/useTicketForm';
import { useIssueEvents } from './events';
import { answerAboutReport, filterStatusOf, issuesIn, placeOf, unitIn } from './model';
import { useIssueLoads } from './useIssueLoads';

const { C1_HELP_KB, C2_HELP_KB, my_issue_not_listed } = needHelpQueryDetails;

export function useIssues() {
  const { params = {} } = useRoute<RouteProp<{ Screen: IssuesParams | undefined }>>();
  const navigation = useNavigation<StackNavigation>();
  const patient = useHelpedPatient(params.orderDetail);
  const medicine = useMedicineOrder(params.orderDetail || undefined, patient?.id);
  // Built on `medicine.order` instead of the order in the route, so that the list, the form and
  // the events speak of the same record as the order actions.
  const place = placeOf({ ...params, orderDetail: medicine.order });
  const { order, orderId, queryIdLevel1, queryIdLevel2 } = place;
  const loads = useIssueLoads(params, place);
  const { queries, orderTat, openTicket, statusCategoriesData } = loads;
  // The tree may still be loading when no name was handed on, so this can be empty at first and
  // filled on a later render.
  const queryName1 = params.queryName1 || unitIn(queries, place)?.displayName || '';
  const { queryName2 = '', queryName3 = '', sourcePage = '', additionalInfo: showsRefunds = false } = params;
  const events = useIssueEvents({ place, unitName: queryName1, queryName2 });

  /** The issue whose form is unfolded. */
  const [expandedIssue, setExpandedIssue] = useState('');
  /** The issue whose answer stands in place of the list. */
  const [specialIssue, setSpecialIssue] = useState('');
  // Name of the issue last tapped, kept apart from its key because the enquiry is filed under the
  // name.
  const [chosenName, setChosenName] = useState('');

  const ticketSource = queryIdLevel2 ? C2_HELP_KB : C1_HELP_KB;
  const form = useTicketForm({
    email: params.email,
    // The names shift with depth. On the first page, tapping 'Late' gives the reason 'Late' and no
    // `subReason`. On the page below 'Broken', tapping 'Bottle' gives the reason 'Broken' and the
    // `subReason` 'Bottle'.
    about: () => ({
      ...enquiredOrder(order, queryIdLevel1, orderId),
      patientId: patient?.id ?? '',
      category: enquiryCategory(queryName1),
      // The refunds of an order open without the name of their issue.
      reason:
        queryName2 || chosenName || getCategoriesData(queries, queryIdLevel1, queryIdLevel2)?.displayName,
      ...(queryName2 && chosenName && { subReason: chosenName }),
    }),
    onRaised(enquiry) {
      setExpandedIssue('');
      noteSubmitted(enquiry, order && getBuWiseStatus(order.BU, order), ticketSource);
    },
    isTextReported: specialIssue !== '',
    post: events.post,
    conversation: {
      level: queryIdLevel2 ? 3 : queryIdLevel1 ? 2 : 1,
      sourcePage: ticketSource,
    },
  });

  useEffect(() => tagScreenForUxCam(uxCamScreenName.helpSectionC1KBPage), []);
  const hasEnquiry = Boolean(orderId && openTicket);
  // Without an order there is no ticket to wait for. With one, `undefined` means that the answer
  // is still to come, while `null` counts as known.
  const isKnown = !orderId || openTicket !== undefined;
  // An effect event reads the latest form, ticket and source without making them dependencies;
  // otherwise typing an email could report the page as viewed again.
  const reportViewed = useEffectEvent(() => {
    // Who is being led to a new enquiry does not look at the page any more.
    if (form.raised) return;
    events.postViewed({
      'Active Enquiry Present': hasEnquiry,
      'Navigation Source': sourcePage,
      ...form.emailAttribute,
    });
  });
  // Waits until the ticket is known, so that 'Active Enquiry Present' is right, and reports again
  // when a different ticket becomes the open one.
  useEffect(() => {
    if (isKnown) reportViewed();
  }, [isKnown, openTicket?.id]);

  /** Opens the issue on a page of its own, with the issues below it unless `more` says otherwise. */
  function openIssue({ codeKey, displayName }: HelpCategory, more: IssuesParams = {}) {
    // The second of two quick taps would open it once more.
    if (!navigation.isFocused()) return;
    // `push` puts another copy of this route on the stack, so that going back returns one level
    // up. The route's own parameters come first, then the current values over them, and `more`
    // last so that a caller can override both. Handing on the tree, times, ticket and categories
    // spares the next page from loading them again.
    navigation.push(AppRoutes.NeedHelpQueryDetails, {
      ...params,
      orderDetail: order,
      queryIdLevel1,
      queryIdLevel2: codeKey ?? undefined,
      queryName1: enquiryCategory(queryName1),
      queryName2: displayName ?? undefined,
      queries,
      email: form.email,
      orderId,
      orderTat,
      latestOpenTicketOrderBased: openTicket,
      sourcePage: 'C1 Help',
      statusCategoriesData,
      ...more,
    });
  }

  // On the first page the tapped issue is itself the second level. Further down, the second level
  // stays the parent and `selectedItem` carries the tapped issue.
  const openArticle = (issue: HelpCategory, delay?: Partial<ArticleParams>) =>
    navigation.navigate(AppRoutes.NeedHelpContentView, {
      queryIdLevel1,
      queryIdLevel2: queryIdLevel2 || issue.codeKey,
      queries,
      email: form.email,
      orderId,
      orderDetail: order,
      selectedItem: issue,
      queryName1,
      queryName2,
      ...delay,
    } satisfies ArticleParams);

  const actions = useOrderActions(medicine, params, {
    openArticle,
    openForm: ({ codeKey }) => setExpandedIssue(codeKey ?? ''),
    // `additionalInfo` makes the pushed page show refunds. This page's `queryName2` replaces the
    // name of the issue; from the first page it is empty, so the refund page has no breadcrumb and
    // finds its reason in the tree.
    openRefunds: (issue, known) => openIssue(issue, { ...known, additionalInfo: true, queryName2 }),
  });
  function returnToIssues() {
    setSpecialIssue('');
    setExpandedIssue('');
    actions.leaveCancellation();
  }
  // Pages lower in the stack stay mounted, so focus is part of the condition; without it a covered
  // page could answer the back button too.
  useBackPress(useIsFocused() && (specialIssue !== '' || actions.isCancelling), returnToIssues);

  return {
    ...issuesIn(queries, place, filterStatusOf(order), params.medicineOrderStatusDate),
    order,
    statusCategoriesData,
    openTicket: hasOrders(queryIdLevel1) && !showsRefunds && !actions.isCancelling ? openTicket : null,
    showsRefunds,
    refund: params.refund ?? [],
    payment: params.payment ?? [],
    actions,
    path: queryName2
      ? [queryName1, queryName2, queryName3].flatMap((title) => (title ? [{ title }] : []))
      : [],
    form,
    expandedIssue,
    answer: answerAboutReport(place, orderTat, specialIssue),
    goBack: () => navigation.goBack(),
    openConversation: () =>
      navigation.navigate(AppRoutes.HelpChatScreen, {
        ticket: openTicket,
        sourcePage: queryIdLevel2 ? 'C2 Help' : 'C1 Help',
      }),
    // Takes the first way that fits, so the order of the checks matters. An order action wins even
    // if the issue has children or articles, and is looked up only when the medicine order has its
    // number. A report answer comes next, then the issues below, then an article. What is left
    // unfolds the form under the issue.
    choose(issue: HelpCategory) {
      const { displayName, children, metadata } = issue;
      const codeKey = issue.codeKey ?? '';
      setChosenName(displayName ?? '');
      // Folds an open form first, since several of the ways below leave this page or change its
      // body and would otherwise keep it open.
      setExpandedIssue('');
      const action = medicine.orderAutoId ? actionFor(issue) : undefined;
      if (action) actions.run(action, issue);
      else if (answerAboutReport(place, orderTat, codeKey) !== undefined) setSpecialIssue(codeKey);
      else if (children?.length) openIssue(issue);
      else if (metadata?.kbs?.length) openArticle(issue);
      else setExpandedIssue(codeKey);
    },
    /** Unfolds the form below what the user has read. */
    toggleAnswerForm: () => setExpandedIssue((open) => (open ? '' : specialIssue)),
    // A refund page stands for one issue, the one in `queryIdLevel2`, so that key marks its form
    // as open.
    openRefundForm: () => setExpandedIssue(queryIdLevel2),
    // `issuesIn` takes this entry out of the list, so it does not pass through `choose` and has to
    // set its name here.
    toggleNotListed() {
      setChosenName(my_issue_not_listed);
      setExpandedIssue((open) => (open === MY_ISSUE_NOT_LISTED_CODE_KEY ? '' : MY_ISSUE_NOT_LISTED_CODE_KEY));
    },
  };
}

export type Issues = ReturnType<typeof useIssues>;

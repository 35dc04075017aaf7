/*
 * Draws one help page from the single object that `useIssues` returns and keeps no state of its
 * own. Under the header come the open enquiry, the order, the prompt and the breadcrumb, as far as
 * `page` has them, and then one body that `IssueArea` picks. A tap calls back into `page`, and the
 * state that changes there decides what is drawn next. The ticket and order dialogs come after the
 * scroll view, so that they lie over it.
 */
import { StyleSheet, View } from 'react-native';
import { Breadcrumb } from '@/components/ui/Breadcrumb';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Header } from '@/components/ui/Header';
import { viewStyles } from '@/components/ui/theme';
import { general } from '@/config/strings/general';
import { CancelRefusal } from '../orderActions/CancelRefusal';
import { OrderActionLayers } from '../orderActions/OrderActionLayers';
import { RefundView } from '../orderActions/RefundView';
import { OrderDetailCard } from '../shared/OrderDetailCard';
import { SectionLabel } from '../shared/SectionLabel';
import { TicketCard } from '../shared/TicketCard';
import { TicketLayers } from '../ticketForm/TicketLayers';
import { IssueList } from './IssueList';
import { ReportAnswer } from './ReportAnswer';
import { useIssues, type Issues } from './useIssues';

/** What the user needs help with, about an order or in general, and the way to an answer. */
export function NeedHelpQueryDetails() {
  const page = useIssues();
  const { order, openTicket } = page;
  return (
    <View style={viewStyles.container}>
      <Header title="HELP" leftIcon="backArrow" onPressLeftIcon={page.goBack} />
      <FormScrollView bounces={false} contentContainerStyle={styles.content}>
        {openTicket && (
          <>
            <SectionLabel title={general.activeEnquiries} />
            <View style={styles.ticket}>
              <TicketCard
                ticket={{ ...openTicket, status: openTicket.statusType }}
                number={openTicket.ticketNumber}
                onPress={page.openConversation}
              />
            </View>
          </>
        )}
        {order && (
          <>
            <SectionLabel title={general.orderDetails} />
            <OrderDetailCard
              orderDetail={order}
              isHeadingBU={false}
              isForwardIcon={false}
              statusCategoriesData={page.statusCategoriesData}
            />
          </>
        )}
        {!page.showsRefunds && <SectionLabel title="SELECT YOUR ISSUE" />}
        {page.path.length > 0 && <Breadcrumb links={page.path} />}
        <IssueArea page={page} />
      </FormScrollView>
      <TicketLayers form={page.form} />
      <OrderActionLayers actions={page.actions} />
    </View>
  );
}

/**
 * Picks one body for the page, and the order of the checks is the precedence. Refunds come first
 * because a refund page has no list to fall back to.
 */
function IssueArea({ page }: { page: Issues }) {
  const { actions, answer } = page;
  if (page.showsRefunds) return <RefundView page={page} />;
  // Compared with `undefined` because a matching report without content answers with an empty
  // string, which must still take the place of the list.
  if (answer !== undefined) return <ReportAnswer page={page} html={answer} />;
  if (actions.refusal) return <CancelRefusal reason={actions.refusal} />;
  // While the cancel sheet is up, `OrderActionLayers` draws it over the page and the body stays
  // empty; the list comes back once the sheet is gone.
  return actions.cancelSheet ? null : <IssueList page={page} />;
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 32 },
  ticket: viewStyles.cardViewStyle,
});

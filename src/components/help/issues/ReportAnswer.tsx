/*
 * Shows the answer as HTML in a card, with a folding enquiry form below it. The form is open while
 * the page's `expandedIssue` is set, and `toggleAnswerForm` sets that to the very issue the answer
 * is about, so both parts speak of the same issue.
 */
import { StyleSheet, View } from 'react-native';
import { HtmlText } from '@/components/ui/HtmlText';
import { viewStyles } from '@/components/ui/theme';
import { general } from '@/config/strings/general';
import { FoldingCard, STILL_NOT_RESOLVED } from '../ticketForm/FoldingCard';
import { TicketForm } from '../ticketForm/TicketForm';
import type { Issues } from './useIssues';

/** Tells when a report is due, to somebody who waits for it. */
export const ReportAnswer = ({ page, html }: { page: Issues; html: string }) => (
  <>
    <View style={styles.card}>
      <HtmlText html={html} />
    </View>
    <FoldingCard
      title={STILL_NOT_RESOLVED}
      isOpen={page.expandedIssue !== ''}
      onToggle={page.toggleAnswerForm}
    >
      <TicketForm form={page.form} placeholder={general.pleaseProvideMoreDetails} takesFocus />
    </FoldingCard>
  </>
);

const styles = StyleSheet.create({ card: { ...viewStyles.cardViewStyle, padding: 16 } });

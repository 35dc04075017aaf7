/*
 * Draws the issues that a user can choose from, each able to unfold a form below it, and a folding
 * card for an issue that is not listed. The component holds no state: the page object from
 * useIssues says which issue is open and supplies the form. That single form object serves every
 * issue and the extra card, so what is typed lives in the page and not in the row. A tap only
 * calls choose, which decides whether the issue unfolds or leads elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { general } from '@/config/strings/general';
import { needHelpQueryDetails } from '@/config/strings/help';
import { generateTestID } from '@/helpers/testId';
import { MY_ISSUE_NOT_LISTED_CODE_KEY } from '../shared/lookups';
import { FoldingCard } from '../ticketForm/FoldingCard';
import { TicketForm } from '../ticketForm/TicketForm';
import type { Issues } from './useIssues';

/** What the user may need help with. The form for an enquiry unfolds below the issue. */
export const IssueList = ({ page }: { page: Issues }) => (
  <>
    {page.issues.length > 0 && (
      <View style={styles.card}>
        {page.issues.map((issue, at) => {
          // An empty expandedIssue means that nothing is open. Without the first check, an issue
          // whose key is an empty string would unfold by itself.
          const isOpen = page.expandedIssue !== '' && page.expandedIssue === issue.codeKey;
          // The index stands in as key when an issue has no codeKey. Closed rows leave out the
          // expanded state altogether, so a row that merely leads elsewhere is not announced as
          // collapsed.
          return (
            <View key={issue.codeKey ?? at} style={at > 0 && styles.next}>
              <Touchable
                {...generateTestID(`button-${issue.codeKey}`)}
                accessibilityLabel={issue.displayName ?? ''}
                aria-expanded={isOpen || undefined}
                onPress={() => page.choose(issue)}
                style={styles.row}
              >
                <Text style={styles.name}>{issue.displayName}</Text>
                <ArrowRight />
              </Touchable>
              {isOpen && <TicketForm form={page.form} needsFile={Boolean(issue.metadata?.isAttachment)} />}
            </View>
          );
        })}
      </View>
    )}
    <OtherIssue page={page} />
  </>
);

/** For somebody whose issue is none of those above. */
const OtherIssue = ({ page }: { page: Issues }) =>
  page.canNameAnother && (
    <FoldingCard
      title={needHelpQueryDetails.my_issue_not_listed}
      isOpen={page.expandedIssue === MY_ISSUE_NOT_LISTED_CODE_KEY}
      onToggle={page.toggleNotListed}
    >
      <Text style={styles.hint}>{general.textElaborateIssue}</Text>
      <TicketForm form={page.form} />
    </FoldingCard>
  );

/**
 * The dividing line belongs to the wrapper of row and form, so an unfolded form stays above the
 * next issue's line.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, paddingHorizontal: 16 },
  next: { borderTopWidth: 0.5, borderTopColor: colors.SEPARATOR_LINE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    gap: 12,
  },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  hint: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, marginBottom: 8, color: colors.SHERPA_BLUE },
});

/*
 * Lays out actions in a row that wraps, each an icon with its title inside one touchable.
 * RecordActions fills the row with its two actions and passes presses straight to its callbacks.
 * The row and the single action are exported on their own, so that another row can be built from
 * the same pieces.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CartPhrIcon } from '@/components/ui/icons/CartPhrIcon';
import { FollowUpPhrIcon } from '@/components/ui/icons/FollowUpPhrIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type RecordActionsProps = { showFollowUp?: boolean; onFollowUp: () => void; onOrder: () => void };

/** What a patient can do about what a doctor has written. */
export function RecordActions({ showFollowUp, onFollowUp, onOrder }: RecordActionsProps) {
  // The empty View is needed when there is no follow-up: space-between puts a lone child at the
  // start of the row, so without it the order action would move from the right end to the left.
  return (
    <ActionRow>
      {showFollowUp ? (
        <RecordAction
          testID="button-followUPPhr"
          title="Follow up"
          icon={<FollowUpPhrIcon />}
          onPress={onFollowUp}
        />
      ) : (
        <View />
      )}
      <RecordAction
        testID="button-cartPHR"
        title="Order Tests and Meds"
        icon={<CartPhrIcon />}
        onPress={onOrder}
      />
    </ActionRow>
  );
}

/** The actions of a record, at both ends of a row. */
export const ActionRow = ({ children }: PropsWithChildren) => <View style={styles.row}>{children}</View>;

type RecordActionProps = { testID: string; title: string; icon: ReactNode; onPress: () => void };

/** An icon with its title. */
export const RecordAction = ({ testID, title, icon, onPress }: RecordActionProps) => (
  <Touchable {...generateTestID(testID)} onPress={onPress} style={styles.action}>
    {icon}
    <Text style={styles.text}>{title}</Text>
  </Touchable>
);

/**
 * On a narrow screen an action that no longer fits goes to a new line. maxWidth keeps it within
 * the row, and flexShrink lets its title wrap beside the icon.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 10,
    marginHorizontal: 16,
    paddingVertical: 10,
    borderTopWidth: 0.5,
    borderTopColor: 'rgba(2, 71, 91, 0.2)',
  },
  action: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  text: { ...fonts.IBMPlexSansMedium(12), flexShrink: 1, color: colors.SHERPA_BLUE },
});

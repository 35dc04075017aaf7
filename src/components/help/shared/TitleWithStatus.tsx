import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TicketStatusIndicator } from './TicketStatusIndicator';

type TitleWithStatusProps = { status?: string | null; children: ReactNode };

/** What a card is about, and at the right how it stands. Where the two have no room in one line, the status follows. */
export const TitleWithStatus = ({ status, children }: TitleWithStatusProps) => (
  <View style={styles.row}>
    {children}
    {!!status && <TicketStatusIndicator orderStatus={status} />}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    rowGap: 4,
  },
});

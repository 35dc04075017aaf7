import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FormScrollView } from '@/components/ui/FormScrollView';
import type { SheetKind } from '../../sections';

export type SheetRoomProps = { paymentMode: SheetKind; children: ReactNode };

/** Keeps the fields of a sheet above the keyboard. */
export const SheetRoom = ({ children }: SheetRoomProps) => (
  <FormScrollView
    bounces={false}
    // A tap on a button counts while the keyboard is open.
    keyboardShouldPersistTaps="always"
    contentContainerStyle={styles.content}
  >
    {children}
  </FormScrollView>
);

const styles = StyleSheet.create({ content: { flexGrow: 1 } });

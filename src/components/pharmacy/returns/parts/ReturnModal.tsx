/*
 * Lays a box over the page, optionally with a cross above it, and keeps both within 88% of the
 * width and 90% of the height. Whether it is open is the caller's state; `close` only asks for a
 * change.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Overlay } from '@/components/ui/Overlay';
import { Touchable } from '@/components/ui/Touchable';
import { colors } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

type ReturnModalProps = {
  name: string;
  /** True unless it is given. */
  modalVisible?: boolean;
  /**
   * Pass `close` as well, since that is what a press on the cross calls.
   */
  showCross?: boolean;
  /** Without it only the content leads on. */
  close?: () => void;
  children: ReactNode;
};

/** The white box of the pages for returns. Taps beside it do not close it. */
export function ReturnModal({ name, modalVisible = true, showCross, close, children }: ReturnModalProps) {
  // Closing unmounts the children, so whatever state they hold starts afresh at the next opening.
  if (!modalVisible) return null;
  return (
    <Overlay darkness={0.8} name={name} ignoresTaps animationType="slide" onClose={close}>
      <KeyboardRoom style={styles.column}>
        {showCross && (
          <Touchable
            {...generateTestID('button-closeModal')}
            accessibilityLabel="Close"
            onPress={close}
            style={styles.cross}
          >
            <CrossPopup />
          </Touchable>
        )}
        <View style={styles.box}>{children}</View>
      </KeyboardRoom>
    </Overlay>
  );
}

/**
 * `flexShrink` lets tall content give way to the height limit, and `overflow` clips it to the
 * round corners.
 */
const styles = StyleSheet.create({
  column: { gap: 12, width: '88%', maxWidth: 480, maxHeight: '90%' },
  cross: { alignSelf: 'flex-end' },
  box: { flexShrink: 1, overflow: 'hidden', borderRadius: 10, backgroundColor: colors.WHITE },
});

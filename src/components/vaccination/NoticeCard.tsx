/*
 * Lays a card with free content and one text button into an `Overlay`, which gets the name and the
 * closing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/ui/Overlay';
import { TextButton } from '@/components/ui/TextButton';
import { viewStyles } from '@/components/ui/theme';

type NoticeCardProps = {
  name: string;
  children: ReactNode;
  action: string;
  /**
   * The button calls this alone and not `onClose`, so a card that should go after the press has to
   * be closed by the caller.
   */
  onAction: () => void;
  onClose: () => void;
};

/** Tells over the page how something has ended, and what the user can do now. */
export const NoticeCard = ({ name, children, action, onAction, onClose }: NoticeCardProps) => (
  <Overlay name={name} onClose={onClose}>
    <View style={styles.card}>
      {children}
      <TextButton title={action} onPress={onAction} style={styles.action} />
    </View>
  </Overlay>
);

/**
 * Within 360 the card is 306 wide, and from about 471 on it stays at 400. The button leaves the
 * centred column for its end.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    width: '85%',
    maxWidth: 400,
    alignItems: 'center',
    gap: 12,
    padding: 24,
  },
  action: { alignSelf: 'flex-end', paddingVertical: 8 },
});

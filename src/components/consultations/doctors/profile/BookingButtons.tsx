import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { BookingIcon } from '../card/BookingIcon';
import { profileButtons } from './model';
import type { SectionProps } from './useProfile';

/** The buttons that book or ask for an appointment. They stay at the bottom of the page. */
export function BookingButtons({ doctor, profile: { explained, booking } }: SectionProps) {
  const buttons = profileButtons(doctor, explained.isVideo);
  return (
    <StickyBottomComponent position={false} defaultBG>
      {buttons.map((button) => {
        // The page tells of one way to consult, which the main button books.
        const isOutlined = buttons.length > 1 && explained.isVideo === (button.mode === 'PHYSICAL');
        return (
          <Button
            key={button.mode}
            title={button.title}
            isOutlined={isOutlined}
            leftIcon={<BookingIcon icon={icons[button.mode]} isOutlined={isOutlined} />}
            onPress={() => booking.press(button)}
            style={styles.button}
            titleTextStyle={styles.title}
          />
        );
      })}
    </StickyBottomComponent>
  );
}

const icons = { ONLINE: 'video', PHYSICAL: 'hospital', BOTH: 'request' } as const;

const styles = StyleSheet.create({
  button: { flex: 1, width: 'auto', gap: 6, paddingHorizontal: 6 },
  title: { flexShrink: 1 },
});

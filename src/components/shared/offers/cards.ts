import { StyleSheet } from 'react-native';
import { fonts } from '@/components/ui/theme';

export const STRIP_CARD = { width: 232, height: 148 };

/** For a control inside a card that does the same as the card: readers of the screen meet only one of them. */
export const partOfButton = { accessible: false, role: undefined, tabIndex: -1 } as const;

/** As much of the code as a card has room for. */
export const couponText = (code: string | null | undefined) => (code ? `Coupon: ${code.slice(0, 12)}` : '');

/** What the cards of all offers have in common. */
export const offerStyles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 8 },
  notch: {
    ...fonts.IBMPlexSansSemiBold(11),
    alignSelf: 'flex-start',
    overflow: 'hidden',
    lineHeight: 20,
    paddingHorizontal: 10,
    borderBottomRightRadius: 8,
  },
  title: { ...fonts.IBMPlexSansBold(15), lineHeight: 20 },
  subtitle: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18 },
  coupon: { ...fonts.IBMPlexSansSemiBold(12), flexShrink: 1, lineHeight: 18 },
});

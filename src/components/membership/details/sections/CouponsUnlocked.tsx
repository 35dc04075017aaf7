/*
 * Lists coupon codes with their messages inside a card that starts open.
 */
import { View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { Collapsible } from './Collapsible';
import { sectionText } from './sectionText';

export type UnlockedCoupon = { coupon?: string; message?: string };

/**
 * The key joins position and code, so repeated or missing codes don't clash: two coupons without a
 * code get the keys "0 " and "1 ".
 */
export const CouponsUnlocked = ({ coupons }: { coupons: readonly UnlockedCoupon[] }) => (
  <Collapsible heading="Here’s what you have unlocked !">
    <Text style={sectionText.body}>Use the coupon codes to avail the benefits</Text>
    {coupons.map(({ coupon = '', message }, at) => (
      <View key={`${at} ${coupon}`}>
        <Text style={sectionText.heading}>{coupon}</Text>
        <Text style={sectionText.body}>{message}</Text>
      </View>
    ))}
  </Collapsible>
);

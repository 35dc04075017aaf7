/*
 * Lists the benefits of a plan in one card, each with its text and a REDEEM button that is
 * permanently disabled. isActivePlan has no effect on the buttons; it just lets CardContent show
 * the icon.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrvanaBenefit } from '@/helpers/membership/heldPlans';
import { Button } from '@/components/ui/Button';
import { Separator } from '@/components/ui/Separator';
import { viewStyles } from '@/components/ui/theme';
import { ifKnown } from '@/helpers/text';
import { CardContent } from './CardContent';

/**
 * A benefit without _id falls back to its position as key. Separators stand before each benefit
 * but the first, so three benefits get two.
 */
type InactivePlanBenefitsProps = { benefits: readonly OrvanaBenefit[]; isActivePlan: boolean };

/** What a plan would give. Nothing of it can be used yet. */
export const InactivePlanBenefits = ({ benefits, isActivePlan }: InactivePlanBenefitsProps) => (
  <View style={styles.card}>
    {benefits.map((benefit, at) => (
      <Fragment key={benefit._id ?? at}>
        {at > 0 && <Separator />}
        <CardContent
          heading={benefit.headerContent}
          bodyText={benefit.description}
          icon={benefit.icon}
          isActivePlan={isActivePlan}
        />
        <Button
          title="REDEEM"
          accessibilityLabel={`REDEEM${ifKnown` ${benefit.headerContent}`}`}
          disabled
          disabledStyle={styles.redeem}
        />
      </Fragment>
    ))}
  </View>
);

/**
 * Goes in as disabledStyle, since the button is never enabled here and a normal style for it would
 * not be enough to set this look.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 12, padding: 16 },
  redeem: { backgroundColor: '#f7cc8f' },
});

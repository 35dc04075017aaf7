/*
 * Lists the benefits of a plan as rows of an icon, a title and an optional HTML text, inside one
 * card under a heading. It keeps no state and follows the plan that its parent passes in.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ConsultPlan } from '@/api/contentTypes';
import { CachedImage } from '@/components/ui/CachedImage';
import { HtmlText } from '@/components/ui/HtmlText';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

const TITLE = 'PLAN BENEFITS';

/** What the chosen plan gives. */
export function PlanBenefits({ benefits }: { benefits: ConsultPlan['planBenefitData'] }) {
  const { width } = useWindowDimensions();
  // Drops the heading along with the card, so a plan without benefits, or no plan at all, leaves
  // no empty section.
  if (!benefits?.length) return null;
  return (
    <>
      <SectionName leftText={TITLE} style={styles.heading} />
      <View style={styles.card}>
        {benefits.map(({ IconImage: icon = '', Title: title, Description: text }, index) => (
          <View key={index} style={styles.row}>
            <CachedImage source={{ uri: icon }} resizeMode="contain" style={styles.icon} />
            <View style={styles.texts}>
              <Text style={styles.title}>{title}</Text>
              {!!text && <HtmlText html={text} contentWidth={width - 140} />}
            </View>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * The description is given the window width less 140: 40 for the card's margins, 32 for its
 * padding, 56 for the icon and 12 for the gap. A change to one of these must be made there, too.
 */
const styles = StyleSheet.create({
  heading: { marginTop: 16, marginBottom: 8 },
  card: { ...viewStyles.cardViewStyle, gap: 12, marginHorizontal: 20, marginBottom: 8, padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  icon: { width: 56, height: 56 },
  texts: { flex: 1, minWidth: 110 },
  title: { ...fonts.IBMPlexSansSemiBold(14), marginBottom: 4, color: colors.SHERPA_BLUE },
});

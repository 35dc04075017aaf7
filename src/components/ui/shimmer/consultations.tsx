/*
 * Builds the grey layouts that stand in for appointments, doctors, slots and the consultation home
 * while their data loads. Most are plain functions that return elements, so they are called inside
 * a layout and keep no state. Block draws each box and moves its light, while the holders set the
 * boxes in rows and lists. Sizes are fixed or follow W, the width measured at start.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { colors, viewStyles } from '../theme';
import { Block } from './Block';
import { Ends, listOf, Row } from './holders';
import { W } from './measures';

/**
 * Each block brings a margin of 10 above and below and the list adds its own, so this takes 3 ×
 * 200 + 20 = 620 points.
 */
export const renderAppointmentShimmer = () => listOf(3, 180);
export const renderPostShareAppointmentLoadingShimmer = () => listOf(6, 100);

export const renderAppointmentCountShimmer = () => (
  <Block height={40} width={40} radius={6} colors={['#E8E8E8', colors.SKY_BLUE]} />
);

/**
 * Block applies the caller's style last, so a height given here replaces 105.
 */
export const renderDoctorDetailsShimmer = (style?: StyleProp<ViewStyle>) => (
  <Block height={105} width="100%" radius={0} style={style} />
);

export const renderDateSlotsShimmer = () => <Block height={54} width={101} radius={4} />;
export const renderTotalSlotsShimmer = () => (
  <Block height={15} width={100} radius={0} style={{ marginLeft: 20 }} />
);
/**
 * The card style also lands after Block's own, so its white ground replaces the first sweep
 * colour.
 */
export const renderSlotItemShimmer = () => <Block height={40} width={90} style={viewStyles.cardViewStyle} />;

const pill = <Block height={40} width={200} radius={8} />;
/**
 * flex: 1 outweighs Block's default width of 200, so three cards in a row share its width equally.
 */
const card = (
  <Block height={122} radius={6} style={{ flex: 1, borderWidth: 0.5, borderColor: colors.Teal5 }} />
);
const cards = (
  <Row style={{ gap: 16 }}>
    {card}
    {card}
    {card}
  </Row>
);

export const renderNewConsultHomeShimmer = () => (
  <View style={styles.home}>
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      <Block height={20} width={20} />
      {pill}
      {pill}
      {pill}
    </ScrollView>
    <Block height={40} width="100%" radius={46} />
    <Ends>
      <Block height={20} width={150} radius={0} />
      <Block height={15} width={80} radius={0} />
    </Ends>
    {cards}
    {cards}
    {cards}
  </View>
);

/**
 * The margin of 20, two blocks and the gap of 10 leave 20 free on the right: with W = 400 that is
 * 20 + 175 + 10 + 175 = 380.
 */
export const ConsultedDoctorsShimmer = memo(function ConsultedDoctorsShimmer() {
  return (
    <Row style={styles.doctors}>
      <Block height={58} width={W / 2 - 25} style={styles.doctor} />
      <Block
        height={58}
        width={W / 2 - 25}
        colors={[colors.LIGHT_GRAY, colors.WHITE]}
        style={styles.doctor}
      />
    </Row>
  );
});

export const renderConsultedDoctorsTitleShimmer = () => <Block width={130} radius={0} />;

const styles = StyleSheet.create({
  home: { marginHorizontal: 16, marginTop: 24, gap: 16 },
  strip: { alignItems: 'center', gap: 16 },
  doctors: { marginLeft: 20, gap: 10 },
  doctor: { ...viewStyles.cardViewStyle, borderRadius: 6 },
});

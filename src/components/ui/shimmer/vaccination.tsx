/*
 * Builds the placeholders for vaccination: the Covid-19 card, its button, the booking list, the
 * slots and the details of a vaccine. Plain lists come from listOf, and the rest set blocks by
 * hand. The card already shows its real icon and title, and only its four buttons are grey.
 */
import { StyleSheet, View } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { CovidOrange } from '../icons/CovidOrange';
import { Separator } from '../Separator';
import { Text } from '../Text';
import { colors, fonts, viewStyles } from '../theme';
import { Block, plain } from './Block';
import { Ends, List, ListBlock, listOf, Row } from './holders';
import { W } from './measures';

/**
 * Two blocks of 43% leave 14% of the card's inner width between them, which Ends puts in the
 * middle.
 */
export const renderCovidVaccinationShimmer = () => (
  <View style={styles.vaccination}>
    <Row style={{ alignItems: 'center', gap: 10 }}>
      <CovidOrange style={{ width: 20, height: 20 }} />
      <Text {...generateTestID('covid19')} style={styles.vaccinationTitle}>
        Covid-19 Vaccination
      </Text>
    </Row>
    <Ends>
      <Block height={40} width="43%" />
      <Block height={40} width="43%" colors={plain} />
    </Ends>
    <Ends>
      <Block height={40} width="43%" colors={plain} />
      <Block height={40} width="43%" colors={plain} />
    </Ends>
  </View>
);
export const CovidButtonShimmer = () => <Block height={42} width={145} colors={['#CCC', colors.BUTTON_BG]} />;

export const renderVaccineBookingListShimmer = () => listOf(3, 210);
/**
 * A list of one still brings the margins of List and ListBlock, so it lines up with the longer
 * lists.
 */
export const renderVaccinesTimeSlotsLoaderShimmer = () => listOf(1, 90);
/**
 * Uses ListBlock directly because listOf has no way to pass colours.
 */
export const renderVaccinesHospitalSlotsLoaderShimmer = () => (
  <List>
    <ListBlock height={280} colors={[colors.LIGHT_GRAY, colors.WHITE]} />
  </List>
);

/**
 * The outer gap of 16 spaces the separators as well as the blocks, so none of them needs a margin
 * for it.
 */
export const renderVaccineDetailShimmer = () => (
  <View style={{ gap: 16 }}>
    <Block height={214} width="100%" radius={0} />
    <Block height={20} width="70%" radius={5} style={styles.centred} />
    <Block height={20} width="40%" radius={5} style={styles.centred} />
    <Block height={20} width="50%" radius={5} style={styles.centred} />
    <Separator />
    <Block height={20} width="40%" />
    <Block height={180} width="100%" />
    <Block height={20} width="100%" />
    <Separator />
  </View>
);

const styles = StyleSheet.create({
  vaccination: { ...viewStyles.cardViewStyle, margin: 20, padding: 16, gap: 16 },
  vaccinationTitle: { ...fonts.IBMPlexSansSemiBold(14), width: W - 100, color: colors.SHERPA_BLUE },
  centred: { alignSelf: 'center' },
});

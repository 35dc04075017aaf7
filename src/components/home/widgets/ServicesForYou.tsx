/*
 * Shows two service tiles side by side: vaccination, and beside it either Welvio or diabetes care.
 * The tiles are built from a small list of title, icon and handler, and drawn by one shared
 * layout. What a press does is up to the parent, which passes in the handlers.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { fittedSize } from '@/components/ui/fittedSize';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { CovidVaccine } from '@/components/ui/icons/CovidVaccine';
import { Diabetes } from '@/components/ui/icons/Diabetes';
import { VeloraWelvioIcon } from '@/components/ui/icons/VeloraWelvioIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { serviceTitle } from './tiles';
import { tileStyles } from './tileStyles';

type ServicesForYouProps = {
  /** The user takes part in the health programme that stands in place of diabetes care. */
  isWelvioActive: boolean;
  /**
   * All three handlers are required, though only two are in use at a time: isWelvioActive decides
   * between the other two.
   */
  onBookVaccinePress: () => void;
  onManageDiabetesPress: () => void;
  onWelvioPress: () => void;
};

/**
 * memo compares props shallowly, so it saves a render only if the parent passes the same handler
 * functions each time. A change of window width still renders it again.
 */
export const ServicesForYou = memo(function ServicesForYou(props: ServicesForYouProps) {
  const { width } = useWindowDimensions();
  // Titles serve as React keys and as part of the test ids, so the two must differ.
  const services = [
    {
      title: serviceTitle(5, 'Book Covid Vaccination'),
      Icon: CovidVaccine,
      onPress: props.onBookVaccinePress,
    },
    props.isWelvioActive
      ? { title: 'Welvio', Icon: VeloraWelvioIcon, onPress: props.onWelvioPress }
      : { title: serviceTitle(6, 'Manage Diabetes'), Icon: Diabetes, onPress: props.onManageDiabetesPress },
  ];
  // Each tile takes half the window less 22. At a width of 360 that is 158, so the pair takes 316
  // and leaves 44 for margins and the gap. The font size follows the width as well.
  return (
    <View style={tileStyles.grid}>
      {services.map(({ title, Icon, onPress }) => (
        <Touchable
          key={title}
          {...generateTestID(`button-${title}`)}
          opacity={0.7}
          onPress={onPress}
          style={[tileStyles.tile, tileStyles.row, styles.tile, { width: width / 2 - 22 }]}
        >
          <Icon style={styles.icon} />
          <Text {...generateTestID(title)} style={[styles.title, { fontSize: fittedSize(14, width) }]}>
            {title}
          </Text>
          <ArrowRight style={tileStyles.arrow} />
        </Touchable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { minHeight: 58, paddingHorizontal: 12, paddingVertical: 8 },
  icon: { width: 28, height: 28 },
  title: { ...fonts.IBMPlexSansSemiBold(), flex: 1, color: colors.LIGHT_BLUE },
});

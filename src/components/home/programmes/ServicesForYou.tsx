/*
 * Draws two home tiles side by side: vaccination booking first, then either the Welvio programme
 * or diabetes care, depending on one flag. The tiles are built as plain data and mapped to the
 * same markup, and each press is handed back to the parent, so nothing here navigates or loads.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { serviceTitle } from '@/components/shared/homePages/tiles/tiles';
import { tileStyles } from '@/components/shared/homePages/tiles/tileStyles';
import { CovidVaccine } from '@/components/ui/icons/CovidVaccine';
import { Diabetes } from '@/components/ui/icons/Diabetes';
import { VeloraWelvioIcon } from '@/components/ui/icons/VeloraWelvioIcon';
import { LinkTile } from '../sections/LinkTile';

type ServicesForYouProps = {
  /** The user takes part in the health programme that stands in place of diabetes care. */
  isWelvioActive: boolean;
  onBookVaccinePress: () => void;
  onManageDiabetesPress: () => void;
  onWelvioPress: () => void;
};

/**
 * `memo` skips a render only while each prop stays identical, so it helps only if the parent
 * passes stable callbacks.
 */
export const ServicesForYou = memo(function ServicesForYou(props: ServicesForYouProps) {
  // The titles serve as React keys below, so the two must stay distinct.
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
  return (
    <View style={tileStyles.pair}>
      {services.map(({ title, Icon, onPress }) => (
        <LinkTile key={title} title={title} onPress={onPress} style={tileStyles.half}>
          <Icon style={styles.icon} />
        </LinkTile>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ icon: { width: 28, height: 28 } });

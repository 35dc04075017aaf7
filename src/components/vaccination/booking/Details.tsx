/*
 * Lays out the choices in order: dose, city, vaccine, site and slot. The component holds no state:
 * each chooser reports to `choice`, and the fields show what `choice.wish` then holds. Choosing a
 * city or a vaccine also scrolls to the end, where the sections for site and slot stand.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { AppConfig } from '@/config/AppConfig';
import { vaccineBooking } from '@/config/strings/vaccination';
import { getAge } from '@/helpers/dates';
import { ChooserField } from '../choosers/ChooserField';
import { HospitalCityChooser } from '../choosers/HospitalCityChooser';
import { VaccineDoseChooser } from '../choosers/VaccineDoseChooser';
import { VaccineTypeChooser } from '../choosers/VaccineTypeChooser';
import { ChooserCard } from './ChooserCard';
import { SiteSection } from './SiteSection';
import { SlotSection } from './SlotSection';
import type { VaccineBooking } from './useVaccineBooking';

/**
 * Doses are told apart by these titles: `wish.dose` is compared with them as text, so whatever
 * sets it has to use the same strings.
 */
const { title_dose_2, title_dose_booster } = vaccineBooking;

/** Everything that there is to choose for a vaccination. */
export function Details({ booking }: { booking: VaccineBooking }) {
  const { choice, scroll } = booking;
  const { wish, sites } = choice;
  // Read on each render and not once at the top of the module, so a later render sees lists that
  // have changed since.
  const { Vaccination_Cities_List: cities, Vaccine_Type: vaccines } = AppConfig.Configuration;
  // Says so only when the answer is in and empty, and a dose other than the booster is chosen.
  // While sites load, before a dose is chosen or for a booster, an empty list shows no note.
  const hasNoSites =
    sites.state === 'loaded' && !sites.items.length && !!wish.dose && wish.dose !== title_dose_booster;

  return (
    <>
      <ChooserCard title={vaccineBooking.choose_vaccination_dose_number}>
        <VaccineDoseChooser patientAge={getAge(wish.patient?.dateOfBirth)} onDoseChoosed={choice.chooseDose}>
          <ChooserField value={wish.dose} placeholder={vaccineBooking.select_vaccine_dose} />
        </VaccineDoseChooser>
      </ChooserCard>
      <ChooserCard title={vaccineBooking.select_city_mandatory}>
        <HospitalCityChooser
          dataList={cities}
          menuContainerStyle={styles.cities}
          onCityChoosed={(city) => {
            // City and vaccine change in one call, so a vaccine picked for the former city does
            // not stay behind. Whoever changes the city picks the vaccine again, which the title
            // calls mandatory for the second dose and optional otherwise.
            choice.change({ city, vaccine: '' });
            scroll.toEnd();
          }}
        >
          <ChooserField value={wish.city} placeholder={vaccineBooking.search_city} />
        </HospitalCityChooser>
      </ChooserCard>
      <ChooserCard
        title={
          wish.dose === title_dose_2
            ? vaccineBooking.select_vaccine_type_mandatory
            : vaccineBooking.select_vaccine_type_opt
        }
      >
        <VaccineTypeChooser
          vaccineTypeList={vaccines}
          onVaccineTypeChoosed={(vaccine) => {
            // A vaccine is handed over alone, as choosing one is no reason to empty the city.
            choice.change({ vaccine });
            scroll.toEnd();
          }}
        >
          <ChooserField value={wish.vaccine} placeholder={vaccineBooking.select_vaccine_type} />
        </VaccineTypeChooser>
        {hasNoSites && <Text style={styles.note}>{vaccineBooking.no_vaccination_sites_available}</Text>}
      </ChooserCard>
      <SiteSection booking={booking} />
      <SlotSection choice={choice} />
    </>
  );
}

/**
 * The limit of 300 is for the menu with the cities; the other two choosers are given none here.
 */
const styles = StyleSheet.create({
  cities: { maxHeight: 300 },
  note: { ...fonts.IBMPlexSansRegular(12), marginTop: 8, lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
});

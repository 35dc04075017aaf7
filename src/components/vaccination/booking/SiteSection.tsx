/*
 * Draws the selector of site and day once the sites are loaded, and a shimmer while they load.
 * Before a request and after a failed one it draws nothing.
 */
import { renderVaccinesHospitalSlotsLoaderShimmer } from '@/components/ui/shimmer/vaccination';
import { VaccineSiteDateSelector } from '../choosers/VaccineSiteDateSelector';
import type { VaccineBooking } from './useVaccineBooking';

/** The choice of the site and the day. */
export function SiteSection({ booking }: { booking: VaccineBooking }) {
  const { choice, params, scroll } = booking;
  const { wish, site, sites, siteReports } = choice;
  if (sites.state === 'loading') return renderVaccinesHospitalSlotsLoaderShimmer();
  if (sites.state !== 'loaded') return null;
  // A new `turn` as the key mounts the selector afresh, so what it keeps inside does not carry
  // over.
  return (
    <VaccineSiteDateSelector
      key={choice.turn}
      siteList={sites.items}
      chosen={site}
      showFilterStrip={Boolean(params.isCorporateSubscription)}
      isRetail={wish.isRetail}
      onRetailChanged={choice.choosePayer}
      city={wish.city}
      vaccineType={wish.vaccine}
      {...siteReports}
      onSiteResourceIdSelected={(id) => {
        siteReports.onSiteResourceIdSelected(id);
        // Comes after the report, as the page may grow through the choice before the delayed
        // scroll runs.
        scroll.toEnd();
      }}
    />
  );
}

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { commonValues } from '@/config/commonValues';
import { getVaccinationSites, getVaccinationSlots } from '@/graphql/calls/vaccination';
import type { Site, Slot } from '../choosers/records';
import { doseNumberOf, vaccineTypeOf, type DoseLabel } from '../labels';
import { useVaccinationClient } from '../useVaccinationClient';
import { brokenRule, cautions, isUsedUp, lacksVaccine, noSite, paysSelf, type Wish } from './model';
import type { VaccineBookingParams } from './params';
import { useList } from './useList';

const askedFor = ({ patient, dose, vaccine, isRetail }: Wish) => ({
  is_retail: isRetail,
  patient_id: patient?.id ?? '',
  dose_number: doseNumberOf(dose),
  ...(vaccine && { vaccine_type: vaccineTypeOf(vaccine) }),
});

/** Who is vaccinated, with what, where and when. A new wish takes back the site and the slot of the last one. */
export function useWish(params: VaccineBookingParams) {
  const { showVelAlert, hideVelAlert } = useUIElements();
  const buildClient = useVaccinationClient();
  const [wish, setWish] = useState<Wish>({ dose: '', city: '', vaccine: '', isRetail: paysSelf(params) });
  const [site, setSite] = useState(noSite);
  const [slot, setSlot] = useState<Slot>();
  const slots = useList<Slot>('VaccineBookingScreen_slots');
  const isCautioned = useRef(false);
  const sites = useList<Site>('VaccineBookingScreen_sites', (description) => {
    // It would take away the question about another dose.
    if (!isCautioned.current) showVelAlert({ title: 'Hey!', description });
  });

  /** Nothing that was offered for another wish can be booked for this one. */
  function change(part: Partial<Wish>) {
    const next = { ...wish, ...part };
    setWish(next);
    setSite(noSite);
    setSlot(undefined);
    slots.clear();
    const rule = brokenRule(next);
    if (rule) showVelAlert({ title: 'Oops!', description: rule.message });
    if (!next.city || rule || lacksVaccine(next)) return sites.clear();
    return sites.load(async () => {
      const answer = await getVaccinationSites(await buildClient(), { city: next.city, ...askedFor(next) });
      return { items: answer?.response ?? [], message: answer?.message };
    });
  }

  function loadSlots() {
    if (!site.id || !site.date) return;
    const asked = { resource_id: site.id, session_date: site.date, ...askedFor(wish) };
    slots.load(async () => ({ items: await getVaccinationSlots(await buildClient(), asked) }));
  }
  const onSite = useEffectEvent(loadSlots);
  useEffect(() => onSite(), [site.id, site.date]);

  return {
    wish,
    change,
    chooseDose(dose: DoseLabel | '') {
      const caution = cautions[dose];
      if (!caution) return change({ dose });
      const close = () => {
        isCautioned.current = false;
        hideVelAlert();
      };
      isCautioned.current = true;
      return showVelAlert({
        ...caution,
        showCloseIcon: true,
        onCloseIconPress: close,
        onPressOutside: close,
        onPressOk() {
          close();
          change({ dose });
        },
      });
    },
    choosePayer(isRetail: boolean) {
      if (isRetail === wish.isRetail) return;
      if (isRetail || !isUsedUp(params)) return change({ isRetail });
      const description =
        AppConfig.Configuration.Used_Up_Alotted_Slot_Msg || commonValues.Used_Up_Alotted_Slot_Msg;
      showVelAlert({ title: 'Oops!', description });
    },
    sites: { ...sites, retry: () => change({}) },
    slots: { ...slots, retry: loadSlots },
    site,
    siteReports: {
      onSiteResourceIdSelected: (id: string) => setSite((last) => ({ ...last, id })),
      onDateSelected: (date: string) => setSite((last) => ({ ...last, date })),
      onHospitalSiteSelected(name: string, address: string) {
        setSite((last) => ({ ...last, name, address }));
        setSlot(undefined);
      },
    },
    slot,
    setSlot,
  };
}

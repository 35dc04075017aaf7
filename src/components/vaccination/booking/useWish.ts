/*
 * Keeps the choices of a booking and loads what depends on them: city and vaccine lead to sites, a
 * site and a date lead to slots. A change of person, place, vaccine or payer clears site and slot
 * and raises turn, which is part of both load keys and so makes both lists load anew. A change of
 * dose alone goes through take and leaves turn as it is. Alerts for broken rules, cautions and
 * answers share one alert display, hence the care about their order.
 */
import { useRef, useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { commonValues } from '@/config/commonValues';
import { getVaccinationSites, getVaccinationSlots } from '@/graphql/calls/vaccination';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import type { Slot } from '../choosers/records';
import { doseNumberOf, vaccineTypeOf, type DoseLabel } from '../labels';
import { useVaccinationClient } from '../useVaccinationClient';
import { brokenRule, cautions, isUsedUp, lacksVaccine, noSite, paysSelf, type Wish } from './model';
import type { VaccineBookingParams } from './params';

/**
 * The part that both requests share. The vaccine type is left out altogether while no vaccine is
 * chosen, instead of being sent empty.
 */
const askedFor = ({ patient, dose, vaccine, isRetail }: Wish) => ({
  is_retail: isRetail,
  patient_id: patient?.id ?? '',
  dose_number: doseNumberOf(dose),
  ...(vaccine && { vaccine_type: vaccineTypeOf(vaccine) }),
});

/** Who is vaccinated, with what, where and when. */
export function useWish(params: VaccineBookingParams) {
  const { showVelAlert, hideVelAlert } = useUIElements();
  const buildClient = useVaccinationClient();
  const [wish, setWish] = useState<Wish>({ dose: '', city: '', vaccine: '', isRetail: paysSelf(params) });
  const [site, setSite] = useState(noSite);
  const [slot, setSlot] = useState<Slot>();
  /** Counts the changes that load sites and slots anew. */
  const [turn, setTurn] = useState(0);
  // A ref and not state, because the answer for the sites may arrive in a callback from an older
  // render and must still see the present value.
  const isCautioned = useRef(false);

  // Until a city and, where needed, a vaccine are chosen, nothing is requested and the returned
  // state is 'none'.
  const canHaveSites = Boolean(wish.city) && !lacksVaccine(wish);
  const sites = useLoad(
    'VaccineBookingScreen_sites',
    async () =>
      brokenRule(wish)
        ? undefined
        : getVaccinationSites(await buildClient(), { city: wish.city, ...askedFor(wish) }),
    {
      // Another dose alone asks for nothing: what is chosen among these sites stays.
      key: wish.city ? String(turn) : '',
      isWanted: canHaveSites,
      isOnce: true,
      onAnswer(answer) {
        const description = answer?.message;
        // An alert would replace the caution that the user is just asked to accept.
        if (description && !isCautioned.current) showVelAlert({ title: 'Hey!', description });
      },
      onFailure: () => handleGraphQlError(),
    },
  );
  const canHaveSlots = Boolean(site.id && site.date);
  const slots = useLoad(
    'VaccineBookingScreen_slots',
    async () => {
      // The dose is read when the slots are loaded; it is not part of the key.
      const asked = { resource_id: site.id, session_date: site.date, ...askedFor(wish) };
      return getVaccinationSlots(await buildClient(), asked);
    },
    {
      key: canHaveSlots ? `${turn} ${site.id} ${site.date}` : '',
      onFailure: () => handleGraphQlError(),
    },
  );

  function take(next: Wish) {
    setWish(next);
    // A missing vaccine is no broken rule yet, so the user is not alerted halfway through
    // choosing. A wish that does break a rule is stored all the same, but then no sites are
    // requested for it.
    const rule = lacksVaccine(next) ? undefined : brokenRule(next);
    if (rule) showVelAlert({ title: 'Oops!', description: rule.message });
  }
  /** What was offered for another person, place, vaccine or payer cannot be booked for this one. */
  function change(part: Partial<Wish>) {
    // Builds on the wish of the current render, so fields that change together belong in one call.
    take({ ...wish, ...part });
    setSite(noSite);
    setSlot(undefined);
    setTurn(turn + 1);
  }

  return {
    wish,
    change,
    chooseDose(dose: DoseLabel | '') {
      const caution = cautions[dose];
      // A dose without a caution is taken at once. With one, the wish stays as it was until OK is
      // pressed; closing the alert keeps the earlier dose.
      if (!caution) return take({ ...wish, dose });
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
          // Closed first, since take may show the alert of a broken rule, which a later hide would
          // remove.
          close();
          take({ ...wish, dose });
        },
      });
    },
    choosePayer(isRetail: boolean) {
      if (isRetail === wish.isRetail) return;
      // Paying oneself is open to everybody; only the switch to the employer is refused once the
      // allotment is used up.
      if (isRetail || !isUsedUp(params)) return change({ isRetail });
      const description =
        AppConfig.Configuration.Used_Up_Alotted_Slot_Msg || commonValues.Used_Up_Alotted_Slot_Msg;
      showVelAlert({ title: 'Oops!', description });
    },
    turn,
    sites: { state: canHaveSites ? sites.state : 'none', items: sites.answer?.response ?? [] },
    slots: { state: canHaveSlots ? slots.state : 'none', items: slots.answer ?? [], retry: slots.retry },
    site,
    siteReports: {
      // Each report builds on the last state, so id, date and name add up even when they arrive
      // before the next render.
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

import { useRef, useState } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { LocationDetails } from '@/helpers/address';
import { doRequestAndAccessLocationModified } from '@/helpers/location';
import { CommonBugFender } from '@/platform/logging';
import { postDetectPressed, postModePressed, postSorted, type Facts } from '../listing/events';
import type { Criteria } from '../listing/params';
import type { useDoctorList, LoadOptions } from '../listing/useDoctorList';
import { usePlaceFirst } from '../place/usePlaceFirst';
import { sortings, type Sorting, type SortingName } from './sortings';

export type NearbyQuestion = 'open' | 'detecting';

type List = Pick<ReturnType<typeof useDoctorList>, 'keep' | 'load'>;

/** Everything that orders the list anew: the menu, the place in the header and the way to consult. */
export function useSorting(facts: Facts, { keep, load }: List) {
  const placeFirst = usePlaceFirst(facts.openingMode === 'ONLINE');
  const { locationDetails, setLocationDetails } = useAppCommonData();
  const [nearbyQuestion, setNearbyQuestion] = useState<NearbyQuestion>();
  const hasChosen = useRef(false);

  function apply(sorting: Sorting, options?: LoadOptions, more?: Partial<Criteria>) {
    hasChosen.current = true;
    load({ ...more, sorting }, options);
  }

  function applyChosen(name: SortingName, options?: LoadOptions, more?: Partial<Criteria>) {
    postSorted(facts, sortings[name]);
    apply(sortings[name], options, more);
  }

  /** Goes on with a place. A user who gives none gets the doctors by their next free time. */
  const withPlace = (act: (place: LocationDetails) => void, more?: Partial<Criteria>) =>
    placeFirst(act, {
      goBack: true,
      onClickBack: () => applyChosen('availability', { onlyIfNew: true }, more),
    });

  function choose(name: SortingName, more?: Partial<Criteria>) {
    if (name === 'availability') return applyChosen(name, undefined, more);
    if (name === 'location') return withPlace((place) => applyChosen(name, { place }));
    postSorted(facts, sortings[name]);
    if (!locationDetails) return withPlace((place) => apply(sortings[name], { place }));
    hasChosen.current = true;
    keep({ sorting: sortings.nearby });
    setNearbyQuestion('open');
  }

  function changePlace(place: LocationDetails) {
    const { sorting } = facts.criteria;
    apply(sorting.value === sortings.availability.value ? sortings.location : sorting, { place });
  }

  function stayHere() {
    setNearbyQuestion(undefined);
    if (locationDetails) apply(sortings.nearby);
  }

  async function detect() {
    postDetectPressed(facts);
    setNearbyQuestion('detecting');
    try {
      const place = await doRequestAndAccessLocationModified();
      setLocationDetails(place);
      setNearbyQuestion(undefined);
      apply(sortings.nearby, { place });
    } catch (error) {
      void CommonBugFender('DoctorSearchListing_detectLocation', error);
      setNearbyQuestion('open');
      // The question still stands, and with it the name of the order that the user wants.
      load({ sorting: { ...sortings.availability, label: sortings.nearby.label } });
    }
  }

  function changeMode(mode: Criteria['mode']) {
    postModePressed(facts, mode);
    if (mode === 'ONLINE') return apply(sortings.availability, undefined, { mode });
    // A list that was opened for visits does not wait for the place.
    if (facts.openingMode === mode && !locationDetails) apply(sortings.location, undefined, { mode });
    withPlace((place) => apply(sortings.location, { place }, { mode }), { mode });
  }

  return {
    choose,
    changePlace,
    changeMode,
    nearby: {
      question: nearbyQuestion,
      stayHere,
      detect: () => void detect(),
    },
    /** Whether the user went ahead of what the operator sorts by. */
    hasChosen: () => hasChosen.current,
  };
}

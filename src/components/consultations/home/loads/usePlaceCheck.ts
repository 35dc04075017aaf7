import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { Navigation } from '@/common/navigation';
import { useReader } from '@/components/shared/booking/useReader';
import { fetchUserCurrentLocation } from '@/helpers/location';
import { CommonBugFender } from '@/platform/logging';
import { useAppCommonData } from '@/providers/AppCommonData';
import { usePlacePicker } from '../../doctors/place/usePlaceFirst';
import { sectionOf } from '../../doctors/search/model';
import { postPlacePicked } from '../search/events';
import type { Tab } from '../types';

/** The section of hospitals nearby needs a place: asks for one when the user cannot be located. */
export function usePlaceCheck(isOnlineConsultMode: boolean) {
  const navigation = useNavigation<Navigation>();
  const { userCurrentLocation: placeRef } = useAppCommonData();
  const reader = useReader();
  const pick = usePlacePicker(isOnlineConsultMode);
  const newest = useRef(0);
  const hasAsked = useRef(false);

  return async function checkPlace({ sections, tab_title }: Tab, isPressed = false) {
    const own = ++newest.current;
    if (!sectionOf(sections, 'HOSPITALS_NEAR_YOU')) return;
    try {
      await fetchUserCurrentLocation();
    } catch (error) {
      void CommonBugFender('AutoDetectLocation_ConsultHomeScreen', error);
      const isHere = own === newest.current && navigation.isFocused();
      // After closing the picker without an answer, the user is asked again only when they press the tab.
      if (placeRef.current || !isHere || (hasAsked.current && !isPressed)) return;
      hasAsked.current = true;
      // The tab shows only from the next drawing on.
      const atTab = { ...reader, home: { ...reader.home, tab: tab_title ?? '' } };
      pick({
        goBack: true,
        postEventClickSelectLocation: (name) => postPlacePicked(atTab, {}, name, isOnlineConsultMode),
      });
    }
  };
}

/*
 * Joins the sticky cart container to navigation and to the plans pop-up. The pop-up has two
 * switches, a local one set by the upgrade button and showOrvanaPlans in the store, which other
 * screens can set, and either of them is enough to open it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { orvanaMembershipSelector, setShowOrvanaPlans } from '@/store/orvanaMembership/slice';
import { OrvanaBottomContainer } from '../../buyAgain/OrvanaBottomContainer';
import { PharmacyPlansPopup } from '../../buyAgain/PharmacyPlansPopup';

/** The cart below the page, while there is something in it, and the plans that it or another screen asks for. */
export function CartBar() {
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const { showOrvanaPlans } = useSelector(orvanaMembershipSelector);
  const [isPlansModalOpen, setIsPlansModalOpen] = useState(false);

  // Clears both switches, whichever opened the pop-up: with one left on, the condition below would
  // stay true and the pop-up would not close.
  function closePlans() {
    setIsPlansModalOpen(false);
    dispatch(setShowOrvanaPlans(false));
  }

  return (
    <>
      <OrvanaBottomContainer
        onPressGoToCart={() => navigation.navigate(AppRoutes.PharmacyCart)}
        onPressUpgradeTo={() => setIsPlansModalOpen(true)}
      />
      {(isPlansModalOpen || showOrvanaPlans) && (
        <PharmacyPlansPopup orvanaEventSource="Medicine Sticky" closeModal={closePlans} />
      )}
    </>
  );
}

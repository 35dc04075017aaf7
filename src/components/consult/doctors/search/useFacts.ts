/*
 * Extends the shared reader with the place, the tab of the consult home and the full membership
 * from the store, which makes up the facts that the search events take. Missing and empty packages
 * both give `hasPackages` false.
 */
import { useSelector } from 'react-redux';
import { useAppCommonData } from '@/app/providers/AppCommonData';
import { useConsultData } from '@/app/providers/ConsultData';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { useReader } from '../profile/useReader';
import type { Facts } from './events';

/** Gathers what the events of the search need. */
export function useFacts(): Facts {
  const reader = useReader();
  const membership = useSelector(orvanaMembershipSelector);
  const { locationDetails: place } = useAppCommonData();
  const { newConsultHomeTabTitle: tab, otherConsultPackages: packages } = useConsultData();
  return { ...reader, membership, place, tab, hasPackages: Boolean(packages && packages.length > 0) };
}

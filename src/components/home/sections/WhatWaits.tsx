/*
 * Shows the medibar once home has data for it and its content is ready. Closing goes back to home
 * through closeMedibar, as this component keeps no state.
 */
import { useNavigation } from '@react-navigation/native';
import { Medibar } from '@/components/shared/homePages/medibar/Medibar';
import type { HomeNavigation } from '@/components/shared/homePages/types';
import { useHome } from '../HomeContext';

/** Stands below the page, also while the user searches. */
export function WhatWaits() {
  const navigation = useNavigation<HomeNavigation>();
  const { medibarData, closeMedibar, isContentReady } = useHome();
  if (!medibarData || !isContentReady) return null;
  return (
    <Medibar medibarData={medibarData} navSrc="Home Page" navigation={navigation} onClose={closeMedibar} />
  );
}

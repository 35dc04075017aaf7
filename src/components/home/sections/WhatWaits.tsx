import { useNavigation } from '@react-navigation/native';
import { Medibar } from '@/components/consultations/home/medibar/Medibar';
import { useHome } from '../HomeContext';
import type { HomeNavigation } from '../types';

/** Stands below the page, also while the user searches. */
export function WhatWaits() {
  const navigation = useNavigation<HomeNavigation>();
  const { medibarData, closeMedibar, isContentReady } = useHome();
  if (!medibarData || !isContentReady) return null;
  return (
    <Medibar medibarData={medibarData} navSrc="Home Page" navigation={navigation} onClose={closeMedibar} />
  );
}

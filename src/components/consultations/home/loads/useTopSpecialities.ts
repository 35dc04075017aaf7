/*
 * Matches the specialities named in the selected tab's TOP_SPECIALITIES sections against the full
 * list, then stores the matches and the remainder in the shared consult data.
 */
import { useEffect } from 'react';
import { useConsultData } from '@/providers/ConsultData';
import { withoutTop, type Speciality } from '../../doctors/search/model';
import type { Section } from '../types';
import { getConsultAllMetadataSpecialities, getMatchedMetadataAllSpecialities } from './model';

/** Parts the specialities into those that the selected tab puts in front and the others. */
export function useTopSpecialities(all: readonly Speciality[]) {
  const data = useConsultData();
  const { setNewConsultHomeScreenTopSpecialities: setTop, setConsultOtherSpecialities: setOthers } = data;
  const sections = data.selectedTabSection as Section[] | null;
  useEffect(() => {
    const top = getConsultAllMetadataSpecialities(
      sections?.filter(({ section_type }) => section_type === 'TOP_SPECIALITIES'),
    );
    // The list and the sections come from separate loads. Until both are there, or when a tab
    // names no top specialities, the former split stays.
    if (all.length === 0 || top.length === 0) return;
    setTop(getMatchedMetadataAllSpecialities(top, all));
    setOthers(withoutTop(all, top));
  }, [all, sections, setTop, setOthers]);
}

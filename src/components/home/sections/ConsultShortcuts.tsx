/*
 * Puts two tiles side by side under a heading, one for a visit and one for a video consultation.
 * The tiles only draw and pass on taps; what a tap does is settled in useConsultShortcuts, which
 * supplies both handlers. Each icon goes in as a child of LinkTile and so stands before the title.
 */
import { View } from 'react-native';
import { tileStyles } from '@/components/shared/homePages/tiles/tileStyles';
import { HospitalVisit } from '@/components/ui/icons/HospitalVisit';
import { VideoConsult } from '@/components/ui/icons/VideoConsult';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { LinkTile } from './LinkTile';
import { useConsultShortcuts } from './useConsultShortcuts';

export function ConsultShortcuts() {
  const { onHospitalVisitPress, onVideoConsultPress } = useConsultShortcuts();
  return (
    <>
      <SectionTitleHeader title="Book Doctor Consult" />
      <View style={tileStyles.pair}>
        <LinkTile title="Hospital Visit" onPress={onHospitalVisitPress} style={tileStyles.half}>
          <HospitalVisit />
        </LinkTile>
        <LinkTile title="Video Consult" onPress={onVideoConsultPress} style={tileStyles.half}>
          <VideoConsult />
        </LinkTile>
      </View>
    </>
  );
}

/*
 * Pages through the nudges at a fixed interval; a press hands over the nudge of its row, whereas
 * closing passes none, so the caller cannot tell the row.
 */
import { PageCarousel } from '@/components/ui/PageCarousel';
import type { Nudge } from './model';
import { NudgeRow } from './NudgeRow';

type NudgeCarouselProps = {
  nudges: Nudge[];
  onPress: (nudge: Nudge) => void;
  onClose: () => void;
  onTurn: (index: number) => void;
};

const SHOWN_FOR = 5000;

export const NudgeCarousel = ({ nudges, onPress, onClose, onTurn }: NudgeCarouselProps) => (
  <PageCarousel
    data={nudges}
    height={70}
    interval={SHOWN_FOR}
    onTurn={onTurn}
    renderItem={(nudge) => <NudgeRow nudge={nudge} onPress={() => onPress(nudge)} onClose={onClose} />}
  />
);

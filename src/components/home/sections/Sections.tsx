/*
 * Renders the given sections in order, each in a boundary of its own, so that an error while one
 * renders does not take down its neighbours.
 */
import type { ComponentType } from 'react';
import { AppConfig } from '@/config/AppConfig';
import { SectionBoundary } from '@/components/ui/SectionBoundary';

type SectionsProps = { sections: { Section: ComponentType; isLeftOutOfLeanerVersion?: boolean }[] };

/** Each section knows whether it has something to show. */
export function Sections({ sections }: SectionsProps) {
  const isLeaner = AppConfig.Configuration.IS_LEANER_VERSION;
  // A section left out still fills its place with null.
  return sections.map(({ Section, isLeftOutOfLeanerVersion }, place) =>
    isLeaner && isLeftOutOfLeanerVersion ? null : (
      <SectionBoundary key={place} label="HomeScreen_section">
        <Section />
      </SectionBoundary>
    ),
  );
}

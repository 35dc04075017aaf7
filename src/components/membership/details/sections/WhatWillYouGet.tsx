/*
 * Lists the headings of a plan's benefits in a folding card, leaving the look of each line to the
 * caller.
 */
import { Fragment, type ReactNode } from 'react';
import type { OrvanaBenefit } from '@/helpers/membership/heldPlans';
import { Collapsible } from './Collapsible';

type WhatWillYouGetProps = {
  benefits: readonly OrvanaBenefit[];
  /**
   * Gets an empty string for a benefit without a heading. The fragment around the result carries
   * the key, so the callback needn't set one.
   */
  getEllipseBulletPoint: (text: string) => ReactNode;
};

/** What a higher plan gives. */
export const WhatWillYouGet = ({ benefits, getEllipseBulletPoint }: WhatWillYouGetProps) => (
  <Collapsible heading="What Will You Get!">
    {benefits.map((benefit, at) => (
      <Fragment key={benefit._id ?? at}>{getEllipseBulletPoint(benefit.headerContent ?? '')}</Fragment>
    ))}
  </Collapsible>
);

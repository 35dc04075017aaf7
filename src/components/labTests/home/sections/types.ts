import type { Maybe } from '@/common/maybe';
import type { LabTestWidget, WidgetItem } from '@/api/contentTypes';
import type { PricingEntries } from '@/helpers/labTests/types';

/** An item of a section. The back end adds the prices. */
export type SectionItem = WidgetItem & {
  diagnosticPricing?: PricingEntries;
  packageCalculatedMrp?: Maybe<number>;
  gender?: Maybe<string>;
  inclusions?: Maybe<readonly Maybe<number>[]>;
};

/** A part of the lab-test home, as the content service lays it out for a city. */
export type Section = Omit<LabTestWidget, 'diagnosticWidgetData'> & { diagnosticWidgetData?: SectionItem[] };

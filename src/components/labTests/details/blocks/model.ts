/*
 * Turns the content of a lab test into the texts and lists that its blocks show. Observations are
 * grouped under their headings in one pass, which depends on the order in which they come. The
 * text helpers try one source after another and end in a fixed word, an empty text or undefined,
 * so they can run before the content has loaded.
 */
import type { LabTestDetails, Observation } from '@/api/contentTypes';
import { diagnosticsDetails } from '@/config/strings/labTests';
import { filterHtmlContent, nameFormater } from '@/helpers/text';
import type { TestInfo } from '../types';

// What is in an item

export type Inclusion = NonNullable<LabTestDetails['diagnosticInclusionName']>[number];

export const inclusionsTitle = nameFormater(diagnosticsDetails.totalTests, 'title');

export const observationsOf = ({ TestObservation }: Inclusion): readonly Observation[] =>
  typeof TestObservation === 'object' ? TestObservation : [];

/** A value that is measured only if others call for it. */
export const isConditional = ({ mandatoryValue }: Observation) => mandatoryValue === '0';
export const hasConditional = (inclusion: Inclusion) => observationsOf(inclusion).some(isConditional);

const isHeading = ({ isHeader }: Observation) => isHeader?.toLowerCase() === 'yes';

/**
 * Two observations without an id are not the same, so neither is dropped as a repeat.
 */
const isSame = (one: Observation, other: Observation) =>
  one.observationID !== undefined && one.observationID === other.observationID;

type Group = { observation: Observation; children: Observation[] };

/** Everything after a heading belongs to it, each value once. */
export function groupObservations(observations: readonly Observation[]): Group[] {
  const groups: Group[] = [];
  for (const observation of observations) {
    const latest = groups.at(-1);
    // A new group starts at a heading, at the very first observation, and after a group that is no
    // heading. An observation without a heading therefore keeps an empty list of children.
    if (isHeading(observation) || !latest || !isHeading(latest.observation))
      groups.push({ observation, children: [] });
    else if (!latest.children.some((one) => isSame(one, observation))) latest.children.push(observation);
  }
  return groups;
}

// Report time

type ReportTexts = Pick<LabTestDetails, 'diagnosticReportCustomerText' | 'diagnosticReportGenerationTime'>;

/** The first two words of the back end's text say what it is about. */
export function reportLineOf(reportTat: string, content: ReportTexts = {}) {
  // An empty customer text also falls through to the generation time.
  const general = content.diagnosticReportCustomerText || content.diagnosticReportGenerationTime || '';
  if (!reportTat) return general ? { label: 'Reports ', value: general } : undefined;
  // "Get reports by noon" gives the label "Get reports: " and formats "by noon" as the value. With
  // only two words there is no third to show, and the general text takes its place.
  const words = reportTat.split(' ');
  const label = words.slice(0, 2).join(' ');
  return {
    label: `${label}${label.includes(':') ? '' : ':'} `,
    value: words[2] ? nameFormater(words.slice(2).join(' ')) : general,
  };
}

// About the item

export function samplesOf(content: LabTestDetails = {}) {
  // Names are formatted before the set is built, so that spellings differing only in case merge
  // into one.
  const names = (content.diagnosticInclusionName ?? []).map(({ sampleTypeName }) =>
    nameFormater(sampleTypeName, 'title'),
  );
  return [...new Set(names)].filter(Boolean).join(', ');
}

const genders: Record<string, string> = { B: 'Male And Female', M: 'Male', F: 'Female' };

export function genderOf(content?: LabTestDetails, testInfo?: TestInfo) {
  // An unknown or absent code finds nothing here and ends as "Both", without the "For" that known
  // codes get.
  const gender = genders[testInfo?.Gender ?? ''];
  return nameFormater(content?.diagnosticGender, 'title') || (gender ? `For ${gender}` : 'Both');
}

/** Words that only a hard space parts stay apart. */
export const descriptionOf = (html: string) => filterHtmlContent(html.replace(/&(amp;)?nbsp;/g, '\n'));

/**
 * The order matters: tags that end a line or block become spaces first, so "a<br>b" gives "a b",
 * while the rest vanish, so "a<i>b</i>" gives "ab". Runs of white space, including the line breaks
 * put in for hard spaces, shrink to one space last.
 */
export const plainDescription = (html: string) =>
  descriptionOf(html)
    .replace(/<\/?(?:p|br|div|li|t[dr]|h\d)\b[^>]*>/gi, ' ')
    .replace(/<[^>]*>/g, '')
    .replace(/\s+/g, ' ')
    .trim();

/*
 * Finds what can be read about the values of a report, in two requests: the first answers which
 * content code belongs to which test and parameter, the second brings the contents of those codes.
 * `explain` joins both answers into a map under `keyOf`, and `useExplanations` loads that map for
 * the report at hand. Until there is an answer, callers get an empty map, so they need no check of
 * their own.
 */
import { getIonicCode } from '@/api/content';
import type { ParameterExplanation } from '@/api/contentTypes';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { GET_INFORMATIVE_CONTENT } from '@/graphql/documents/records/reading';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useLoad } from '@/helpers/useLoad';
import { CommonBugFender } from '@/platform/logging';
import { useWhose } from '../whose';
import { testsOf, type Report } from './model';

type Text = string | null | undefined;
type Explanations = ReadonlyMap<string, ParameterExplanation>;

/**
 * One map for all empty cases, so that its identity stays the same from render to render.
 */
const none: Explanations = new Map();

/**
 * The test name is part of the key because two tests of a report can hold a parameter of the same
 * name. Lookups have to pass both names just as the map was built with them.
 */
export const keyOf = (testName: Text, parameterName: Text) => `${testName} / ${parameterName}`;

/** What can be asked about: each value of the report. */
const valuesOf = (report: Report) =>
  testsOf(report).flatMap(({ labTestName: testName, labTestResults }) =>
    (labTestResults ?? []).map((result) => ({
      testName,
      parameterName: result?.parameterName,
      loincCode: result?.loincCode,
    })),
  );

async function explain(
  client: VeloraClient,
  params: ReturnType<typeof valuesOf>,
  uhid: Text,
  tell: (error: unknown) => void,
): Promise<Explanations> {
  const { data } = await client.query({
    query: GET_INFORMATIVE_CONTENT,
    variables: { uhid: uhid || 'null', params },
  });
  // Codes become numbers here, and entries without one are dropped.
  const known = (data.getInformativeContent?.response ?? []).flatMap((one) =>
    one?.contentCode ? [{ key: keyOf(one.testName, one.parameterName), code: Number(one.contentCode) }] : [],
  );
  if (!known.length) return none;
  // A failure of this second request is told here and ends in an empty map. One of the first
  // request is not caught, and rejects the whole of `explain`.
  const answer = await getIonicCode(known.map(({ code }) => code)).catch((error: unknown) => {
    void CommonBugFender('Fetch_info_content_PHR', error);
    tell(error);
    return undefined;
  });
  const contents = answer?.data.success ? (answer.data.data ?? []) : [];
  return new Map(
    known.flatMap(({ key, code }) => {
      // Both sides are compared as numbers, so '12' and 12 match. The loop runs over the keys, so
      // two parameters with one code each get the content; an empty content gets no entry.
      const content = contents.find(({ identifier }) => Number(identifier) === code);
      return content?.content?.length ? [[key, content] as const] : [];
    }),
  );
}

/** What there is to read about the values of a report, by test and value. */
export function useExplanations(report: Report | undefined) {
  const client = useClient();
  const { profile, chosen } = useWhose();
  /** Among the records of the whole family the findings just stand without. */
  const tell = (error: unknown) => {
    if (profile) handleGraphQlError(error);
  };
  // The list is new at each render, but its JSON below stays the same text while the values do,
  // which makes it fit as a key.
  const values = report ? valuesOf(report) : [];
  const { answer: explanations = none, state } = useLoad(
    'HealthRecordsHome_fetchTestData_PHR',
    () => explain(client, values, chosen?.uhid, tell),
    { key: values.length ? JSON.stringify(values) : '', onFailure: tell },
  );
  // Without values there is nothing to wait for, whatever state the load is in.
  return { explanations, isExplaining: values.length > 0 && state === 'loading' };
}

/** The three numbers of a version; the text may leave out the last ones and say more around them. */
const numbersOf = (version: string | number | null | undefined) =>
  /(\d+)(?:\.(\d+))?(?:\.(\d+))?/
    .exec(String(version ?? ''))
    ?.slice(1)
    .map((number = '0') => Number(number));

/** Whether a version came out before another. Of what is no version nobody can tell. */
export function isOlderVersion(version: Parameters<typeof numbersOf>[0], other: typeof version) {
  const [mine, others] = [numbersOf(version), numbersOf(other)];
  const difference = others?.map((number, place) => number - (mine?.[place] ?? number)).find(Boolean);
  return (difference ?? 0) > 0;
}

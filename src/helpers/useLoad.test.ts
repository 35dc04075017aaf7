/*
 * Checks which requests useLoad sends and what it shows while they are open, answered or failed.
 * The helper patientPage renders the hook with requests that stay open until a test settles them,
 * so answers can come late, out of order or after the page has changed. They are listed in the
 * order asked, and the length of that list shows whether the hook asked at all. Rerendering with
 * other props plays the part of the user who moves between pages and patients. The news tests also
 * replace the clock, as news is acted on with a delay.
 */
import { act, renderHook } from '@testing-library/react-native';
import { tellNews } from '@/common/news';
import { useLoad } from './useLoad';

type PatientPage = {
  patientId: string;
  isWanted?: boolean;
  params?: object;
  isOnce?: boolean;
  isLive?: boolean;
  isAwaited?: boolean;
};
type Asked = { about: string; answer: (value: string) => void; fail: () => void };

/** A page that asks for something of a patient, and the questions that it has sent. */
async function patientPage(first: PatientPage) {
  const asked: Asked[] = [];
  const onAnswer = jest.fn();
  const page = await renderHook(
    ({ patientId, ...options }: PatientPage) =>
      useLoad(
        'Page_ofPatient',
        () =>
          new Promise<string>((resolve, reject) => {
            // Runs as soon as the hook asks, so an entry exists before its answer does; asked[0]
            // is the first request, whoever it is about.
            asked.push({ about: patientId, answer: resolve, fail: () => reject(new Error('No network')) });
          }),
        { key: patientId, ...options, onAnswer },
      ),
    { initialProps: first },
  );
  return { asked, onAnswer, page };
}

test('what comes late for the former patient never shows for the next', async () => {
  const { asked, page } = await patientPage({ patientId: 'Asha' });
  await page.rerender({ patientId: 'Rohan' });
  await act(async () => asked[1]?.answer('of Rohan'));
  await act(async () => asked[0]?.answer('of Asha'));
  expect(page.result.current).toMatchObject({ state: 'loaded', answer: 'of Rohan' });
  // Only one answer is held, together with its key. Asha's was dropped and Rohan's has another
  // key, so nothing may show.
  await page.rerender({ patientId: 'Asha' });
  expect(page.result.current).toMatchObject({ state: 'loading' });
  expect(page.result.current.answer).toBeUndefined();
});

// With isWanted false Rohan is never asked about, so no newer request displaces Asha's. It is the
// change of key alone that must stop it.
test('an answer about the former patient is dropped while another page is in front', async () => {
  const { asked, onAnswer, page } = await patientPage({ patientId: 'Asha', isWanted: true });
  await page.rerender({ patientId: 'Asha', isWanted: false });
  await page.rerender({ patientId: 'Rohan', isWanted: false });
  await act(async () => asked[0]?.answer('of Asha'));
  expect(onAnswer).not.toHaveBeenCalled();
});

test('what is loaded once for each patient is loaded again for one who is selected again', async () => {
  const { asked, page } = await patientPage({ patientId: 'Asha', isWanted: true, isOnce: true });
  await act(async () => asked[0]?.answer('of Asha'));
  await page.rerender({ patientId: 'Asha', isWanted: false, isOnce: true });
  await page.rerender({ patientId: 'Asha', isWanted: true, isOnce: true });
  expect(asked).toHaveLength(1);
  // Rohan is not asked about here, yet passing through his key clears the note that an answer
  // exists, so Asha counts as new.
  await page.rerender({ patientId: 'Rohan', isWanted: false, isOnce: true });
  await page.rerender({ patientId: 'Asha', isWanted: true, isOnce: true });
  expect(asked).toHaveLength(2);
});

test('nothing is asked for nobody, and what is on its way for somebody is dropped', async () => {
  const { asked, page } = await patientPage({ patientId: 'Asha' });
  await page.rerender({ patientId: '' });
  // Even an explicit retry sends nothing under an empty key; it only sets the state to loading.
  await act(async () => page.result.current.retry());
  await act(async () => asked[0]?.answer('of Asha'));
  expect(asked).toHaveLength(1);
  expect(page.result.current).toMatchObject({ state: 'loading' });
});

test('a page that is shown again asks again; a failure leaves what is known, and can be tried again', async () => {
  const { asked, page } = await patientPage({ patientId: 'Asha', isWanted: true });
  await act(async () => asked[0]?.answer('old'));
  await page.rerender({ patientId: 'Asha', isWanted: false });
  // Without isAwaited the repeated request runs behind the old answer, and the state stays
  // "loaded" until it fails.
  await page.rerender({ patientId: 'Asha', isWanted: true });
  expect(page.result.current).toMatchObject({ state: 'loaded', answer: 'old' });
  await act(async () => asked[1]?.fail());
  expect(page.result.current).toMatchObject({ state: 'failed', answer: 'old' });
  await act(async () => page.result.current.retry());
  expect(page.result.current).toMatchObject({ state: 'loading', answer: 'old' });
  await act(async () => asked[2]?.answer('new'));
  expect(page.result.current).toMatchObject({ state: 'loaded', answer: 'new' });
});

test('a page can wait for what it asks again when it is shown again, with what it has', async () => {
  const { asked, page } = await patientPage({ patientId: 'Asha', isWanted: true, isAwaited: true });
  await act(async () => asked[0]?.answer('old'));
  expect(page.result.current).toMatchObject({ state: 'loaded' });
  // The change to "loading" is made on leaving, not on return, so the old state is not taken for a
  // fresh one when the page comes back.
  await page.rerender({ patientId: 'Asha', isWanted: false, isAwaited: true });
  await page.rerender({ patientId: 'Asha', isWanted: true, isAwaited: true });
  expect(page.result.current).toMatchObject({ state: 'loading', answer: 'old' });
  await act(async () => asked[1]?.answer('new'));
  expect(page.result.current).toMatchObject({ state: 'loaded', answer: 'new' });
});

test('a page that a notification opens anew while it is in front asks again, and goes on showing what it has', async () => {
  const { asked, page } = await patientPage({ patientId: 'Asha', params: {} });
  await act(async () => asked[0]?.answer('old'));
  // Two empty objects are equal in content but not in identity, and identity is what the effect
  // compares. A caller that builds params on each render would therefore ask on each render.
  await page.rerender({ patientId: 'Asha', params: {} });
  expect(page.result.current).toMatchObject({ state: 'loaded', answer: 'old' });
  await act(async () => asked[1]?.answer('new'));
  expect(page.result.current).toMatchObject({ state: 'loaded', answer: 'new' });
});

test('an answer that does not come is a failure', async () => {
  // The fake clock has to be in place before the page asks, because the time limit starts to run
  // with the request.
  jest.useFakeTimers();
  const { page } = await patientPage({ patientId: 'Asha' });
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(page.result.current).toMatchObject({ state: 'failed' });
  jest.useRealTimers();
});

test('a list adds its next page to what is known, and shows what a change has left of it', async () => {
  // The default covers the first load, which has no known answer: [] gives [1], then more() passes
  // [1] and gets [1, 2]. The later take([2]) replaces the list without asking.
  const { result } = await renderHook(() =>
    useLoad('Page_ofList', async (known: number[] = []) => [...known, known.length + 1]),
  );
  await act(async () => result.current.more());
  expect(result.current).toMatchObject({ state: 'loaded', answer: [1, 2] });
  await act(async () => result.current.take([2]));
  expect(result.current).toMatchObject({ state: 'loaded', answer: [2] });
});

describe('news', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  // Moves the fake clock on inside act, so that state changes set off by delayed news are applied
  // before the next expectation.
  const aSecond = () => act(() => jest.advanceTimersByTimeAsync(1000));

  test('is asked about once a second at most, and quietly', async () => {
    const { asked, page } = await patientPage({ patientId: 'Asha', isLive: true });
    await act(async () => asked[0]?.answer('old'));
    tellNews();
    tellNews();
    expect(asked).toHaveLength(1);
    await aSecond();
    expect(asked).toHaveLength(2);
    // A quiet request that fails still counts its news as dealt with, as the count is noted when
    // asking. Otherwise the redraw after the failure would ask again at once, and go on doing so.
    await act(async () => asked[1]?.fail());
    expect(page.result.current).toMatchObject({ state: 'loaded', answer: 'old' });
    await aSecond();
    expect(asked).toHaveLength(2);
  });

  test('that may be newer than an answer under way asks again after it', async () => {
    const { asked, page } = await patientPage({ patientId: 'Asha', isLive: true });
    // The first request noted the news count before this call. While it is open the hook only
    // skips the news; its answer redraws the page, the counts differ, and the second request
    // follows without another second passing.
    tellNews();
    await aSecond();
    expect(asked).toHaveLength(1);
    await act(async () => asked[0]?.answer('old'));
    expect(asked).toHaveLength(2);
    await act(async () => asked[1]?.answer('new'));
    expect(page.result.current).toMatchObject({ state: 'loaded', answer: 'new' });
    await aSecond();
    expect(asked).toHaveLength(2);
  });

  test('that the page has known when it asked makes it ask no second time', async () => {
    const { asked, page } = await patientPage({ patientId: 'Asha', isLive: true, isWanted: false });
    tellNews();
    // The request sent here notes a count that already includes the news, so neither its answer
    // nor the delayed notice finds a difference.
    await page.rerender({ patientId: 'Asha', isLive: true, isWanted: true });
    await act(async () => asked[0]?.answer('new'));
    await aSecond();
    expect(asked).toHaveLength(1);
  });

  // This page is not live, so it listens to news only while its state is "failed". The later
  // answer ends that, and the second piece of news goes unheard.
  test('brings what has failed, once', async () => {
    const { asked, page } = await patientPage({ patientId: 'Asha' });
    await act(async () => asked[0]?.fail());
    tellNews();
    await aSecond();
    await act(async () => asked[1]?.answer('new'));
    expect(page.result.current).toMatchObject({ state: 'loaded', answer: 'new' });
    tellNews();
    await aSecond();
    expect(asked).toHaveLength(2);
  });
});

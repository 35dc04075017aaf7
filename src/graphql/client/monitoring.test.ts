/*
 * Checks what is handed to the monitoring service, whose three calls are replaced by spies that
 * resolve at once. Each test starts in production with no calls recorded, because outside
 * production nothing is reported.
 */
import { AppConfig } from '@/config/AppConfig';
import { monitoring } from '@/platform/monitoring';
import { storage } from '@/platform/storage';
import type { Answer } from './httpLink';
import { configureDatadog, configureDatadogUser, dataDogInterceptor } from './monitoring';

const start = jest.spyOn(monitoring, 'start').mockResolvedValue();
const setUser = jest.spyOn(monitoring, 'setUser').mockResolvedValue();
const addAction = jest.spyOn(monitoring, 'addAction').mockResolvedValue();

const answer = (part: Partial<Answer>) => async (): Promise<Answer> => ({ errors: [], ...part });
const operation = (name?: string) => ({ name }) as Parameters<typeof dataDogInterceptor>[0];
const profiles = (root: string) =>
  JSON.stringify({ data: { [root]: { patients: [{ id: 'p1', firstName: 'Asha', lastName: 'Rao' }] } } });

beforeEach(() => {
  // Forgets the recorded calls but keeps the resolved values set above.
  jest.clearAllMocks();
  AppConfig.APP_ENV = 'PROD';
});

test('reports how long each answer took', async () => {
  await dataDogInterceptor(operation('offline'), answer({ transportFailure: new Error('offline') }));
  await dataDogInterceptor(operation(), answer({ errors: [{ message: 'NO_HUB_SLOTS' }] }));
  // The offline attempt brought no answer and is left out. The refusal counts as an answer and,
  // having no name, goes as 'graphqlQuery'.
  expect(addAction.mock.calls).toEqual([
    ['graphqlQuery', { queryInfo: { responseTime: expect.any(Number) } }],
  ]);
});

// '0' and 'often' become 0 and NaN, both falsy, so the configured rate takes over, which is 1
// here.
test.each([
  ['0.25', 0.25],
  ['0', 1],
  ['often', 1],
])('starts with a usable sampling rate: %s', async (stored, rate) => {
  await storage.set('DATA_DOG_TRACE_SAMPLE_RATE', stored);
  await configureDatadog();
  expect(start).toHaveBeenCalledWith(
    expect.objectContaining({ sessionSamplingRate: rate, resourceTracingSamplingRate: rate }),
  );
});

test('names the user by the first profile of the mobile number', async () => {
  // Neither broken JSON, whose error is caught inside, nor profiles under another root field may
  // set a user.
  await configureDatadogUser('{');
  await configureDatadogUser(profiles('getCurrentPatients'));
  expect(setUser).not.toHaveBeenCalled();
  await storage.set('currentPatient', profiles('getPatientByMobileNumber'));
  await configureDatadogUser();
  expect(setUser).toHaveBeenCalledWith({ id: 'p1', name: 'Asha Rao' });
});

test('stays silent outside production', async () => {
  AppConfig.APP_ENV = 'QA';
  await configureDatadog();
  await configureDatadogUser(profiles('getPatientByMobileNumber'));
  await dataDogInterceptor(operation('any'), answer({}));
  expect([...start.mock.calls, ...setUser.mock.calls, ...addAction.mock.calls]).toEqual([]);
});

/*
 * Takes one hospital from the query and fetches its page over HTTP, so the id that the API gives
 * must also be the one that the page's route finds.
 */
import { AppConfig } from '@/config/AppConfig';
import { GET_HOSPITAL_BY_LOCATION } from '@/graphql/documents/consultations/discovery';
import { signInForTests } from '../../../jest/signIn';

test('a hospital near the user has a page, which leads to the calendars of its doctors', async () => {
  const { client } = await signInForTests('9815112001');
  const { data } = await client.query({
    query: GET_HOSPITAL_BY_LOCATION,
    variables: { hospitalInput: { maxCount: 1 } },
  });
  const { id, name } = data.getHospitalByLocation!.hospitals![0]!;
  const page = await fetch(`${AppConfig.Configuration.VELORA_HOSPITALS}/${id}?isMobile=true`);
  const text = await page.text();
  expect(text).toContain(name);
  // The message stands inside an onclick attribute, so its quotes arrive as entities.
  expect(text).toContain('&quot;consultModeSelected&quot;:&quot;Hospital Visit&quot;');
});

/** The configuration of the native projects with these settings. */
function configured(settings: Record<string, string>) {
  const { env } = process;
  // A new object replaces the environment and the old one stays untouched, so putting it back also
  // removes the added settings, even when loading the configuration throws.
  process.env = { ...env, EXPO_PUBLIC_APP_ENV: 'LOCAL', ...settings };
  try {
    return jest.requireActual<typeof import('../app.config')>('../app.config').default;
  } finally {
    process.env = env;
  }
}

test('links open the application also where the list of their hosts has blanks', () => {
  const { android, ios } = configured({ LINK_HOSTS: 'velora.test, pharmacy.velora.test' });
  const hosts = ['velora.test', 'pharmacy.velora.test'];
  expect(ios?.associatedDomains).toEqual(hosts.map((host) => `applinks:${host}`));
  // `data` may be one entry or a list; flattening makes a list of either.
  const opened = [android?.intentFilters?.[0]?.data ?? []].flat();
  expect(opened.flatMap(({ host }) => host ?? [])).toEqual(hosts);
});

/** Loads modules as a newly started application does: nothing in memory, storage and keychain as they were. */
export function restart<Module>(load: () => Module): Module {
  const { fetch } = globalThis;
  let fresh!: Module;
  jest.isolateModules(() => {
    fresh = load();
  });
  // The toolkit installs its own again.
  globalThis.fetch = fetch;
  return fresh;
}

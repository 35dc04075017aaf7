export function AppRoot() {
  return null;
}

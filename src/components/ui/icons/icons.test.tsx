/*
 * Checks the icon modules twice over: as files, whose text is compared with the catalogue, and as
 * components, which are rendered to see what finally reaches the screen. The rendering tests go
 * through `drawn` and pin down which of three wins for a prop: the icon's default, the caller's
 * value or the icon's fixed value.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { CachedImage } from '../CachedImage';
import { ArrowRight } from './ArrowRight';
import { BackArrow } from './BackArrow';
import { ConsultBookedTick } from './ConsultBookedTick';
import { CopyIcon } from './CopyIcon';
import { EmptyProgress } from './EmptyProgress';
import { Home } from './Home';
import { IconBase, type IconProps } from './IconBase';
import { InviteYourFriendIcon } from './InviteYourFriendIcon';
import { MembershipHeaderLogo } from './MembershipHeaderLogo';
import { OrvanaLogo } from './OrvanaLogo';
import { Path } from './Path';
import { RefundIcon } from './RefundIcon';
import { SearchNoResultIcon } from './SearchNoResultIcon';
import { ShieldIcon } from './ShieldIcon';
import { Truecaller } from './Truecaller';
import { WhatsAppIconReferral } from './WhatsAppIconReferral';

/**
 * Reads the props of the outermost host element, so a test sees the outcome of all layers and not
 * what it passed in. Style arrays are flattened into one object, and a missing style becomes an
 * empty one.
 */
async function drawn(icon: React.ReactElement) {
  await render(icon);
  const props: IconProps = screen.root!.props;
  return { ...props, style: StyleSheet.flatten(props.style) ?? {} };
}
const other = { uri: 'https://example.org/other.png' };

test('every icon of the catalogue has a module and a picture', () => {
  // This path is resolved from the working directory, so the tests have to run from the project
  // root; the modules are found through `__dirname`.
  const names = Object.keys(JSON.parse(readFileSync('scripts/icons/catalogue.json', 'utf8')));
  // A capital first letter and the ending `.ts` leave out the helpers, such as `overlay.tsx`, and
  // this test.
  const files = readdirSync(__dirname).filter((file) => /^[A-Z].*\.ts$/.test(file));
  const sources = files.map((file) => readFileSync(join(__dirname, file), 'utf8')).join('\n');
  // The lazy middle part crosses line breaks up to the nearest picture, since some modules put
  // `source` on a line of its own. An export without a picture would run on into the next one and
  // swallow its name, which the comparison of names then shows. An inline picture leaves the path
  // undefined.
  const icons = [...sources.matchAll(/^export const (\w+)[^]*?(?:require\('(.+?)'\)|uri: 'data:image)/gm)];
  const missing = icons.filter(
    ([, , path]) =>
      path && !existsSync(path.startsWith('@') ? path.replace('@', 'src') : join(__dirname, path)),
  );
  expect(missing).toEqual([]);
  // Repeated names are kept, so a name exported twice fails as well as one left out.
  expect(icons.map(([, name]) => name).sort()).toEqual(names.sort());
});

test('no two modules differ in capitals only, which some disks cannot hold', () => {
  // `WhatsAppIcon` and `WhatsappIcon` would collide here as two files; one module exports both.
  const files = readdirSync(__dirname).map((file) => file.toLowerCase());
  expect(new Set(files).size).toBe(files.length);
});

test.each([
  [undefined, 48, 48],
  ['md', 48, 48],
  ['SM', 48, 48],
  ['sm', 24, 24],
  ['sm_l', 18, 21],
  ['md_l', 54, 54],
  ['lg', 64, 64],
])('size %s is a box of %d by %d', async (size, width, height) => {
  expect((await drawn(<IconBase size={size} source={other} />)).style).toMatchObject({ width, height });
});

// [what is said of it, the icon, its style]
test.each<[string, () => React.ReactElement, object]>([
  [
    'a width of the caller beats the size',
    () => <IconBase size="sm" style={{ width: 30 }} />,
    { width: 30, height: 24 },
  ],
  ['the caller sizes a plain icon', () => <ArrowRight size="lg" />, { width: 64, height: 64 }],
  ['an icon has its own box', () => <BackArrow />, { width: 25, height: 16 }],
  [
    'which a style replaces as a whole',
    () => <BackArrow style={{ margin: 4 }} />,
    { width: 48, height: 48, margin: 4 },
  ],
  [
    'a size key stands behind the box',
    () => <ShieldIcon style={{ opacity: 1 }} />,
    { width: 24, height: 24, opacity: 1 },
  ],
  [
    'a margin goes with the box',
    () => <CopyIcon style={{ opacity: 1 }} />,
    { width: 24, height: 24, opacity: 1 },
  ],
  ['a fixed box stays', () => <Path style={{ width: 90 }} />, { width: 12, height: 10 }],
  ['a fixed size stays', () => <ConsultBookedTick size="lg" />, { width: 48, height: 48 }],
])('%s', async (_, icon, style) => {
  // `toEqual` takes the whole style, so a margin left over from a replaced box would fail.
  // `BackArrow` shows the rule: given only a margin, it loses its 25 by 16 and falls back to 48 by
  // 48.
  expect((await drawn(icon())).style).toEqual(style);
});

test('an icon keeps its picture unless that is a default', async () => {
  expect((await drawn(<ArrowRight source={other} />)).source).not.toEqual(other);
  expect((await drawn(<SearchNoResultIcon source={other} />)).source).toEqual(other);
});

test('a fit is a default for one icon and fixed for another', async () => {
  expect((await drawn(<OrvanaLogo resizeMode="cover" />)).resizeMode).toBe('cover');
  expect((await drawn(<Truecaller resizeMode="cover" />)).resizeMode).toBe('contain');
});

test('a bar takes the width of the caller beside its own height', async () => {
  expect(await drawn(<EmptyProgress width={120} />)).toMatchObject({
    width: 120,
    height: 4,
    borderRadius: 8,
  });
});

test.each<[string, () => React.ReactElement, string | undefined]>([
  ['an icon with a name', () => <Home />, 'button-homeIcon'],
  ['the caller names it', () => <Home testID="mine" />, 'mine'],
  ['an icon without a name', () => <ArrowRight />, undefined],
  ['a fixed name', () => <InviteYourFriendIcon testID="mine" />, 'button-inviteYourFriendIcon'],
  ['a cached picture', () => <CachedImage source={other} testID="mine" />, 'button-image'],
  ['an icon on a cached picture', () => <WhatsAppIconReferral />, 'button-image'],
])('%s', async (_, icon, testID) => {
  // `CachedImage` reports its own ID even when the caller passes one, and icons built on it
  // inherit that.
  expect((await drawn(icon())).testID).toBe(testID);
});

test('a picture that never changes ignores the caller', async () => {
  const { style } = await drawn(<RefundIcon style={{ width: 5 }} />);
  expect(style).toMatchObject({ width: 21, height: 24 });
});

test('nothing to show is no error', async () => {
  expect((await drawn(<CachedImage />)).testID).toBe('button-image');
  // `toEqual` treats an undefined key like an absent one: what counts is that a source object
  // arrives, without an address.
  expect((await drawn(<MembershipHeaderLogo />)).source).toEqual({ uri: undefined });
});

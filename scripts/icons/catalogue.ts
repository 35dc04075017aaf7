/** What each icon is: its component's props, where its picture lies, and the module that joins them. */
import { readFileSync } from 'node:fs';

type Style = { width?: number; height?: number; [property: string]: unknown };
type Props = Style & { size?: string; style?: Style };
type Icon = {
  /** Which maker of `src/components/ui/icons` makes it; `icon` unless said. */
  maker?: 'cachedIcon' | 'stillIcon' | 'imageIcon';
  defaults?: Props;
  fixed?: Props;
  /** A caller's picture replaces its own. */
  replaceable?: true;
  /** It shows when the network is lost, and no browser could fetch its picture then: the script brings it. */
  inScript?: true;
  testId?: string;
};

const read = (name: string) => JSON.parse(readFileSync(`scripts/icons/${name}.json`, 'utf8'));
export const catalogue: Record<string, Icon> = read('catalogue');
export const drawings: {
  colours: Record<string, string>;
  marks: Record<string, string>;
  words: Record<string, string>;
  icons: Record<string, string>;
  folders: Record<string, string>;
} = read('drawings');

const iconFolder = 'src/components/ui/icons';
const boxes: Record<string, [number, number]> = {
  sm: [24, 24],
  sm_l: [18, 21],
  md_l: [54, 54],
  lg: [64, 64],
};

/** The box that an icon's picture is drawn for. */
export function boxOf(name: string): [number, number] {
  const props = { ...catalogue[name].defaults, ...catalogue[name].fixed };
  const { width, height } = props.style ?? props;
  return width && height ? [width, height] : (boxes[props.size ?? ''] ?? [48, 48]);
}

/** "=Other" among the drawings: the icon shows the picture of Other. */
export const pictureOwner = (name: string) =>
  drawings.icons[name]?.startsWith('=') ? drawings.icons[name].slice(1) : name;

// Snake case: Android lowers the names of packaged pictures.
const snake = (name: string) =>
  name
    .replace(/([a-z0-9])([A-Z])/g, '$1_$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1_$2')
    .toLowerCase();

export function pictureFile(name: string, type: string) {
  const own = Object.keys(drawings.folders).find((path) => drawings.folders[path].split(' ').includes(name));
  return `${(own ?? iconFolder).replace('*', snake(name))}/${snake(name)}.${type}`;
}

/** Icons whose names differ in capitals only share a module: some disks cannot tell their files apart. */
export function modules(): Map<string, string[]> {
  const files = new Map<string, string[]>();
  for (const name of Object.keys(catalogue)) {
    const first = [...files.keys()].find((file) => file.toLowerCase() === name.toLowerCase()) ?? name;
    files.set(first, [...(files.get(first) ?? []), name]);
  }
  return files;
}

const makerFiles = {
  icon: 'IconBase',
  cachedIcon: 'cachedIcon',
  stillIcon: 'cachedIcon',
  imageIcon: 'imageIcon',
};

const dataOf = (file: string) => `data:image/webp;base64,${readFileSync(file, 'base64')}`;

/** The source of a module, not yet formatted. */
export function moduleSource(names: string[], fileOf: (name: string) => string) {
  const { maker = 'icon', testId } = catalogue[names[0]];
  const icons = names.map((name) => {
    const { defaults, fixed, replaceable, inScript } = catalogue[name];
    const file = fileOf(pictureOwner(name));
    const path = file.startsWith(iconFolder) ? file.replace(iconFolder, '.') : file.replace('src', '@');
    const source = inScript ? `{ uri: '${dataOf(file)}' }` : `require('${path}')`;
    const literal = (props: Props = {}, withPicture = false) => {
      const picture = withPicture ? `source: ${source},` : '';
      return `{ ${picture} ${JSON.stringify(props).slice(1, -1)} }`;
    };
    const upper = testId ? `{ testID: '${testId}' }` : literal(fixed, !replaceable);
    const args = maker === 'stillIcon' ? [upper] : [literal(defaults, replaceable), upper];
    if (args[1]?.replaceAll(' ', '') === '{}') args.pop();
    return `export const ${name} = ${maker}(${args.join(', ')});`;
  });
  return [
    '// Written by scripts/icons from its catalogue.',
    `import { ${maker} } from './${makerFiles[maker]}';`,
    '',
    ...icons,
  ].join('\n');
}

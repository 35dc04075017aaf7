import { readFileSync } from 'node:fs';
import { appConfigKeyMapping } from '@/config/appConfigKeyMapping';
import { RemoteConfigKeys, type RemoteConfigKey } from '@/config/remoteConfigKeys';
import { filesIn } from './code';

const forms: Record<string, string> = {
  num: 'number',
  str: 'text',
  'async-str': 'text',
  bol: 'yes or no',
  json: 'JSON',
  number: 'number',
  text: 'text',
  filledText: 'text',
  isSwitchedOn: 'yes or no',
  switch: 'yes or no',
};

/** The settings of a build for production in which every service and key has the name of its setting. */
function productionSettings() {
  const before = { ...process.env };
  for (const [, name = ''] of readFileSync('.env.example', 'utf8').matchAll(/^(EXPO_PUBLIC_\w+)=/gm))
    process.env[name] = name;
  process.env.EXPO_PUBLIC_APP_ENV = 'PROD';
  let settings: Record<string, unknown> = {};
  jest.isolateModules(() => {
    const { AppConfig } = require('@/config/AppConfig') as typeof import('@/config/AppConfig');
    settings = AppConfig.Configuration;
  });
  process.env = before;
  return settings;
}

/** Long lists and records are told by how they begin. */
function shown(value: unknown) {
  const text = JSON.stringify(value);
  return text.length > 300 ? `${text.slice(0, 300)} …` : text;
}

/** The operator's settings that the application reads, with what counts where there is none. */
export function remoteSettings() {
  const settings = productionSettings();
  const readers = filesIn('src/app/startup')
    .map((path) => readFileSync(path, 'utf8'))
    .join('\n');
  return (Object.keys(RemoteConfigKeys) as RemoteConfigKey[]).flatMap((key) => {
    const { PROD, ...others } = RemoteConfigKeys[key] as Record<string, string>;
    const mapped = appConfigKeyMapping[key];
    const read = new RegExp(`'${key}'(?: : '\\w+')?,\\s*(?:remote\\.)?(\\w+)`).exec(readers)?.[1];
    if (!mapped && !read) return [];
    const value = mapped && settings[mapped.mapKey];
    return {
      name: PROD!,
      elsewhere: [...new Set(Object.values(others))].filter((name) => name !== PROD),
      form: forms[mapped?.type ?? read!] ?? 'JSON',
      value: value === undefined || value === '' ? undefined : shown(value),
    };
  });
}

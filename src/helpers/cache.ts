import { normalise } from '@/platform/http/normalise';
import { storage } from '@/platform/storage';

/** Where a cache keeps its entries: the device storage, or memory. */
type CacheBackend = typeof storage;

export type CacheOptions = {
  namespace: string;
  /** `stdTTL` is the lifetime of an entry in hours; without it entries do not age. */
  policy: { maxEntries: number; stdTTL?: number };
  backend: CacheBackend;
};

type Entry = { value: unknown; savedAt: number };

const HOUR = 3_600_000;

/** Keeps everything until the application ends. */
export class MemoryStore implements CacheBackend {
  private readonly texts = new Map<string, string>();

  get = async (key: string) => this.texts.get(key) ?? null;
  set = async (key: string, value: string) => {
    this.texts.set(key, value);
  };
  remove = async (key: string) => {
    this.texts.delete(key);
  };
  getMany = async (keys: readonly string[]) => keys.map((key) => this.texts.get(key) ?? null);
  allKeys = async () => [...this.texts.keys()];
  removeMany = async (keys: readonly string[]) => {
    for (const key of keys) this.texts.delete(key);
  };
}

/**
 * Named values that may be missing at any time. Each entry has a storage key of its own, so caches of
 * one namespace see the same entries, and writing one never touches another.
 */
export class Cache {
  private readonly prefix: string;
  private readonly policy: CacheOptions['policy'];
  private readonly backend: CacheBackend;

  constructor({ namespace, policy, backend }: CacheOptions) {
    this.prefix = `cache/${encodeURIComponent(namespace)}/`;
    this.policy = policy;
    this.backend = backend;
  }

  async get<Value = unknown>(key: string): Promise<Value | undefined> {
    return this.read(await this.backend.get(this.prefix + key))?.value as Value | undefined;
  }

  async set(key: string, value: unknown) {
    const entry: Entry = { value, savedAt: Date.now() };
    await this.backend.set(this.prefix + key, JSON.stringify(entry));
    await this.dropOldest(this.prefix + key);
  }

  remove(key: string) {
    return this.backend.remove(this.prefix + key);
  }

  async clearAll() {
    await this.backend.removeMany(await this.storageKeys());
  }

  async getAll(): Promise<Record<string, { value: unknown }>> {
    const keys = await this.storageKeys();
    const texts = await this.backend.getMany(keys);
    return Object.fromEntries(
      keys.flatMap((key, index) => {
        const entry = this.read(texts[index]);
        return entry ? [[key.slice(this.prefix.length), { value: entry.value }]] : [];
      }),
    );
  }

  private async storageKeys() {
    return (await this.backend.allKeys()).filter((key) => key.startsWith(this.prefix));
  }

  private read(text: string | null): Entry | undefined {
    if (!text) return undefined;
    try {
      const entry = JSON.parse(text) as Entry;
      // An earlier version may have kept a service's answer as it came.
      normalise(entry.value);
      const { stdTTL } = this.policy;
      return stdTTL !== undefined && Date.now() - entry.savedAt > stdTTL * HOUR ? undefined : entry;
    } catch {
      return undefined;
    }
  }

  private async dropOldest(justWritten: string) {
    const keys = await this.storageKeys();
    const tooMany = keys.length - this.policy.maxEntries;
    if (tooMany <= 0) return;
    const texts = await this.backend.getMany(keys);
    const byAge = keys
      .map((key, index) => ({ key, savedAt: this.read(texts[index])?.savedAt ?? 0 }))
      .filter(({ key }) => key !== justWritten)
      .sort((one, other) => one.savedAt - other.savedAt);
    await this.backend.removeMany(byAge.slice(0, tooMany).map(({ key }) => key));
  }
}

/** What the home screen shows at once on the next start, before anything is loaded. */
export const appGlobalCache = new Cache({
  namespace: 'appGlobalCache',
  policy: { maxEntries: 200 },
  backend: storage,
});

/** What home knows of the membership from the last time that it was loaded. */
export const homeCache = new Cache({ namespace: 'home', policy: { maxEntries: 100 }, backend: storage });

/** Texts by key. `get` gives null for a key that is not stored; every failure reaches the caller. */
export interface TextStorage {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

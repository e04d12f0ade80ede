/** What the faked native modules are made of. */
type Listener = (...given: unknown[]) => void;

/** What the object does not say, it does nothing about: at once, or with a promise if the name ends in "Async". */
export const lenient = <Known extends object>(known: Known): Known =>
  new Proxy(known, {
    get(target, name, self) {
      if (name in target || typeof name !== 'string' || /^(then$|toJSON$|[_$A-Z])/.test(name)) {
        return Reflect.get(target, name, self);
      }
      return () => (name.endsWith('Async') ? Promise.resolve() : undefined);
    },
  });

/** Stands for Expo's event emitter, and for its modules and shared objects, which are emitters too. */
export class Emitter {
  private listeners: { event: string; listener: Listener }[] = [];

  addListener(event: string, listener: Listener) {
    this.listeners.push({ event, listener });
    return { remove: () => this.removeListener(event, listener) };
  }

  removeListener(event: string, listener: Listener): void {
    this.listeners = this.listeners.filter((one) => one.event !== event || one.listener !== listener);
  }

  removeAllListeners(event: string): void {
    this.listeners = this.listeners.filter((one) => one.event !== event);
  }

  emit(event: string, ...given: unknown[]): void {
    for (const one of this.listeners) if (one.event === event) one.listener(...given);
  }

  release(): void {}
}

/** A class of native objects with these members, such as a recorder. */
export const nativeClass = (members: object = {}) =>
  class extends Emitter {
    constructor() {
      super();
      return lenient(Object.assign(this, members));
    }
  };

/** React Native's own modules give their constants through a call. */
export const constants = (values: object) => ({ ...values, getConstants: () => values });

export const answers = (value?: unknown) => async () => value;

export const granted = answers({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' });

/** The few statements of expo-sqlite's key-value store, over a map. */
export function keyValueDatabase(items: Map<string, string>) {
  class NativeStatement {
    sql = '';
    getColumnNamesAsync = async () => [this.sql.startsWith('PRAGMA') ? 'user_version' : 'value'];
    finalizeAsync = answers();
    stepAsync = answers(null);
    runAsync = async (_database: unknown, { 0: key, 1: value }: { 0: string; 1: string }) => {
      const done = (...firstRowValues: unknown[]) => ({ changes: 1, lastInsertRowId: 1, firstRowValues });
      if (this.sql.startsWith('PRAGMA')) return done(1);
      if (this.sql.startsWith('SELECT value')) return items.has(key) ? done(items.get(key)) : done();
      if (this.sql.startsWith('INSERT')) items.set(key, value);
      else if (this.sql.startsWith('DELETE FROM storage WHERE')) items.delete(key);
      else throw new Error(`The faked database does not know "${this.sql}"`);
      return done();
    };
  }
  const prepareAsync = async (statement: NativeStatement, sql: string) => void (statement.sql = sql);
  return { NativeStatement, NativeDatabase: nativeClass({ prepareAsync }) };
}

/** The two classes under Expo's `fetch`. */
export function fetchClasses(ask: (url: string, request: RequestInit) => Promise<{ reply: Response; body: Buffer }>) {
  const replies = new WeakMap<object, Awaited<ReturnType<typeof ask>>>();
  class NativeResponse extends Emitter {
    get status() {
      return replies.get(this)?.reply.status;
    }
    get _rawHeaders() {
      return [...(replies.get(this)?.reply.headers ?? [])];
    }
    async text() {
      return replies.get(this)?.body.toString();
    }
    async arrayBuffer() {
      return new Uint8Array(replies.get(this)?.body ?? []).buffer;
    }
  }
  class NativeRequest {
    constructor(private readonly response: NativeResponse) {}
    async start(url: string, { method, headers }: RequestInit, body: Uint8Array | null) {
      replies.set(this.response, await ask(url, { method, headers, body: body && Buffer.from(body) }));
    }
    cancel() {}
  }
  return { NativeRequest, NativeResponse };
}

/**
 * Builds a request class on top of a given `fetch`-like function, so that code written for
 * `XMLHttpRequest` runs through it. `open` and `setRequestHeader` only collect what `send` later
 * passes on, and the reply's fields are filled before `onload` runs.
 */
type Listener = ((event: { loaded: number; total: number }) => void) | undefined;

/** As much of `XMLHttpRequest` as the app uses, for plain Node, which has only `fetch`. */
export const requestsBy = (ask: (address: string, options: RequestInit) => Promise<Response>) =>
  class {
    readonly upload: { onprogress: Listener } = { onprogress: undefined };
    onprogress: Listener;
    onload?: () => void;
    onloadend?: () => void;
    status = 0;
    responseText = '';
    private received = '';
    private readonly headers: Record<string, string> = {};
    private readonly stop = new AbortController();
    private method = '';
    private address = '';

    open(method: string, address: string) {
      Object.assign(this, { method, address });
    }

    getAllResponseHeaders = () => this.received;

    setRequestHeader(name: string, value: string) {
      this.headers[name] = value;
    }

    /**
     * A reply with status 500 still reaches `onload`. A call that fails or is aborted on the way
     * skips it, leaves `status` at its initial 0 and ends in `onloadend` alone.
     */
    send(body: BodyInit | null) {
      this.receive(body)
        .then(() => this.onload?.())
        .catch(() => {})
        .finally(() => this.onloadend?.());
    }

    abort() {
      this.stop.abort();
    }

    private async receive(body: BodyInit | null) {
      const { method, headers, stop } = this;
      const reply = await ask(this.address, { method, headers, body, signal: stop.signal });
      // Read before `status` is set, so a body that breaks off leaves no status behind.
      this.responseText = await reply.text();
      this.status = reply.status;
      this.received = [...reply.headers].map((header) => header.join(': ')).join('\r\n');
    }
  };

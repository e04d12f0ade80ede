/*
 * Speaks to a running backend over HTTP as one signed-in person. Signing in trades an identity
 * token from the test backend for a session token, which then goes with each request together with
 * the API version. Reading, beginning and continuing a conversation all end in one request method,
 * which hands back the status beside the unwrapped answer.
 */
import {
  API_VERSION,
  headerNames,
  paths,
  RECORDING_PART,
  type ConversationWithMessages,
} from '../src/backend/protocol';
import { people, type Person, type TestBackend } from './TestBackend';

/** A text is sent as a note, bytes as a recording. */
export type Said = string | Uint8Array<ArrayBuffer>;

interface Answer<Value> {
  status: number;
  response: Value;
}

/** A person at the backend without the app: for the backend's tests, and to give a screen a past. */
export class Caller {
  private constructor(
    private readonly address: string,
    readonly token: string,
  ) {}

  static async signIn(backend: TestBackend, person: Person): Promise<Caller> {
    const body = JSON.stringify({ id_token: await backend.identityToken(person) });
    const reply = await fetch(backend.address + paths.signIn, { method: 'POST', body });
    return new Caller(backend.address, ((await reply.json()) as { authenticationToken: string }).authenticationToken);
  }

  async ask<Value = ConversationWithMessages>(place: string, request: RequestInit = {}): Promise<Answer<Value>> {
    const headers = { [headerNames.token]: this.token, [headerNames.apiVersion]: API_VERSION };
    const reply = await fetch(this.address + place, {
      ...request,
      headers: { ...headers, ...(request.headers as object) },
    });
    // A refusal carries `error` in place of `response`, so `response` is then undefined, although
    // its type does not say so.
    return { status: reply.status, response: ((await reply.json()) as { response: Value }).response };
  }

  read = (id: string) => this.ask(`${paths.conversations}/${id}`);

  begin = (said: Said, fields: Record<string, string> = {}, query = '') =>
    this.post(paths.conversations + query, said, { therapistId: people.meera.id, ...fields });

  say = (id: string, said: Said, fields: Record<string, string> = {}) =>
    this.post(`${paths.conversations}/${id}`, said, fields);

  /**
   * The caller's fields are spread last, so they win over the type and text set here, just as they
   * win over the therapist set in `begin`.
   */
  private post(place: string, said: Said, fields: Record<string, string>) {
    if (typeof said === 'string') {
      return this.ask(place, { method: 'POST', body: JSON.stringify({ type: 'text', text: said, ...fields }) });
    }
    // No Content-Type is set for the form, because fetch writes it with the boundary it has
    // chosen.
    const body = new FormData();
    body.append(RECORDING_PART, new Blob([said]), 'sound.mp4');
    for (const [name, value] of Object.entries({ type: 'audio', ...fields })) body.append(name, value);
    return this.ask(place, { method: 'POST', body });
  }
}

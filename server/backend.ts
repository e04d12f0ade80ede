/*
 * Runs one HTTP server for the calls of the API and for the files of the web app. A request passes
 * the check of the host name, then gets the headers for other origins, then looks for a route;
 * only a GET or HEAD whose path no route knows goes on to the folders. A route's answer or its
 * error becomes a `Reply`, which one function writes out. The routes share a database, tokens and
 * settings made once at the start, and stopping closes the server before the database.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';

import { API_VERSION, headerNames } from '../src/backend/protocol';
import { openDatabase, signingSecret } from './database';
import { features } from './features';
import { identify } from './features/signIn';
import { TestControls } from './features/testControls';
import { bodyReader } from './http/body';
import { matchPath, Refusal, type Call, type Reply, type Route } from './http/calls';
import { sendFile } from './http/files';
import { isOwnName, isSameMachine } from './http/origins';
import type { Services, Settings } from './services';
import { Tokens } from './tokens';

export type BackendOptions = Partial<Settings> & {
  /** 0 takes any free port. */
  port: number;
  host?: string;
  dataFolder: string;
  /** The built web app. */
  webFolder?: string;
  /** The documents that the app opens, served under `/resources` and `/worksheets`. */
  contentFolder?: string;
  /** Opens the calls under `/test`. */
  forTests?: boolean;
};

/** Recordings and pictures that the backend's answers point to; they stand beside the documents. */
const MEDIA = path.join(__dirname, '../content/media');

export type Backend = { address: string; stop(): Promise<void> };

export async function startBackend(options: BackendOptions): Promise<Backend> {
  const controls = options.forTests ? new TestControls() : undefined;
  // The routes of the controls join the list only in a test; otherwise paths under `/test` are as
  // unknown as any other.
  const routes = [...features, ...(controls ? [controls.feature] : [])].flatMap((feature) => feature.routes);
  const database = openDatabase(
    options.dataFolder,
    features.flatMap((feature) => feature.schema ?? []),
  );
  const services: Services = {
    database,
    tokens: new Tokens(signingSecret(database)),
    settings: {
      sessionSeconds: options.sessionSeconds ?? 24 * 60 * 60,
      oldestAppVersion: options.oldestAppVersion ?? '4.0',
      today: options.today ?? (() => new Date()),
    },
  };

  async function answer(call: Call, route: Route): Promise<Reply> {
    // An open route gets the call without a look at its token. For the others, `identify` adds to
    // the call who is asking, and throws when the token does not hold.
    if (route.open) return route.answer(call);
    const signedInCall = { ...call, ...identify(call) };
    // Node gives the names of incoming headers in small letters, so the lookup must use them too.
    const version = call.request.headers[headerNames.apiVersion.toLowerCase()];
    if (route.path.startsWith('/pelorin/api/') && !route.unversioned && version !== API_VERSION) {
      throw new Refusal(400, `This backend speaks version ${API_VERSION}`);
    }
    return route.answer(signedInCall);
  }

  async function handle(request: IncomingMessage, response: ServerResponse) {
    const origin = `http://${request.headers.host ?? 'localhost'}`;
    const url = readUrl(request.url ?? '/', origin);
    // Comes before everything that answers, so a page that reached this machine under a foreign
    // name gets neither data nor the headers that would let it read them.
    if (!isOwnName(new URL(origin))) throw new Refusal(421, 'This backend answers only at localhost or an IP address');
    allowOtherPorts(request, response, origin);
    // A browser's question before the real call needs only the headers set just above, and it
    // carries no token, so it must end before a route is sought.
    if (request.method === 'OPTIONS') return void response.writeHead(204).end();

    // Collects the routes of all methods for this path, which is what tells a wrong method (405)
    // from an unknown place (404) below.
    const matches = routes.flatMap((route) => {
      const params = matchPath(route.path, url.pathname);
      return params ? [{ route, params }] : [];
    });
    if (matches.length === 0 && (request.method === 'GET' || request.method === 'HEAD')) {
      return sendFromFolders(options, url.pathname, request, response);
    }
    const match = matches.find(({ route }) => route.method === request.method);
    if (!match) throw new Refusal(matches.length > 0 ? 405 : 404, 'There is no such call');

    const { route, params } = match;
    // The route and the recording of calls share this reader, because a request's stream can be
    // read only once.
    const reader = bodyReader(request, route.bodyLimit);
    const name = `${request.method} ${url.pathname}`;
    // An answer that a test has ordered comes first and keeps the route from running. Errors of
    // the route are turned into replies here, not in the outer catch, so that a failed call is
    // recorded too.
    const reply =
      (await controls?.intercept(name)) ??
      (await answer({ services, request, origin, url, params, ...reader }, route).catch(replyToError));
    if (controls && !url.pathname.startsWith('/test/')) {
      controls.record({ call: name, status: reply.status ?? 200, body: await reader.text().catch(() => '') });
    }
    send(response, reply);
  }

  const server = createServer((request, response) => {
    handle(request, response).catch((error: unknown) => {
      // Once the headers are out, the status can no longer change; cutting the connection is the
      // one way left to show that the answer is incomplete.
      if (response.headersSent) response.destroy();
      else send(response, replyToError(error));
    });
  });
  // Closed sooner, a connection may go just as a phone begins to send on it.
  server.keepAliveTimeout = 60_000;
  // A port that is taken reports itself by an event, not by a throw, so it is turned into a
  // rejection. The database is already open by then and is closed before the error goes on.
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(options.port, options.host ?? '127.0.0.1', resolve);
  }).catch((error: unknown) => {
    database.close();
    throw error;
  });

  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    async stop() {
      const closed = new Promise((resolve) => server.close(resolve));
      // Without this, `close` would wait for connections that are merely kept alive, which may
      // idle for up to a minute.
      server.closeAllConnections();
      await closed;
      database.close();
    },
  };
}

function readUrl(target: string, origin: string): URL {
  try {
    const url = new URL(target, origin);
    // The result is dropped; the call is made for its error. `/%zz` passes as a URL but cannot be
    // decoded, and so becomes a 400 here.
    decodeURIComponent(url.pathname);
    return url;
  } catch {
    throw new Refusal(400, 'This is not an address');
  }
}

function allowOtherPorts(request: IncomingMessage, response: ServerResponse, own: string) {
  const { origin } = request.headers;
  // A foreign origin is not refused here. It gets no headers, so its browser withholds the answer
  // from the page, while the call itself goes on.
  if (!origin || !isSameMachine(origin, own)) return;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Vary', 'Origin');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
  response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*');
  response.setHeader('Access-Control-Max-Age', '600');
}

/** Every address that is neither a document nor a file belongs to the app, which finds its way from there. */
async function sendFromFolders(
  { webFolder, contentFolder }: BackendOptions,
  pathname: string,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const send = async (folder: string | undefined, file: string) =>
    folder !== undefined && (await sendFile(path.resolve(folder), file, request, response));

  // Takes the first folder off: `/resources/a/b.pdf` is looked up as `/a/b.pdf`, first among the
  // documents, then among the media. When neither has it, the search goes on in the web folder.
  const document = pathname.match(/^\/(?:resources|worksheets)(\/.+)/)?.[1];
  if (document && ((await send(contentFolder, document)) || (await send(MEDIA, document)))) return;
  if (await send(webFolder, pathname)) return;
  // `/some/scene` gets the app's page, but an absent `/rain.mp3` or an unknown call under
  // `/pelorin/` gets a 404, not HTML that a player or a JSON parser would choke on.
  const isPage = path.extname(pathname) === '' && !pathname.startsWith('/pelorin/');
  if (isPage && (await send(webFolder, '/index.html'))) return;
  throw new Refusal(404, isPage ? 'The web app is not built yet' : 'There is nothing at this address');
}

function replyToError(error: unknown): Reply {
  // An upload that broke off is no fault of ours, and nobody is left to answer.
  if ((error as NodeJS.ErrnoException).code === 'ECONNRESET') return { status: 0 };
  // The words of a `Refusal` are meant for the caller. Any other error goes to the log, and the
  // caller learns only that something failed.
  if (error instanceof Refusal) return { status: error.status, body: { error: error.message } };
  console.error('A call failed:', error);
  return { status: 500, body: { error: 'Something went wrong in the backend' } };
}

function send(response: ServerResponse, { status = 200, headers = {}, body }: Reply) {
  // Status 0 is no HTTP status but the sign to drop the connection without an answer.
  if (status === 0) return void response.destroy();
  // Strings and buffers go out as they are, everything else as JSON. The reply's own headers are
  // spread last, so a route can replace the type and even `no-store`.
  const isJson = body !== undefined && typeof body !== 'string' && !Buffer.isBuffer(body);
  response.writeHead(status, {
    'X-Content-Type-Options': 'nosniff',
    'Cache-Control': 'no-store',
    ...(isJson && { 'Content-Type': 'application/json' }),
    ...headers,
  });
  response.end(isJson ? JSON.stringify(body) : body);
}

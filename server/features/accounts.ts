/*
 * Serves the account page, a plain list of the accounts, and the exchange of a person's id for an
 * identity token. The page gets its nonce and the address of the exchange from here, posts the
 * choice there, and hands the reply to the app that opened it.
 */
import { randomBytes } from 'node:crypto';

import { z } from 'zod';

import { localPaths, type AccountMessage } from '../../src/backend/protocol';
import { Refusal, type Feature } from '../http/calls';
import { isSameMachine } from '../http/origins';
import { accountPage } from './accountPage';
import { allPeople, findPerson } from './people';

/**
 * A year in seconds, the lifetime given to the identity token.
 */
const IDENTITY_SECONDS = 365 * 24 * 60 * 60;

/** Stands in for "Sign in with Google": a window that hands an identity token to the app that opened it. */
export const accounts: Feature = {
  routes: [
    {
      method: 'GET',
      path: localPaths.account,
      open: true,
      answer({ services, url, origin }) {
        const app = url.searchParams.get('app') ?? origin;
        // The page will post the token to `app`, so this has to be settled before any page is
        // built.
        if (!isSameMachine(app, origin)) throw new Refusal(400, 'This page only signs in to an app on this machine');
        // Made anew for each response, and put into both the header and the page, which must
        // agree.
        const nonce = randomBytes(16).toString('base64');
        return {
          headers: {
            'Content-Type': 'text/html; charset=utf-8',
            'Cache-Control': 'no-store',
            'Content-Security-Policy':
              `default-src 'none'; connect-src 'self'; style-src 'nonce-${nonce}'; script-src 'nonce-${nonce}'; ` +
              `frame-ancestors 'none'; base-uri 'none'`,
          },
          body: accountPage({ people: allPeople(services), app, nonce, tokenPath: localPaths.accountToken }),
        };
      },
    },
    {
      method: 'GET',
      path: localPaths.accountList,
      open: true,
      // Picks two fields, so that nothing else about a person goes out.
      answer: ({ services }) => ({ body: allPeople(services).map(({ id, accountName }) => ({ id, accountName })) }),
    },
    {
      method: 'POST',
      path: localPaths.accountToken,
      open: true,
      async answer({ services, request, origin, json }) {
        // Browsers send `Origin` with a POST. A request without the header is refused as well,
        // since `undefined` differs from `origin`.
        if (request.headers.origin !== origin) throw new Refusal(403, 'Only the account page may ask for this');
        const { person: id } = await json(z.object({ person: z.string() }));
        const person = findPerson(services, id);
        if (!person) throw new Refusal(404, 'There is no such account');
        const idToken = services.tokens.sign('identity', person.id, IDENTITY_SECONDS);
        return { body: { type: 'pelorin-account', outcome: 'chosen', idToken } satisfies AccountMessage };
      },
    },
  ],
};

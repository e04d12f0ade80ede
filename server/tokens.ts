import { createHmac, timingSafeEqual } from 'node:crypto';

/**
 * An identity token says who signed in at the account page, a session token opens the calls, and a recording
 * token opens the one recording that it names.
 */
type TokenUse = 'identity' | 'session' | 'recording';

type Claims = { aud: TokenUse; sub: string; sid?: string; iat: number; exp: number };

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

export class Tokens {
  constructor(private readonly secret: string) {}

  sign(use: TokenUse, subject: string, seconds: number, session?: string): string {
    const now = Math.floor(Date.now() / 1000);
    const claims: Claims = { aud: use, sub: subject, sid: session, iat: now, exp: now + seconds };
    const content = `${HEADER}.${encode(claims)}`;
    return `${content}.${this.signature(content).toString('base64url')}`;
  }

  /** The claims of a token that this backend signed for this use and that still holds. */
  verify(use: TokenUse, token: string): Claims | undefined {
    const [header, payload, signature, ...rest] = token.split('.');
    if (header !== HEADER || !payload || !signature || rest.length > 0) return undefined;
    const given = Buffer.from(signature, 'base64url');
    const expected = this.signature(`${header}.${payload}`);
    if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
    const claims = JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims;
    return claims.aud === use && claims.exp * 1000 > Date.now() ? claims : undefined;
  }

  private signature(content: string): Buffer {
    return createHmac('sha256', this.secret).update(content).digest();
  }
}

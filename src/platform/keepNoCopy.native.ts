/** For what is asked of the backend. Android would keep a copy on the phone, which a sign-out does not clear. */
export const keepNoCopy: Record<string, string> = { 'Cache-Control': 'no-store' };

export interface GoogleTokens {
  idToken: string;
  accessToken?: string;
}

export type SignInResult =
  | { outcome: 'signedIn'; tokens: GoogleTokens }
  /** `servicesMissing`: this phone or browser has no Google sign-in to offer. */
  | { outcome: 'cancelled' | 'inProgress' | 'servicesMissing' };

export interface GoogleSignIn {
  /** Lets the person choose an account. Fails only in ways that have no name here. */
  signIn(): Promise<SignInResult>;
  /** Google's tokens hold for an hour; gives new ones without a question, if Google still knows the person. */
  renewTokens(): Promise<GoogleTokens | undefined>;
  /** Takes back what the person allowed the app, and forgets the account. May fail, as without a network. */
  signOut(): Promise<void>;
}

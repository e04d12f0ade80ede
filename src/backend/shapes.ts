import { isRecord } from '@/state/layOver';

/** Tells whether what came from outside is what the app takes it for. */
export type Shape<Value> = (value: unknown) => value is Value;

export const isText: Shape<string> = (value) => typeof value === 'string';

/** What names a thing and is only ever compared. */
export const isId: Shape<string | number> = (value) => typeof value === 'string' || typeof value === 'number';

/** Also missing, or null as a database gives it. */
export const maybe =
  <Value>(fits: Shape<Value>): Shape<Value | null | undefined> =>
  (value): value is Value | null | undefined =>
    value === undefined || value === null || fits(value);

/** One entry that does not fit spoils the list: half a list must not take the place of a whole one. */
export const listOf =
  <Item>(fits: Shape<Item>): Shape<Item[]> =>
  (value): value is Item[] =>
    Array.isArray(value) && value.every((item) => fits(item));

/** Fields beyond those named are left as they come. */
export const recordOf =
  <Value>(fields: { [Name in keyof Value]: Shape<Value[Name]> }): Shape<Value> =>
  (value): value is Value =>
    isRecord(value) && Object.entries<Shape<unknown>>(fields).every(([name, fits]) => fits(value[name]));

/** For a call's `take` or `takeBare`: the value if it has the shape, and else the call has failed. */
export const shaped =
  <Value>(fits: Shape<Value>) =>
  (value: unknown): Value | undefined =>
    fits(value) ? value : undefined;

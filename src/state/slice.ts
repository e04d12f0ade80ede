import type { Part } from './merging/parts';
import { shareEqual } from './merging/shareEqual';

/** An action as the store sees it: its type and the fields that its creator names. */
export interface StoreAction {
  type: string;
  [field: string]: unknown;
}

export type Dispatch = (action: StoreAction) => unknown;

type Leaf = string | number | boolean | null | undefined | readonly unknown[];

/** Every place in a slice, written with dots: 'loginState.userInfo'. */
export type Path<S> = S extends Leaf
  ? never
  : { [K in keyof S & string]-?: K | `${K}.${Path<S[K]>}` }[keyof S & string];

export type At<S, P> = P extends `${infer K}.${infer Rest}`
  ? K extends keyof S
    ? At<S[K], Rest>
    : never
  : P extends keyof S
    ? S[P]
    : never;

interface RowBase {
  type: string;
  creator: string;
  /** The action counts as a change that the backup must get soon. */
  synced?: boolean;
}

/** The action's one field replaces what stands at the path. */
interface SetterRow<S> extends RowBase {
  field: string;
  path: Path<S>;
}

/** For what a plain setter can't say. */
interface ChangeRow<S> extends RowBase {
  fields: readonly string[];
  change: (slice: S, ...values: never) => S;
}

export type Row<S> = SetterRow<S> | ChangeRow<S>;

type Values<S, R> = R extends { change: (slice: never, ...values: infer V) => unknown }
  ? V
  : R extends { path: infer P }
    ? [value: At<S, P>]
    : never;

type Creators<S, R extends RowBase> = {
  readonly [C in R['creator']]: (...values: Values<S, Extract<R, { creator: C }>>) => (dispatch: Dispatch) => void;
};

export interface Slice<S, R extends RowBase = RowBase, P extends Part = Part> {
  initialState: S;
  creators: Creators<S, R>;
  reducer: (slice: S | undefined, action: StoreAction) => S;
  /** The types of the rows marked `synced`. */
  syncedTypes: readonly string[];
  /** How two phones' slices become one. */
  parts: readonly P[];
}

/**
 * A copy of the record with one place changed; everything beside the path is shared with the old one.
 * The record itself comes back when the change leaves the place as it was, so nothing is drawn or saved again.
 */
export function changeAt<S, const P extends Path<S>>(record: S, path: P, change: (value: At<S, P>) => At<S, P>): S {
  const changeBelow = (value: unknown, keys: readonly string[]): unknown => {
    const [key, ...rest] = keys;
    if (key === undefined) return change(value as At<S, P>);
    const branch = value as Record<string, unknown>;
    const changed = changeBelow(branch[key], rest);
    return changed === branch[key] ? branch : { ...branch, [key]: changed };
  };
  return changeBelow(record, (path as string).split('.')) as S;
}

/** Creators and reducer of a slice, all from its rows. */
export function sliceFromRows<S, const R extends readonly Row<S>[], P extends Part<Path<S>>>(
  initialState: S,
  rows: R,
  parts: readonly P[] = [],
): Slice<S, R[number], P> {
  const fieldsOf = (row: Row<S>) => ('path' in row ? [row.field] : row.fields);
  const rowOf = new Map(rows.map((row) => [row.type, row]));

  const creatorOf =
    (row: Row<S>) =>
    (...values: unknown[]) =>
    (dispatch: Dispatch) => {
      const fields = fieldsOf(row).map((field, place) => [field, values[place]]);
      dispatch({ type: row.type, ...Object.fromEntries(fields) });
    };

  return {
    initialState,
    parts,
    creators: Object.fromEntries(rows.map((row) => [row.creator, creatorOf(row)])) as unknown as Creators<S, R[number]>,
    syncedTypes: rows.filter((row) => row.synced).map((row) => row.type),
    reducer: (slice = initialState, action) => {
      const row = rowOf.get(action.type);
      if (!row) return slice;
      const values = fieldsOf(row).map((field) => action[field]);
      const changed =
        'path' in row ? changeAt(slice, row.path, () => values[0] as never) : row.change(slice, ...(values as never));
      // A slice that has not changed is neither drawn nor stored again.
      return shareEqual(changed, slice);
    },
  };
}

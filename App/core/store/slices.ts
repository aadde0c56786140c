import type { Reducer, UnknownAction } from 'redux';

/** `setSearchItem` gives SET_SEARCH_ITEM. */
type UpperSnake<S extends string, Done extends string = ''> = S extends `${infer Head}${infer Rest}`
  ? UpperSnake<Rest, `${Done}${Head extends Lowercase<Head> ? Uppercase<Head> : `_${Head}`}`>
  : Done;

// biome-ignore lint/suspicious/noExplicitAny: any parameter list will do; the creators keep their own
type FieldTable = { readonly [name: string]: (...args: any[]) => object };
type OwnTypes<Table> = { readonly [K in keyof Table]?: string };

type TypeOf<K, Own> = K extends keyof Own
  ? Own[K] extends string
    ? Own[K]
    : UpperSnake<K & string>
  : UpperSnake<K & string>;

export type Creators<Table extends FieldTable, Own = unknown> = {
  readonly [K in keyof Table]: (
    ...args: Parameters<Table[K]>
  ) => { readonly type: TypeOf<K, Own> } & Readonly<ReturnType<Table[K]>>;
};

declare const carried: unique symbol;

/**
 * An action type that knows the fields of its actions, so that only a worker that takes them can
 * be bound to it. There is nothing but the text at run time.
 */
export type TypeWith<Action> = string & { readonly [carried]?: Action };

export type Types<Table extends FieldTable, Own = unknown> = {
  readonly [K in keyof Table as UpperSnake<K & string>]: TypeOf<K, Own> &
    TypeWith<ReturnType<Creators<Table, Own>[K]>>;
};

/** Every action that a slice's creators make. */
// biome-ignore lint/suspicious/noExplicitAny: any parameter list will do
export type ActionsOf<C extends { readonly [name: string]: (...args: any[]) => { type: string } }> =
  ReturnType<C[keyof C]>;

/**
 * What `asyncDispatch` adds to an action; a plain dispatch leaves both out. A creator names the
 * answer of its worker where somebody reads it.
 */
export interface Awaited<Answer = unknown> {
  readonly resolve?: (answer?: Answer) => void;
  readonly reject?: (reason?: unknown) => void;
}

/** What the worker of an action answers. */
export type AnswerTo<Action> = Action extends Awaited<infer Answer> ? Answer : unknown;

const upperSnake = (name: string): string =>
  name.replace(/[A-Z]/g, (letter) => `_${letter}`).toUpperCase();

/** The types that more than one slice declares on purpose, to answer each other's actions. */
const SHARED_TYPES: ReadonlySet<string> = new Set([
  'RESET',
  'RESET_ALL',
  'RESET_PARTIAL',
  'FETCH_FILTERS',
  'FETCH_FILTERS_SUCCESS',
  'FETCH_FILTERS_FAILURE',
]);

/** Who declared each type. A module that is loaded anew while it is being edited may repeat its own. */
const owners = new Map<string, string>();

const claim = (type: string, owner: string): void => {
  const other = owners.get(type) ?? owner;
  if (other !== owner && !SHARED_TYPES.has(type)) {
    throw new Error(`${owner} and ${other} both declare ${type}; give one a type of its own`);
  }
  owners.set(type, owner);
};

/**
 * Makes a slice's creators and type map from a table of creator names and the fields they carry.
 * A type is the creator's name in upper snake case; `ownTypes` gives a creator another one where
 * a second slice has a creator of that name.
 */
export const createActions = <
  const Table extends FieldTable,
  const Own extends OwnTypes<Table> = Record<never, never>,
>(
  owner: string,
  table: Table,
  ownTypes?: Own,
): { creators: Creators<Table, Own>; types: Types<Table, Own> } => {
  const creators: Record<string, unknown> = {};
  const types: Record<string, string> = {};
  for (const [name, fields] of Object.entries(table)) {
    const type = ownTypes?.[name] ?? upperSnake(name);
    claim(type, owner);
    types[upperSnake(name)] = type;
    creators[name] = (...args: unknown[]) => ({ ...fields(...args), type });
  }
  return { creators, types } as unknown as {
    creators: Creators<Table, Own>;
    types: Types<Table, Own>;
  };
};

export type Handlers<State, Action extends { type: string }> = {
  readonly [A in Action as A['type']]?: (state: State, action: A) => State;
};

/** The session has ended on this phone, whatever ended it. */
const SIGNED_OUT = 'LOGOUT_SUCCESS';

/**
 * What becomes of a slice when the account leaves the phone, whose next user must find nothing of
 * it: all of it starts anew, none of it is the account's, or a function tells the two apart.
 */
type OnSignOut<State> = 'reset' | 'keep' | ((state: State) => State);

/** A reducer from a table of update functions by action type; other actions change nothing. */
export const createReducer = <State, Action extends { type: string }>(
  initialState: State,
  handlers: Handlers<State, Action>,
  { onSignOut }: { readonly onSignOut: OnSignOut<State> },
): Reducer<State, UnknownAction> => {
  // Each handler is only ever given the action of its own type, which the lookup guarantees.
  const table = new Map(Object.entries(handlers)) as unknown as Map<
    string,
    (state: State, action: UnknownAction) => State
  >;
  if (onSignOut === 'reset') table.set(SIGNED_OUT, () => initialState);
  else if (onSignOut !== 'keep') table.set(SIGNED_OUT, onSignOut);
  return (state = initialState, action) => table.get(action.type)?.(state, action) ?? state;
};

/** One subject of a slice, in a file of its own: its fields, its actions and what they do to them. */
interface SlicePart {
  readonly INITIAL_STATE: object;
  readonly creators: object;
  readonly types: object;
  reducer(state: object | undefined, action: UnknownAction): object;
}

/** What all members of a union have together. */
type Together<Union> = (Union extends unknown ? (member: Union) => void : never) extends (
  member: infer All,
) => void
  ? All
  : never;

/** One slice of several parts, each of which changes fields of its own in the same state. */
export const joinParts = <Parts extends readonly SlicePart[]>(...parts: Parts) => {
  const join = <Key extends 'INITIAL_STATE' | 'creators' | 'types'>(key: Key) => {
    const all: object = Object.assign({}, ...parts.map((part) => part[key]));
    return all as object & Together<Parts[number][Key]>;
  };
  const INITIAL_STATE = join('INITIAL_STATE');
  const reducer: Reducer<typeof INITIAL_STATE, UnknownAction> = (
    before = INITIAL_STATE,
    action,
  ) => {
    let state = before;
    for (const part of parts) {
      const changed = part.reducer(state, action);
      if (changed !== state) state = { ...state, ...changed };
    }
    return state;
  };
  return { INITIAL_STATE, creators: join('creators'), types: join('types'), reducer };
};

/** Stores the named fields of the action as they are; a missing one becomes absent. */
export const storeFields =
  <const K extends string>(...keys: K[]) =>
  <State extends { readonly [Key in K]?: unknown }>(state: State, action: Pick<State, K>): State =>
    // Scrolling repeats the same values many times; the same state redraws nothing.
    keys.every((key) => state[key] === action[key])
      ? state
      : { ...state, ...Object.fromEntries(keys.map((key) => [key, action[key]])) };

interface ListKindInfo<ServerName> {
  readonly serverName: ServerName;
  /** It shows what an account did, so only a signed-in user has it. */
  readonly isPersonal: boolean;
  /** It follows the search and the filters of its tender mode. */
  readonly isSearched: boolean;
  readonly isHomeTab: boolean;
  /** Stands on each row, before the day on which the user did it. */
  readonly activityLabel?: string;
  /** Where a sign-in from this list was started, in analytics. */
  readonly signInSource?: string;
}

const kind = <const ServerName extends string>(
  serverName: ServerName,
  info: Partial<ListKindInfo<ServerName>>,
): ListKindInfo<ServerName> => ({
  isPersonal: false,
  isSearched: false,
  isHomeTab: false,
  ...info,
  serverName,
});

/** Every kind of list, the tabs in their order. Lists are keyed by tender mode and by these names. */
export const LIST_KINDS = {
  active: kind('ACTIVE', { isSearched: true, isHomeTab: true }),
  archived: kind('ARCHIVED', { isSearched: true, isHomeTab: true }),
  saved: kind('FOLLOWED', {
    isPersonal: true,
    isSearched: true,
    isHomeTab: true,
    signInSource: 'Followed_tab',
  }),
  viewed: kind('VIEWED', {
    isPersonal: true,
    isSearched: true,
    activityLabel: 'Viewed On: ',
    signInSource: 'Viewed_tab',
  }),
  interested: kind('INTERESTED', { isPersonal: true, isSearched: true }),
  followed: kind('FOLLOWED', { isPersonal: true }),
  downloaded: kind('DOWNLOADED', { isPersonal: true, activityLabel: 'Downloaded On: ' }),
};

export type ListKind = keyof typeof LIST_KINDS;
export type ServerKind = (typeof LIST_KINDS)[ListKind]['serverName'];

export const ALL_LIST_KINDS = Object.keys(LIST_KINDS) as ListKind[];

export const isPersonalKind = (name: ListKind): boolean => LIST_KINDS[name].isPersonal;

/** What people and the web front end call a kind: "followed" for "saved". */
export const kindWord = (name: ListKind): string => LIST_KINDS[name].serverName.toLowerCase();

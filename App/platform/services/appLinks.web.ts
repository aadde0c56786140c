/** The page's own address names a screen. */
export const launchLink = async (): Promise<string | undefined> => {
  const { pathname, search, hash } = location;
  return pathname === '/' && !hash ? undefined : `corvanite:${pathname}${search}${hash}`;
};

/** Another address loads the page anew. */
export const onAppLink = (_open: (url: string) => void): void => {};

/** The page's address no longer names what is on the screen. */
export const hideLaunchLink = (): void => {
  if (location.pathname !== '/') history.replaceState(history.state, '', '/');
};

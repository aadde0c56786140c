/*
 * Loads the app's configuration as different commands and environments would, and checks what it
 * yields or which settings it complains about. Each test goes through configure, which evaluates
 * the module afresh with its own argv and env. The tests cover the settings that a release lacks,
 * defaults that must not reach a release, the path of the updates certificate and the list in the
 * README.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

type Environment = Readonly<Record<string, string>>;

const { argv, env } = process;
// configure replaces both on the real process object, so they are put back even after a test that
// fails.
afterEach(() => Object.assign(process, { argv, env }));

/** What a command makes of an environment. */
const configure = (command: string, settings: Environment) => {
  // Without this, a second call would get the module as evaluated for the first command.
  jest.resetModules();
  // The environment is replaced as a whole, so settings of the machine that runs the tests don't
  // count.
  Object.assign(process, { argv: ['node', ...command.split(' ')], env: settings });
  return jest.requireActual<typeof import('./app.config')>('./app.config');
};

const SETTINGS = {
  API_URL: 'https://api.own.test',
  FE_URL: 'https://www.own.test/in',
  APP_VERSION: '2.3.4',
  BUILD_NUMBER: '57',
  CONTACT_US_EMAIL: 'hello@own.test',
  CUSTOMER_CARE_NUMBER: '18001112222',
  CUSTOMER_CARE_WHATSAPP: '+91-9811111111',
};
const ANDROID = { ANDROID_PACKAGE: 'test.own.app' };
const IOS = { IOS_BUNDLE: 'test.own.app', IOS_STORE_ID: '987654321' };
const PARTNERS = { CLEVERTAP_ACCOUNT_ID: 'a', UPDATES_URL: 'https://updates.own.test' };
const production = { NODE_ENV: 'production' };

// Each row gives a command, its environment and the names expected in the complaint. Without a
// platform in the command, the settings of both systems are required.
test.each<[string, string, Environment, readonly string[]]>([
  ['both systems', 'expo prebuild', {}, Object.keys({ ...SETTINGS, ...ANDROID, ...IOS })],
  ['Android', 'expo prebuild -p android', SETTINGS, Object.keys(ANDROID)],
  ['iOS', 'expo export:embed --platform ios', { ...SETTINGS, ...production }, Object.keys(IOS)],
  [
    'a bundle',
    'expo export:embed --platform android',
    production,
    Object.keys({ ...SETTINGS, ...ANDROID }),
  ],
  [
    'a backend without TLS',
    'expo prebuild -p android',
    { ...SETTINGS, ...ANDROID, API_URL: 'http://api.own.test' },
    ['API_URL with "https://"'],
  ],
  [
    'a version in place of a build number',
    'expo prebuild -p android',
    { ...SETTINGS, BUILD_NUMBER: '1.0.3' },
    ['ANDROID_PACKAGE', 'BUILD_NUMBER as a whole number'],
  ],
  [
    'a service without its other half',
    'expo prebuild --platform=android',
    { ...SETTINGS, ...ANDROID, ...PARTNERS },
    ['CLEVERTAP_TOKEN', 'UPDATES_CERTIFICATE'],
  ],
])('a release for %s names all that it lacks at once', (_, command, settings, missing) => {
  let message = '';
  try {
    configure(command, settings);
  } catch (error) {
    message = String(error);
  }
  // Takes the list up to the first full stop followed by a space. If nothing was thrown, `named`
  // is empty and the comparison fails.
  const [, named = ''] = /these settings, too: (.*?)\. /.exec(message) ?? [];
  // Sorted on both sides, so the order in the message is free but a missing, extra or repeated
  // name fails.
  expect(named.split(', ').sort()).toEqual([...missing].sort());
});

test('a release holds nothing that nobody set', () => {
  const development = configure('expo start', { NODE_ENV: 'development' }).default;
  const made = configure('expo prebuild', { ...SETTINGS, ...ANDROID, ...IOS });
  const release = JSON.stringify(made.default);
  // Values that hold a list are split at the commas, so that each part is looked for by itself.
  const defaults = Object.values(development.extra ?? {}).flatMap((value) =>
    String(value).split(',').filter(Boolean),
  );
  // Keeps the next check from passing merely because there were hardly any defaults to look for.
  expect(defaults.length).toBeGreaterThan(10);
  expect(defaults.filter((value) => release.includes(value))).toEqual([]);
  expect(new Set(release.match(/(?<=https?:\/\/|"host":"|applinks:)[^/"]+/g))).toEqual(
    new Set(['api.own.test', 'www.own.test', 'play.google.com', 'apps.apple.com']),
  );
});

test.each([
  ['keys/updates.pem', join(__dirname, 'keys/updates.pem')],
  ['/keys/updates.pem', '/keys/updates.pem'],
])('the certificate of updates may stand at %s', (path, place) => {
  const updates = { UPDATES_URL: 'https://updates.own.test', UPDATES_CERTIFICATE: path };
  const { updates: made } = configure('expo start', updates).default;
  // The configuration must give a path relative to the project, even for an absolute one: joined
  // to the folder, an unchanged /keys/updates.pem would end up inside it.
  expect(join(__dirname, made?.codeSigningCertificate ?? '')).toBe(place);
});

test('the README lists every setting', () => {
  const names = Object.keys(configure('expo start', {}).SETTINGS);
  const readme = readFileSync(`${__dirname}/README.md`, 'utf8');
  // A name counts as listed only between backticks, so one that is part of a longer name isn't
  // enough.
  expect(names.filter((name) => !readme.includes(`\`${name}\``))).toEqual([]);
});

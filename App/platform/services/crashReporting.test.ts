// Sends one breadcrumb and one error through the reporting code with fetch replaced, and searches
// the text of the request that would have gone out. Time, host and path must still be there, while
// queries and phone numbers must be gone.
test('a report tells what went wrong where, without secrets', async () => {
  // The library begins to tidy up when it is loaded, and would keep the tests from ending.
  jest.useFakeTimers();
  const { addBreadcrumb, reportError, startCrashReporting } =
    jest.requireActual<typeof import('./crashReporting')>('./crashReporting');
  jest.useRealTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  const report = await new Promise<string>((resolve) => {
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (_address, options) => {
      const body = options?.body;
      // The body may be text or bytes; both become text, so that the searches below work either
      // way.
      resolve(typeof body === 'string' ? body : new TextDecoder().decode(body as Uint8Array));
      return new Response();
    });
    startCrashReporting({ dsn: 'https://key@reports.example/1', environment: 'test' });
    const url = 'https://api.example/check/%2B919876543210/otp?otp=4321';
    addBreadcrumb('Asked', { at: '2026-12-25 10:00', request: { url } });
    reportError(new Error('No answer of "https://files.example/a.pdf?key=hidden" for 9876543210'));
  });
  for (const told of ['2026-12-25 10:00', 'api.example/check/', 'files.example/a.pdf']) {
    expect(report).toContain(told);
  }
  // 98765 stands in both +919876543210 and 9876543210, so one pattern catches either number.
  expect(report).not.toMatch(/hidden|4321|98765/);
});

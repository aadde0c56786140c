/*
 * Encodes a form with formBody, passes it through Expo's own preparation of request bodies, and
 * lets Response parse the bytes as a server would.
 */
import { normalizeBodyInitAsync } from 'expo/src/winter/fetch/RequestUtils';
import { formBody } from './formBody';

test('a server reads every name and byte of the form as it was picked', async () => {
  const form = new FormData();
  // The quotes in the second name travel as %22 and must come back as quotes; its percent sign and
  // Devanagari letters are sent unescaped.
  const names = ['Site plan.pdf', 'नक्शा "A" 100%.pdf'];
  for (const name of names)
    form.append('file', new File([name], name, { type: 'application/pdf' }));
  // An empty text under the files' field name: neither the repeated name nor the missing content
  // may drop a part.
  form.append('file', '');
  form.append('model', '{"city":"पुणे"}');

  const { body, defaultHeaders } = await normalizeBodyInitAsync(formBody(form));
  const received = new Response(new Uint8Array(body ?? []), {
    headers: Object.fromEntries(defaultHeaders ?? []),
  });
  const sent = (await received.formData()) as unknown as FormData;
  const parts = [...sent.entries()].map(async ([field, part]) =>
    typeof part === 'string' ? [field, part] : [field, part.name, part.type, await part.text()],
  );
  expect(await Promise.all(parts)).toEqual([
    ...names.map((name) => ['file', name, 'application/pdf', name]),
    ['file', ''],
    ['model', '{"city":"पुणे"}'],
  ]);
});

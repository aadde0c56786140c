/*
 * Runs the wizard's form logic by plain calls, with no screen and no server. A stored contract
 * becomes a form, an edit yields only a partial set of changes, and these are laid over a contract
 * that may differ from the one the edit began with. The changes travel from step to step, not the
 * finished form, which is how an edit on another phone or a lost answer can be played through.
 * Fixtures are shared between tests, which works because the steps return new objects and leave
 * their input as it is.
 */
import type { ContractDetail } from '../../tenders/records/detailRecords';
import { changedCategories, refusalOf, toggleCategory } from './categoryChoice';
import {
  changedDetails,
  changeKind,
  changeRow,
  type DetailForm,
  describedAnew,
  detailModel,
  errorsOf,
  getContractPayload,
  hasErrors,
  isAmountTaken,
  removeRow,
  takenBack,
  typed,
  withOthersRows,
} from './detailForm';
import {
  addDocument,
  addType,
  changedDocuments,
  type DocumentsForm,
  documentsForm,
  documentsRequest,
  removeDocument,
  removeType,
} from './documentsForm';
import { describeWork, editorHeight } from './workDescription';

const picked = (name: string) => ({ name, size: 1, content: new Blob([name]) });

type Step = (now: DocumentsForm) => Partial<DocumentsForm> | undefined;
/**
 * The form is taken late, so that a name that is already in that kind is refused against the form
 * as it stands at that step, after the earlier ones.
 */
const add =
  (type: string, name: string): Step =>
  (now) =>
    addDocument(now, type, picked(name));

/** The form of a contract after some steps; another phone may have changed that by the end. */
const edited = (stored: DocumentsForm, steps: readonly Step[], latest = stored): DocumentsForm => {
  const changes: Partial<DocumentsForm> = {};
  // Each step sees the stored form with the changes so far, as a user would. A later `added` or
  // `removed` replaces the earlier list whole, so a step has to return the full list. A refused
  // document gives undefined, which Object.assign skips.
  for (const step of steps) Object.assign(changes, step(changedDocuments(stored, changes)));
  // The same changes now meet the latest contract. The steps themselves never saw it.
  return changedDocuments(latest, changes);
};

/** The parts of the request: a new file by its name, a stored one as nothing. */
const sent = (form: DocumentsForm) => {
  // The spy still calls the real method; it only records the arguments, including the file name,
  // which is the third one.
  const appended = jest.spyOn(FormData.prototype, 'append');
  documentsRequest(form, 'C1');
  // A new file has three arguments and yields its name. A stored one has no third argument, so its
  // empty value is taken. What isn't a file is the model, parsed back from JSON.
  const parts = appended.mock.calls.map(([name, value, file]) =>
    name === 'file' ? (file ?? value) : JSON.parse(String(value)),
  );
  // A spy left in place would be handed out again by the next spyOn with its old calls, and the
  // parts of two requests would mix.
  appended.mockRestore();
  // The model can be split off by its place because stageForm appends it after the documents.
  return { files: parts.slice(0, -1), model: parts.at(-1) };
};

const STORED: Partial<ContractDetail> = {
  documents: [
    { name: 'A', type: 'BOQ', size: 5 },
    { name: 'B', type: 'EOI', size: 6 },
  ],
};

describe('the files of a contract', () => {
  const stored = documentsForm(STORED);

  test('nothing changed: an empty part for each', () => {
    const { files, model } = sent(stored);
    expect(files).toEqual(['', '']);
    // Each kind is followed by a comma and a blank, the last one too.
    expect(model).toMatchObject({ documentTypes: 'BOQ, EOI, ', documentsUpdated: false });
  });

  test('new ones come after the stored ones of their kind, and last in the list', () => {
    const { files, model } = sent(edited(stored, [add('BOQ', 'C')]));
    // The parts go by kind: BOQ gives the stored A and the new C, then EOI gives the stored B. The
    // list in the model keeps A, B, C, so the two orders differ on purpose.
    expect(files).toEqual(['', 'C', '']);
    expect(model.documents).toEqual([
      { name: 'A', type: 'BOQ', size: 5, preUploaded: true },
      { name: 'B', type: 'EOI', size: 6, preUploaded: true },
      { name: 'C', type: 'BOQ', size: 1 },
    ]);
  });

  test('a kind that goes takes its files along, and comes back last and empty', () => {
    // Removing BOQ puts A and C into `removed`, empties `added` and leaves EOI as the only kind.
    // BOQ then comes back behind it, and A is accepted again because the form no longer shows the
    // stored one.
    const again = edited(stored, [
      add('BOQ', 'C'),
      (now) => removeType(now, 'BOQ'),
      (now) => addType(now, 'BOQ'),
      add('BOQ', 'A'),
    ]);
    const { files, model } = sent(again);
    expect(files).toEqual(['', 'A']);
    expect(model.documentTypes).toBe('EOI, BOQ, ');
    expect(model.documents).toHaveLength(2);
  });

  test('a name counts once in a kind; removed, it can be added again', () => {
    expect(addDocument(stored, 'BOQ', picked('A'))).toBeUndefined();
    const removeFirst: Step = (now) => now.documents[0] && removeDocument(now, now.documents[0]);
    // The removal leaves 0 of that name, and the new A also displaces the stored one. BOQ keeps
    // its place as the first kind, since removing a document doesn't remove its kind.
    expect(sent(edited(stored, [removeFirst, add('BOQ', 'A')])).files).toEqual(['A', '']);
  });

  test('what another phone has changed meanwhile stays, and a file that arrived without an answer is there once', () => {
    const latest = documentsForm({
      documents: [
        { name: 'B', type: 'EOI', size: 6 },
        { name: 'D', type: 'BOQ', size: 7 },
        { name: 'C', type: 'BOQ', size: 1 },
        { name: 'E', type: 'PROJECT_IMAGES', size: 8 },
      ],
    });
    const steps: Step[] = [(now) => removeType(now, 'EOI'), add('BOQ', 'C')];
    const { files, model } = sent(edited(stored, steps, latest));
    // B goes with its kind. The C that the server already holds gives way to the picked one, so it
    // is sent once, after D. E brings its own kind along, though the user's list of kinds holds
    // only BOQ.
    expect(files).toEqual(['', 'C', '']);
    expect(model.documentTypes).toBe('BOQ, PROJECT_IMAGES, ');
    expect(model.documents.map(({ name }: { readonly name: string }) => name)).toEqual([
      'D',
      'E',
      'C',
    ]);
  });

  test('of two with one name each step removes one, and none more when its answer was lost', () => {
    const twice = (count: number) =>
      documentsForm({ documents: Array(count).fill({ name: 'A', type: 'BOQ', size: 5 }) });
    const removeOne: Step = (now) => now.documents[0] && removeDocument(now, now.documents[0]);
    const left = (steps: readonly Step[], latest: number) =>
      edited(twice(2), steps, twice(latest)).documents.length;
    // Removing one of two records that 1 stays. The first has 0 of its name before it, and 0 < 1
    // keeps it; the second has 1 before it and goes.
    expect(left([removeOne], 2)).toBe(1);
    // The removal had already arrived. The remaining one has 0 before it and stays, where a plain
    // count of removals would have taken it too.
    expect(left([removeOne], 1)).toBe(1);
    // The second removal records 0, and the last record of a name decides.
    expect(left([removeOne, removeOne], 2)).toBe(0);
    // Documents that go with their kind carry no count, which is read as 0: none of them stays.
    expect(left([(now) => removeType(now, 'BOQ')], 2)).toBe(0);
    // Others may have removed both.
    expect(left([removeOne], 0)).toBe(0);
  });

  test('the others stay in their places when one goes', () => {
    const documents = ['A', 'A', 'B'].map((name) => ({ name, type: 'BOQ', size: 5 }));
    const removeFirst: Step = (now) => now.documents[0] && removeDocument(now, now.documents[0]);
    const form = edited(documentsForm({ documents }), [removeFirst]);
    // Documents with the same name and kind can't be told apart, so it is the second A that goes,
    // although the first was pressed. What matters is that B doesn't move.
    expect(form.documents.map(({ name }) => name)).toEqual(['A', 'B']);
  });

  test('without any there is no word of them', () => {
    const { files, model } = sent(documentsForm({}, { gstNumber: '27ABCDE1234F1Z5' }));
    expect(files).toEqual([]);
    expect(model).toMatchObject({ gstNumber: '27ABCDE1234F1Z5', documents: [] });
    // The key has to be absent, not an empty text: it is only spread into the model when there are
    // documents.
    expect(model).not.toHaveProperty('documentTypes');
  });
});

const cement = { quantity: 5, unit: 'Bags', name: 'Cement', brand: 'XYZ', rate: '1999.00' };

test.each<[DetailForm['kind'], DetailForm['contractRequirements'], string, string]>([
  [
    'labour',
    [{ expectedLabour: '10', labourSkill: 'Masonry' }],
    'Pune',
    'Looking for 10 labourers in Masonry at location Pune for a contract of categories Civil Works',
  ],
  [
    'material',
    [cement, {}],
    '',
    'Looking for 5 Bags of Cement of XYZ brand at ₹ 1999 per unit, materials for a contract of categories Civil Works',
  ],
  ['services', [{}], '', 'Looking for services for a contract of categories Civil Works'],
])('the description of %s', (kind, contractRequirements, rawLocation, text) => {
  expect(describeWork({ kind, contractRequirements, rawLocation }, ['Civil Works'])).toBe(
    `<p>${text}</p>`,
  );
});

test('a description follows the form and the categories until somebody changes it', () => {
  const html =
    '<p>Looking for 5 Bags of Cement at location Pune for a contract of categories Nuts &amp; Bolts</p>';
  // Opens a contract with the given description, then moves it to another place and other
  // categories. Only a description that equals the one made from the contract and its old
  // categories is replaced.
  const follow = (workDescription: string) => {
    const contract: Partial<ContractDetail> = {
      contractClassification: 'MATERIAL',
      contractRequirements: [{ quantity: '5', unit: 'Bags', name: 'Cement' }],
      rawLocation: 'Pune',
      workDescription,
    };
    const form = getContractPayload(contract, ['Nuts & Bolts']);
    return describedAnew({ ...form, rawLocation: 'Goa' }, ['Roads', 'Dams']).workDescription;
  };
  const followed =
    '<p>Looking for 5 Bags of Cement at location Goa for a contract of categories Roads, Dams</p>';
  expect(follow(html)).toBe(followed);
  expect(follow('')).toBe(followed);
  // The code and the blank before it collapse into a single blank, so the text still counts as
  // made from the form.
  expect(follow(html.replace('Cement', '&nbsp;Cement'))).toBe(followed);
  // Only the outer paragraph is left out of the comparison. Other markup counts as the user's
  // work, even where the words are the same.
  for (const own of [html.replace('</p>', ' today</p>'), html.replace('Cement', '<b>Cement</b>')])
    expect(follow(own)).toBe(own);
});

test.each([
  // The editor has its own codes for some signs, and keyboards add blanks.
  ['<p>x</p>', '<p>5 men&#39;s coats </p><p></p>', true],
  // Cut and pasted.
  ['', "<p>5 men's coats</p>", true],
  ['<p>x</p>', "<p>5 men's coats at once</p>", false],
  ['<p>x</p>', "<p>5 <b>men's</b> coats</p>", false],
  ['<p>x</p>', '', false],
])(
  'who types "%s" and "%s" over "5 men\'s coats" has taken all back: %p',
  (first, last, isBack) => {
    const made = { ...getContractPayload(), workDescription: "<p>5 men's coats</p>" };
    // The first change keeps the made text in `begun`. When the field was emptied first, the
    // second change finds neither handwriting nor a text, and falls back to that same `begun`;
    // without this a cut and paste would look like new writing.
    const begun = { ...made, ...typed(made, first) };
    const ended = { ...begun, ...typed(begun, last) };
    // An emptied field gives no change here because `typed` has already set `isHandwritten` to
    // false.
    expect(takenBack(ended)).toEqual(isBack ? { isHandwritten: false } : {});
  },
);

test.each(['1999', '1.9 K'])('a description made with the rate "%s" follows the form', (rate) => {
  const contract: Partial<ContractDetail> = {
    contractClassification: 'MATERIAL',
    // The server writes the number in its own way.
    contractRequirements: [{ ...cement, rate: 1999 }],
    workDescription: `<p>Looking for 5 Bags of Cement of XYZ brand at ₹ ${rate} per unit for a contract of categories Roads</p>`,
  };
  // The row holds the number 1999 in both cases. The description is compared with one made for
  // each of the RATE_TEXTS, and one match is enough.
  expect(getContractPayload(contract, ['Roads']).isHandwritten).toBe(false);
});

const WORK: Partial<ContractDetail> = {
  contractClassification: 'MATERIAL',
  contractRequirements: [{ name: 'Cement' }],
  rawLocation: 'Pune',
  workDescription: '<p>A wall</p>',
};
const LABOUR = { kind: 'labour', contractRequirements: [{ labourSkill: 'Mason' }] } as const;

test.each<[string, Partial<DetailForm>, Partial<ContractDetail>, Partial<DetailForm>]>([
  [
    'its description was made from the form',
    { contractAmount: '5', workDescription: '<p>Looking for …</p>' },
    WORK,
    { contractAmount: '5', rawLocation: 'Pune', workDescription: '<p>A wall</p>' },
  ],
  [
    'its description is the own one',
    { workDescription: '<p>A house</p>', isHandwritten: true },
    WORK,
    { workDescription: '<p>A house</p>' },
  ],
  [
    'the own description was given up',
    { workDescription: '<p>Looking for …</p>', isHandwritten: false, ...LABOUR },
    WORK,
    {
      ...LABOUR,
      workDescription:
        '<p>Looking for labourers in Mason at location Pune for a contract of categories Roads</p>',
    },
  ],
])('a change is laid over what another phone has saved: %s', (_, changes, latest, expected) => {
  // The stored wall is handwritten. It wins while the changes say nothing of handwriting, gives
  // way to a handwritten house, and is replaced by a made text once `isHandwritten` is explicitly
  // false.
  expect(changedDetails(getContractPayload(latest, ['Roads']), changes, ['Roads'])).toMatchObject(
    expected,
  );
});

/**
 * One row for each letter: "AB" gives two rows with the skills A and B. Without a classification
 * the contract counts as labour.
 */
const skilled = (skills: string, expectedLabour: number | string) =>
  getContractPayload({
    contractRequirements: [...skills].map((labourSkill) => ({ labourSkill, expectedLabour })),
  });
const swap = (place: number, skill: string) => (now: DetailForm) =>
  changeRow(now, place, 'labourSkill', skill);
/** What somebody changes, and the rows that the contract has when they press. */
type Visit = readonly [edit: (now: DetailForm) => Partial<DetailForm>, found: string];

test.each<[string, readonly Visit[], string | undefined]>([
  ['one was added elsewhere', [[swap(0, 'C'), 'ABD']], 'CBD'],
  ['nothing was changed here', [[() => ({ rawLocation: 'Goa' }), 'ABD']], undefined],
  [
    'a save arrived without an answer',
    [
      [swap(0, 'C'), 'AB'],
      [() => ({}), 'CB'],
    ],
    'CB',
  ],
  [
    'they were changed after that',
    [
      [swap(0, 'C'), 'AB'],
      [swap(0, 'E'), 'CBD'],
    ],
    'EBD',
  ],
  ['one was removed here', [[(now) => removeRow(now, 0), 'ABD']], 'BD'],
  ['they are of another kind now', [[(now) => changeKind(now, 'material'), 'ABD']], ' '],
])('the rows of a contract when %s', (_, visits, expected) => {
  let changes: Partial<DetailForm> = {};
  // In the fourth case the first visit leaves the rows CB and knows A, B and C. The second makes
  // them EB and finds CBD: C and B are known, so only D is added, which gives EBD. Had C been
  // forgotten, it would have come back beside E.
  for (const [edit, found] of visits) {
    const edited = edit(changedDetails(skilled('AB', 5), changes, []));
    // The contract found has "5.0" where the form has 5. Both are compared as numbers, or every
    // row would look like a new one.
    changes = withOthersRows({ ...changes, ...edited }, skilled(found, '5.0')).joined;
  }
  const skills = changes.contractRequirements?.map(({ labourSkill = ' ' }) => labourSkill);
  expect(skills?.join('')).toBe(expected);
});

test('a row that arrived without an answer is known again, however the server writes it', () => {
  const rows = (brand: string, rate: number | string) =>
    getContractPayload({
      contractClassification: 'MATERIAL',
      contractRequirements: [{ name: 'Cement', unit: 'Bags', quantity: '5', brand, rate }],
    });
  const { joined, hasOthers } = withOthersRows(rows('ACC ', '350.00'), rows('ACC', 350));
  // Both rates compare as 350, and the blank after the brand is trimmed, so the row isn't added a
  // second time.
  expect([joined.contractRequirements?.length, hasOthers]).toEqual([1, false]);
});

test('rows of another kind that another phone has put in their place are told of once', () => {
  const labour = skilled('A', 5);
  const material = getContractPayload({
    contractClassification: 'MATERIAL',
    contractRequirements: [{ name: 'Cement', unit: 'Bags', quantity: '5', brand: 'ACC', rate: 9 }],
  });
  const { joined, hasOthers } = withOthersRows(labour, material);
  // Rows of another kind can't stand under the labour rows, so these stay alone, but the caller
  // still learns of the others.
  expect([joined.contractRequirements, hasOthers]).toEqual([labour.contractRequirements, true]);
  // The first call has put the material row among the known ones, so a second try goes through
  // without telling again.
  expect(withOthersRows(joined, material).hasOthers).toBe(false);
  const { joined: chosen, hasOthers: isTold } = withOthersRows(
    changeKind(getContractPayload({}), 'services'),
    material,
  );
  expect([chosen.kind, isTold]).toEqual(['services', true]);
  // Whoever has changed the kind here knows what goes.
  expect(withOthersRows(changeKind(labour, 'material'), labour).hasOthers).toBe(false);
});

test('categories that were changed elsewhere stay, the newest first', () => {
  const form = changedCategories(['Roads', 'Dams'], {});
  const removed = { ...form, ...toggleCategory(form, 'Roads') };
  // The `sectors` in `removed` still name Roads, which does no harm: the form is worked out anew
  // from the names, `added` and `removed`.
  const changes = toggleCategory(changedCategories(['Roads', 'Dams'], removed), 'Pumps');
  expect(changedCategories(['Roads', 'Bridges'], { ...removed, ...changes }).sectors).toEqual([
    'Pumps',
    'Bridges',
  ]);
  // Three are the most, so a fourth changes nothing, not even by an error.
  expect(toggleCategory(changedCategories(['A', 'B', 'C'], {}), 'D')).toEqual({});
  const stored = ['A', 'B', 'C', 'D'];
  // Four that the contract already had are let through. The limit only counts once the user has
  // added one, as in the next line.
  expect(refusalOf(changedCategories(stored, {}))).toBeUndefined();
  expect(refusalOf(changedCategories(stored, { added: ['D'] }))).toMatch(/^Max/);
  // The other one was removed elsewhere.
  expect(refusalOf(changedCategories(['A'], { removed: ['A'] }))).toMatch(/changed elsewhere/);
});

test('a contract may end today, and on the day on which it starts, not before', () => {
  // Six in the evening, so the midnight that stands for today has already passed. Comparing that
  // midnight itself with `now` would refuse a contract that ends today.
  const now = new Date(2040, 0, 5, 18).getTime();
  const [yesterday, today, tomorrow] = [4, 5, 6].map((day) => new Date(2040, 0, day).getTime());
  const endError = (startDate: number | '' = '', endDate: number | '' = '') =>
    errorsOf({ ...getContractPayload(), startDate, endDate }, now).fields.endDate;
  expect(endError(today, today)).toBeUndefined();
  // The start is later than the end's midnight, but on the same day, which is enough.
  expect(endError(now, today)).toBeUndefined();
  expect(endError(tomorrow, today)).toBe('End date is before start date');
  // The start check passes, since both are the same day, and only then is the end held against
  // `now`.
  expect(endError(yesterday, yesterday)).toBe('End date has passed');
  expect(endError(today)).toBe('Enter end date');
  expect(endError('', today)).toBeUndefined();
});

test('a form follows its contract, whatever that lacks', () => {
  expect(getContractPayload()).toMatchObject({ kind: 'labour', startDate: '' });
  // The day that began with it in India began at another time elsewhere.
  const startDate = Date.parse('2025-01-01T00:00+05:30');
  const form = getContractPayload({
    startDate,
    contractClassification: 'MATERIAL',
    contractRequirements: [],
  });
  // The time is sent exactly as it came. Rounding it to a local midnight would move the start day
  // for users in other time zones.
  expect(detailModel(form).startDate).toBe(startDate);
  // An empty list is filled with one blank row of the contract's kind, since the form needs at
  // least one.
  expect(form.contractRequirements).toEqual([
    { brand: '', quantity: '', rate: '', name: '', unit: '' },
  ]);
  const row = { ...form, contractRequirements: [{ unit: 'Bags' }] };
  const chosen = { ...form, ...changeRow(row, 0, 'name', 'Sand') };
  // Choosing another name clears the unit, which belonged to the former one.
  expect(chosen.contractRequirements).toEqual([{ name: 'Sand', unit: '' }]);
  expect(errorsOf(chosen, 0).rows[0]).not.toHaveProperty('brand');
  expect(hasErrors(errorsOf(chosen, 0))).toBe(true);
});

test('what stands between two amounts is taken, too much is not', () => {
  // Of 100000, the first digit is being replaced.
  const between = ['', '0.', '00000', '.5'];
  // The blank text and "00000" count as 0 and pass. The limit itself is already too much, so the
  // thirteen zeros after the 1 are refused.
  expect([...between, '10000000000000', '1e20'].filter(isAmountTaken)).toEqual(between);
});

test('the editor grows with its text', () => {
  expect(editorHeight('')).toBe(250);
  // The text holds no line break, so the height can't come from counting those.
  expect(editorHeight(`<h2>${'a'.repeat(500)}</h2>`)).toBe(600);
});

/** The browser's storage, which the browser forms of the key-value store write to. */
const texts = new Map<string, string>();

const storage: Storage = {
  get length() {
    return texts.size;
  },
  key: (index) => [...texts.keys()][index] ?? null,
  getItem: (key) => texts.get(key) ?? null,
  setItem: (key, value) => {
    texts.set(key, String(value));
  },
  removeItem: (key) => {
    texts.delete(key);
  },
  clear: () => texts.clear(),
};

Object.defineProperty(globalThis, 'localStorage', { value: storage });

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// Requests really leave: Node's own fetch takes the place of the phone's, which needs a phone.
const { originalfetch: fetchOfNode } = globalThis as { originalfetch?: typeof fetch };
if (fetchOfNode) globalThis.fetch = fetchOfNode;

/*
 * Encodes an upload form with Expo's own FormData patch and fetch converter, and checks that the
 * part made by `formFile` arrives with its file name and its bytes.
 */
import { formFile } from './picture';

// The fake file's bytes spell its path, so the encoded body shows which file was read.
jest.mock('expo-file-system', () => ({
  File: jest.fn((path: string) => ({ bytes: async () => Buffer.from(`bytes of ${path}`) })),
}));

// What a phone uses in place of Node's FormData and fetch.
const { installFormDataPatch } = jest.requireActual('expo/src/winter/FormData');
const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');
const PhoneFormData = installFormDataPatch(
  jest.requireActual('react-native/Libraries/Network/FormData').default,
);

test("a phone's fetch can encode the picture of an upload form", async () => {
  const form: FormData = new PhoneFormData();
  form.append('file', await formFile({ path: 'file:///cache/1.jpg' }, 'cover.jpg'), 'cover.jpg');
  const body = Buffer.from((await convertFormDataAsync(form)).body).toString();
  expect(body).toContain('name="file"; filename="cover.jpg"');
  expect(body).toContain('\r\n\r\nbytes of file:///cache/1.jpg\r\n');
});

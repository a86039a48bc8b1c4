/*
 * Checks how address book entries become contacts, sections and search results, using the real
 * pinyin dictionary.
 */
import { searchContacts, sectionsOf, toContacts } from './contactIndex';

/**
 * Includes a surname with a special reading (单 as "shan"), a duplicate, a digit, an emoji and a
 * blank name.
 */
const NAMES = ['张三', '李四', '单先生', '王小明', 'Alice', '王小明', '3号楼', '🐱猫', '吕布', ' '];
const read = () =>
  toContacts([
    ...NAMES.map((name, index) => ({ id: String(index), name, phoneNumbers: [`13${index}`, '110'] })),
    { id: 'last', name: '旧同事', phoneNumbers: [] },
  ]);

test('contacts with a name and a number are grouped by the first letter of their pinyin', async () => {
  const sections = sectionsOf(await read());
  expect(sections.map(({ title, data }) => `${title} ${data.map(({ name }) => name).join()}`)).toEqual([
    '3 3号楼',
    'A Alice',
    'L 李四,吕布',
    'S 单先生',
    'W 王小明,王小明',
    'Z 张三',
    '🐱 🐱猫',
  ]);
});

// Initials alone don't match, and a trailing space counts as part of the query. A blank query
// finds everyone.
test.each([
  ['张', ['张三']],
  ['ZHANGS', ['张三']],
  ['ang', ['张三', '王小明', '王小明']],
  ['lv', ['吕布']],
  ['ali', ['Alice']],
  ['zs', []],
  ['zhang ', []],
  ['  ', NAMES.slice(0, -1)],
])('searching for "%s" finds %j', async (text, names) => {
  expect(searchContacts(await read(), text).map(({ name }) => name)).toEqual(names);
});

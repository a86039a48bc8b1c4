/*
 * Serves a fixed address book behind a simulated permission question. `ask` stores the answer in
 * session storage, where `allowed` finds it after a reload of the same tab.
 */
import type { contacts as Contacts } from './contacts';

export type { AddressBookEntry } from './contacts';

const PERMISSION_KEY = 'contactsAllowed';

// prettier-ignore
const ADDRESS_BOOK: [name: string, ...phoneNumbers: string[]][] = [
  ['林晓安', '138 0000 0001'], ['周教官', '+86 138-0000-0002'], ['陈雨', '13800000003'], ['小宇', '138 0000 0004'],
  ['张三', '139 0571 2201', '0571-8820 3344'], ['李四', '137 5818 9042'], ['单先生', '186 6801 7735'],
  ['王小明', '135 8842 1160'], ['王小明', '158 6910 4427'], ['Alice', '177 0651 3309'], ['3号楼', '0571-8799 0303'],
  ['妈妈', '139 5710 0668'], ['爸爸', '139 5710 0669'], ['高老师', '136 0580 7124'], ['何师傅', '150 5719 6683'],
  ['刘婷', '188 5812 0957'], ['吕医生', '133 9651 8270'], ['杨帆', '159 6816 3518'], ['曾阿姨', '131 7360 2846'],
  ['旧同事'],
];

/** A browser has no address book: this is a sample one, behind a permission that lasts until the tab closes. */
export const contacts: typeof Contacts = {
  // Storage holds strings, so both a refusal ('false') and a question not yet asked (null) count
  // as not allowed.
  allowed: async () => sessionStorage.getItem(PERMISSION_KEY) === 'true',
  ask: async () => {
    const { simulateApp } = await import('./simulateApp.web');
    const isAllowed = await simulateApp({
      app: '通讯录',
      color: '#4A9AFA',
      title: '允许 Quorilex 读取通讯录吗？',
      answers: { 允许: true, 拒绝: false },
    });
    sessionStorage.setItem(PERMISSION_KEY, String(isAllowed));
    return isAllowed;
  },
  // The position serves as the id, which keeps entries with the same name apart. The rest pattern
  // gives an entry that has only a name an empty list of numbers.
  readAll: async () =>
    ADDRESS_BOOK.map(([name, ...phoneNumbers], index) => ({ id: String(index), name, phoneNumbers })),
};

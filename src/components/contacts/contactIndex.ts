import type { AddressBookEntry } from '@/platform/contacts';
import type { LetterSection } from './LetterIndexList';

export interface Contact {
  id: string;
  name: string;
  phone: string;
  /** The name in lower-case pinyin without tones or gaps; other characters stay as they are. */
  pinyin: string;
}

/** The entries that have a name and a number. */
export async function toContacts(entries: AddressBookEntry[]) {
  // The dictionary is large, so it loads only now.
  const { pinyin } = await import('pinyin-pro');
  return entries.flatMap(({ id, phoneNumbers: [phone], ...entry }): Contact[] => {
    const name = entry.name.trim();
    if (!name || !phone) return [];
    const syllables = pinyin(name, { type: 'array', toneType: 'none', surname: 'head', v: true });
    return [{ id, name, phone, pinyin: syllables.join('').toLowerCase() }];
  });
}

export function searchContacts(contacts: Contact[], text: string) {
  if (!text.trim()) return contacts;
  const query = text.toLowerCase();
  return contacts.filter(({ name, pinyin }) => pinyin.includes(query) || name.toLowerCase().includes(query));
}

/** Grouped by first letter, in the order of the character codes; rows keep their order. */
export function sectionsOf(contacts: Contact[]): LetterSection<Contact>[] {
  const byLetter = new Map<string, Contact[]>();
  for (const contact of contacts) {
    // By code point: an index would cut an emoji in half.
    const letter = String.fromCodePoint(contact.pinyin.codePointAt(0)!).toUpperCase();
    if (!byLetter.get(letter)?.push(contact)) byLetter.set(letter, [contact]);
  }
  return [...byLetter.keys()].sort().map((title) => ({ title, data: byLetter.get(title)! }));
}

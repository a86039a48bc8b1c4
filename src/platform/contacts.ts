/**
 * An address book entry as `contacts.readAll` returns it: a contact without a name gets '', and
 * one without numbers an empty list.
 */
export interface AddressBookEntry {
  id: string;
  name: string;
  phoneNumbers: string[];
}

const library = () => import('expo-contacts');

/** Read-only access to the address book. */
export const contacts = {
  allowed: async () => (await (await library()).getPermissionsAsync()).granted,
  /** Shows the system permission prompt. */
  ask: async () => (await (await library()).requestPermissionsAsync()).granted,
  readAll: async (): Promise<AddressBookEntry[]> => {
    const { Contact, ContactField } = await library();
    const entries = await Contact.getAllDetails([ContactField.FULL_NAME, ContactField.PHONES] as const);
    // Returning an empty array from `flatMap` drops a blank number, so '138', undefined and '139'
    // become two numbers.
    return entries.map(({ id, fullName, phones }) => ({
      id,
      name: fullName ?? '',
      phoneNumbers: (phones ?? []).flatMap(({ number }) => number || []),
    }));
  },
};

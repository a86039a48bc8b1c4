/*
 * Reads the address book once permission is given, and shows it in lettered sections that a search
 * field narrows. `useAnswer` runs `readContacts`, and its value passes through `searchContacts`
 * and `sectionsOf` on each render, so typing filters the contacts already in memory. The caller
 * decides how a row and the footer look; `ContactRow` is a ready layout for such rows.
 */
import { type ReactElement, type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { EmptyList } from '@/components/lists/EmptyList';
import { Screen } from '@/components/Screen';
import { BarButton } from '@/components/search/SearchBar';
import { contacts } from '@/platform/contacts';
import { type Answer, RequestFailure } from '@/services/request';
import { Answered } from '@/shell/Answered';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { useAnswer } from '@/shell/useAnswer';
import { type Contact, searchContacts, sectionsOf, toContacts } from './contactIndex';
import { LetterIndexList } from './LetterIndexList';
import { useContactsPermission } from './useContactsPermission';

/**
 * `useContactsPermission` shows the first two texts while the system asks, and the last two in an
 * alert after a refusal, both on Android only.
 */
const PERMISSION = {
  title: '申请读取通讯录权限',
  purpose: '一个很牛逼的应用想借用你的通讯录，然后你就可以炫出自己的通讯啦。',
  refusal: '访问通讯录权限没打开',
  advice: '请在您的“设置-隐私”选项中,允许访问您的通讯录',
};

/**
 * Wraps the contacts in the form of a service reply, so that `useAnswer` can treat the address
 * book like a request.
 */
async function readContacts(requestPermission: () => Promise<boolean>): Promise<Answer<Contact[]>> {
  // Permission has to come before `readAll`. A refusal becomes a failed answer, which keeps it
  // apart from an address book with no contacts.
  if (!(await requestPermission())) throw new RequestFailure('没有读取通讯录的权限');
  return { returnCode: '0000', message: '', data: await toContacts(await contacts.readAll()) };
}

interface Props {
  renderRow: (contact: Contact) => ReactElement;
  /**
   * The default of 20 equals the left margin of `ContactRow`, so titles and rows line up.
   */
  titleIndent?: number;
  /** Gets all contacts, and those that the search shows. */
  renderFooter?: (all: Contact[], shown: Contact[]) => ReactNode;
}

/** A screen that lists the address book by pinyin, with a search field. */
export function ContactSectionList({ renderRow, titleIndent = 20, renderFooter }: Props) {
  const [text, setText] = useState('');
  const permission = useContactsPermission(PERMISSION);
  const addressBook = useAnswer(() => readContacts(permission.request));
  // Until there is an answer this is an empty list. A blank search returns all contacts, and
  // "zhangs" finds 张三 through its pinyin "zhangsan".
  const shown = searchContacts(addressBook.value ?? [], text);
  // Built from the matches only, so the index at the edge offers no letter without rows.
  const sections = sectionsOf(shown);

  // The search field is outside `Answered`, so it doesn't depend on the state of the answer. The
  // footer is rendered even when no contact matches. The permission note comes last because it has
  // to cover everything before it.
  return (
    <Screen title="通讯录好友">
      <View style={styles.search}>
        <Image source={images.my.person_search} style={styles.icon} />
        <TextInput
          placeholder="搜索"
          maxLength={100}
          style={styles.input}
          value={text}
          onChangeText={setText}
        />
        {!!text && (
          <BarButton
            label="清空"
            icon={images.base.search_icon_delete}
            size={16}
            onPress={() => setText('')}
          />
        )}
      </View>
      <Answered answer={addressBook}>
        {(all) => (
          <>
            {sections.length ? (
              <LetterIndexList
                // A new search starts at the top.
                key={text}
                sections={sections}
                keyExtractor={({ id }) => id}
                renderRow={renderRow}
                titleHeight={64}
                titleIndent={titleIndent}
              />
            ) : (
              <EmptyList />
            )}
            {renderFooter?.(all, shown)}
          </>
        )}
      </Answered>
      {permission.note}
    </Screen>
  );
}

interface RowProps {
  contact: Contact;
  /** Before and after the name. */
  leading?: ReactNode;
  children?: ReactNode;
}

/**
 * Name and phone are cut to one line each, since the row has a fixed height. The middle column
 * takes the free width and pushes `children` to the right edge.
 */
export const ContactRow = ({ contact, leading, children }: RowProps) => (
  <View style={styles.row}>
    {leading}
    <View style={layout.fill}>
      <Text numberOfLines={1} style={styles.name}>
        {contact.name}
      </Text>
      <Text numberOfLines={1} style={styles.phone}>
        {contact.phone}
      </Text>
    </View>
    {children}
  </View>
);

/**
 * The search box is 36 high with a border of 1 above and below, which leaves exactly 34 for the
 * input. Its radius of 18 is half the height, so the ends are round.
 */
const styles = StyleSheet.create({
  search: {
    ...layout.row,
    height: 36,
    marginHorizontal: 20,
    marginVertical: 6,
    paddingLeft: 12,
    borderWidth: 1,
    borderColor: '#E6E6E6',
    borderRadius: 18,
  },
  icon: { width: 16, height: 16 },
  input: { flex: 1, minWidth: 0, height: 34, marginHorizontal: 8, fontSize: 14 },
  row: {
    ...layout.row,
    gap: 8,
    height: 62,
    marginLeft: 20,
    marginRight: 32,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  name: { fontSize: 16, color: colors.title },
  phone: { marginTop: 3, fontSize: 12, color: colors.secondary },
});

/*
 * Lets the user edit their profile on one form. Edits gather in local state: a picker or upload
 * calls change with the fields it sets, and the finish button passes the merged profile to save.
 * The nickname is the exception, as it is edited on the NikeName screen and read from the store.
 * Personal keys the form by user, so that a switch of user starts it anew.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import {
  CalendarModal,
  ChildrenModal,
  MarriageModal,
  OccupationModal,
} from '@/components/dialogs/pickers/pickers';
import { ProvinceCityArea } from '@/components/dialogs/pickers/ProvinceCityArea';
import { ValueRow } from '@/components/forms/rows';
import { usePictureUpload } from '@/components/pictures/usePictureUpload';
import { useReward } from '@/components/rewards/rewards';
import { TASK } from '@/components/rewards/taskTypes';
import { Screen } from '@/components/Screen';
import type { ProfileUpdate } from '@/services/user';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { useUser } from '@/shell/user';
import { birthdayFields, storedProfile, useSaveProfile } from './profile';

const CHOOSE = '去选择';

function Form() {
  // storedProfile is passed without a call, so React runs it when the form mounts; later store
  // changes don't reach the edits.
  const [edited, setEdited] = useState(storedProfile);
  const [isPickingRegion, setPickingRegion] = useState(false);
  const nickname = useUser('nickname');
  const phoneNo = useUser('phoneNo');
  const loginNo = useUser('loginNo');
  const calendar = useRef<Dialog>(null);
  const occupation = useRef<Dialog>(null);
  const marriage = useRef<Dialog>(null);
  const children = useRef<Dialog>(null);
  const pictures = usePictureUpload({ purpose: '用于更换您的头像', crop: { width: 300, height: 300 } });
  const { save, busy } = useSaveProfile();
  const reward = useReward();

  // The store's nickname comes last and replaces the one in edited, so a name saved on NikeName
  // shows here and isn't overwritten by the old one on save.
  const profile = { ...edited, nickname };
  const { headUrl, province, city, counties } = profile;
  // The update builds on the latest state, not on the render that made the callback. If an upload
  // ends after the user picked a profession, both fields are kept.
  const change = (fields: Partial<ProfileUpdate>) => setEdited((before) => ({ ...before, ...fields }));

  // The region's value tests province first, so an empty one leads to the placeholder and not to
  // joined missing parts. The region picker's area is stored as counties, the name the profile
  // uses.
  return (
    <Screen grey title="编辑个人信息">
      <ScrollView>
        <View style={styles.card}>
          <ValueRow label="头像" onPress={() => pictures.pick((url) => change({ headUrl: url }), 'avatar')}>
            <Avatar url={headUrl} size={30} />
          </ValueRow>
          <ValueRow label="昵称" value={nickname} onPress={() => go.open('NikeName', { obj: profile })} />
          <ValueRow label="账号" value={phoneNo || loginNo} />
          <ValueRow
            label="年龄"
            value={profile.age}
            placeholder={CHOOSE}
            onPress={() => calendar.current?.show()}
          />
          <ValueRow
            label="职业"
            value={profile.profession}
            placeholder={CHOOSE}
            style={styles.last}
            onPress={() => occupation.current?.show()}
          />
        </View>
        <View style={styles.card}>
          <ValueRow
            label="所在地区"
            value={province && province + city + counties}
            placeholder={CHOOSE}
            onPress={() => setPickingRegion(true)}
          />
          <ValueRow
            label="婚姻情况"
            value={profile.maritalStatus}
            placeholder={CHOOSE}
            onPress={() => marriage.current?.show()}
          />
          <ValueRow
            label="子女情况"
            value={profile.childrenStatus}
            placeholder={CHOOSE}
            style={styles.last}
            onPress={() => children.current?.show()}
          />
        </View>
        <Button
          title="完成"
          size="large"
          busy={busy}
          style={styles.button}
          onPress={() => save(profile, { onSuccessIfMounted: () => reward({ task: TASK.updateProfile }) })}
        />
      </ScrollView>
      <CalendarModal ref={calendar} onPress={(born) => change(birthdayFields(born, new Date()))} />
      <OccupationModal ref={occupation} onPress={(profession) => change({ profession })} />
      <MarriageModal ref={marriage} onPress={(maritalStatus) => change({ maritalStatus })} />
      <ChildrenModal ref={children} onPress={(childrenStatus) => change({ childrenStatus })} />
      <ProvinceCityArea
        openProvinceCityArea={isPickingRegion}
        callback={({ area, ...region }) => change({ ...region, counties: area })}
        closeBtn={() => setPickingRegion(false)}
      />
      {pictures.dialogs}
    </Screen>
  );
}

/**
 * setOwner is called while rendering: React drops that output and renders again before it gets to
 * Form, so the new user's form never starts under the old key. The second pass finds the ids equal
 * and stops.
 */
export default function Personal() {
  const userId = useUser('userId');
  // Stays as it is while userId is empty. From A to empty to A the key is unchanged and the edits
  // survive; from A to empty to B it changes, and Form mounts again with the stored profile.
  const [owner, setOwner] = useState(userId);
  // The form must not save another user's values, but keeps its edits while its own user signs in again.
  if (userId && userId !== owner) setOwner(userId);
  return <Form key={owner} />;
}

const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 15, borderRadius: 6, backgroundColor: colors.white },
  last: { borderBottomWidth: 0 },
  button: { marginVertical: 40, marginHorizontal: 15 },
});

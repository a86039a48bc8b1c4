import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Picture } from '@/components/cells/parts';
import { MoreAutoFlatList } from '@/components/lists/PagedList';
import { PicturePage } from '@/components/PicturePage';
import { getUserAttestationList, postUserAttestationReceivePrize } from '@/services/prizePool';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { useClose } from '@/shell/go';
import { dataOrThrow } from '@/shell/pageOf';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { fetchUserInfo } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';

const fetchPrizes = async (page: number) => {
  const prizes = await dataOrThrow(getUserAttestationList());
  return page === 1 ? (prizes ?? []) : [];
};

/** Lets a verified user choose one free course. */
export default function RealNameActivityReward() {
  const [prizeId, setPrizeId] = useState<Code>();
  const submit = useSubmit();
  const close = useClose();

  const claim = () => {
    if (prizeId === undefined) return toast('请选择一门课程');
    void submit(() => postUserAttestationReceivePrize({ prizeId }), {
      done: '领取成功',
      onSuccess: () => void fetchUserInfo(),
      onSuccessIfMounted: close,
    });
  };

  return (
    <PicturePage picture={images.mine.course_reward_bg} height={260} title="课程奖励">
      <View style={styles.card}>
        <View style={styles.head}>
          <Image source={images.curriculum.img_circle} style={styles.ring} />
          <Text style={styles.heading}>任选1个领取</Text>
          <Image source={images.curriculum.img_circle} style={styles.ring} />
        </View>
        <MoreAutoFlatList
          setType="none"
          style={styles.list}
          contentContainerStyle={styles.tiles}
          fetchData={fetchPrizes}
          keyExtractor={(prize) => String(prize.prizeId)}
          renderItem={({ item }) => (
            <Touch
              role="radio"
              aria-checked={item.prizeId === prizeId}
              style={styles.tile}
              onPress={() => setPrizeId(item.prizeId)}
            >
              <Picture url={item.prizePicUrlList?.[0]} style={styles.picture}>
                {item.prizeId === prizeId ? (
                  <Image source={images.base.selete_icon} style={styles.mark} />
                ) : (
                  <View style={[styles.mark, styles.unchosen]} />
                )}
              </Picture>
              <Text numberOfLines={1}>{item.prizeName}</Text>
            </Touch>
          )}
        />
        <Button title="立即领取" size="large" busy={submit.busy} style={styles.button} onPress={claim} />
      </View>
    </PicturePage>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    margin: 20,
    marginTop: 84,
    marginBottom: 20 + Theme.bottomBarHeight,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  head: { ...layout.row, justifyContent: 'space-between', padding: 18 },
  ring: { width: 14, height: 14 },
  heading: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  list: { backgroundColor: colors.white },
  tiles: { paddingHorizontal: 18 },
  tile: { gap: 6, width: (Theme.screenWidth - 91) / 2, marginBottom: 14 },
  picture: { height: 82 },
  mark: { position: 'absolute', top: 6, right: 6, width: 20, height: 20 },
  unchosen: { borderWidth: 1.5, borderRadius: 10, borderColor: colors.white, backgroundColor: Theme.black26 },
  button: { margin: 18 },
});

/*
 * Lays out payment pictures as a wrapping grid: finished ones first, then a busy tile for each
 * running upload, then a tile for adding more. It keeps no state; the parent owns the list and
 * changes it through `onAdd` and `onRemove`.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { px2dp } from '@/base/theme';
import { PictureTile } from '@/components/pictures/PictureTile';

/**
 * Finished and running uploads count together: with 8 URLs and 2 uploads the add tile disappears,
 * and it returns when a picture is removed.
 */
const MAX_VOUCHERS = 10;

interface Props {
  urls: string[];
  /** The number of running uploads; they count toward the limit. */
  uploading: number;
  onAdd: () => void;
  /**
   * Gets the zero-based position in `urls`, while the label counts from 1.
   */
  onRemove: (index: number) => void;
}

export const Vouchers = ({ urls, uploading, onAdd, onRemove }: Props) => (
  <View style={styles.grid}>
    {urls.map((url, index) => (
      <PictureTile
        key={url}
        label={`删除凭证${index + 1}`}
        url={url}
        style={styles.tile}
        onPress={() => onRemove(index)}
      >
        <Image source={images.mine.white_icon_delete} style={styles.badge} />
      </PictureTile>
    ))}
    {Array.from({ length: uploading }, (_, index) => (
      <PictureTile key={index} busy label="正在上传" hint="" style={styles.tile} />
    ))}
    {urls.length + uploading < MAX_VOUCHERS && (
      <PictureTile label="上传凭证" hint="" style={styles.tile} onPress={onAdd} />
    )}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: px2dp(8), padding: px2dp(15), paddingTop: 0 },
  tile: { width: px2dp(72), height: px2dp(72) },
  badge: {
    position: 'absolute',
    top: 2,
    right: 2,
    width: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: '#00000066',
  },
});

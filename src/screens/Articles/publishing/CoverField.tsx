/*
 * Edits an article's covers without holding them: the tiles fill slots and the chips set the mode,
 * and both hand the owner a function from the old covers to the new. The owner also supplies the
 * upload, which several fields can share because each names its uploads by field and slot.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp } from '@/base/theme';
import { PictureTile } from '@/components/pictures/PictureTile';
import { usePictureUpload } from '@/components/pictures/usePictureUpload';
import { Chip } from '@/components/publishing/Chip';
import { Text } from '@/shell/Text';
import { type CoverMode, type Covers, withPicture } from './covers';

export const PICTURE_PURPOSE = '用于在添加、制作、上传、发布等场景';

/**
 * The crop has the proportions 16:9, since 352 / 198 = 16 / 9.
 */
export const useCoverUpload = () =>
  usePictureUpload({ purpose: PICTURE_PURPOSE, crop: { width: 352, height: 198 }, cropCamera: false });

const MODES: [CoverMode, string][] = [
  [0, '无图'],
  [1, '单图'],
  [3, '三图'],
];

interface Props {
  /** Tells the uploads of several fields on one screen apart. */
  name?: string;
  /**
   * The mode decides how many tiles show, not how many pictures are kept: with mode 1 and slots a,
   * b, c only a has a tile, and b and c are back at mode 3. An upload for slot 2 that ends after a
   * change to mode 1 still fills its slot and leaves the mode at 1.
   */
  value: Covers;
  /** Takes a function, because an upload ends after other changes. */
  onChange: (change: (before: Covers) => Covers) => void;
  /**
   * Created by the owner, which must also render its `dialogs`.
   */
  upload: ReturnType<typeof useCoverUpload>;
}

/** An article's cover tiles and the choice of their number. */
export const CoverField = ({ name = '', value, onChange, upload }: Props) => (
  <View style={styles.field}>
    {value.mode > 0 && (
      <View style={styles.tiles}>
        {[0, 1, 2].slice(0, value.mode).map((slot) => (
          <PictureTile
            key={slot}
            label={`封面图${slot + 1}`}
            hint="添加封面图"
            url={value.slots[slot]}
            busy={upload.isUploading(`${name}/${slot}`)}
            style={styles.tile}
            onPress={() =>
              upload.pick((url) => onChange((before) => withPicture(before, slot, url)), `${name}/${slot}`)
            }
          />
        ))}
      </View>
    )}
    <View role="radiogroup" style={styles.modes}>
      <View style={layout.fill}>
        <Text style={styles.heading}>
          <Text style={styles.star}>*</Text>封面
        </Text>
        <Text style={styles.hint}>自动选取正文图片</Text>
      </View>
      {MODES.map(([mode, label]) => (
        <Chip
          key={mode}
          role="radio"
          label={label}
          selected={value.mode === mode}
          onPress={() => onChange((before) => ({ ...before, mode }))}
        />
      ))}
    </View>
  </View>
);

/**
 * Three tiles of 32% and two gaps of 2% fill the row exactly.
 */
const styles = StyleSheet.create({
  field: { marginHorizontal: px2dp(15), borderBottomWidth: 1, borderBottomColor: colors.line },
  tiles: { flexDirection: 'row', gap: '2%', marginTop: 10 },
  tile: { width: '32%', height: 84 },
  modes: { ...layout.row, gap: 6, height: 66 },
  heading: { fontSize: 15, color: colors.title },
  star: { color: colors.alarm },
  hint: { marginTop: 3, fontSize: 11, color: colors.secondary },
});

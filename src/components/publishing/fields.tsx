/*
 * Provides the blocks of a publishing form: a section with a heading and an optional action, the
 * label chips, and the template choice with its related items. Each field is controlled: it
 * computes a new value with the helpers from `labels` and `related` and passes it to `onChange`,
 * never altering the old one. Adding is left to the parent, whose `onAdd` opens a picker, while
 * toggling and removing happen here.
 */
import type { ReactNode } from 'react';
import { Image, Keyboard, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp } from '@/base/theme';
import { Check } from '@/components/forms/Check';
import type { RelatedItem } from '@/services/publication';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { Chip, ChipRow } from './Chip';
import { isSelected, type Labels, MAX_LABELS, toggleLabel } from './labels';
import {
  chosenItems,
  MAX_RELATED,
  type Related,
  RELATED_KINDS,
  type RelatedKind,
  removeRelated,
} from './related';

interface SectionProps {
  heading: string;
  /** Puts a red star before the heading. */
  required?: boolean;
  /**
   * Small grey text between the heading and the action, cut to one line.
   */
  hint?: string;
  /** Blue, at the end of the heading's line, which it makes pressable. */
  action?: string;
  /**
   * Called only if `action` is set as well, because the line isn't pressable without it.
   */
  onAction?: () => void;
  /** Another control at the end of that line. */
  control?: ReactNode;
  /**
   * Placed below the heading's line and outside its pressable area, so presses on chips or items
   * don't trigger the action.
   */
  children?: ReactNode;
}

/** A block of a publishing form. */
export function FormSection({ heading, required, hint, action, onAction, control, children }: SectionProps) {
  const press = () => {
    // Hides the keyboard first, so that it doesn't stay up over whatever the action opens.
    Keyboard.dismiss();
    onAction?.();
  };
  // The whole line is one press target, so its label joins heading and action for screen readers.
  // Without an action both the label and the handler are undefined.
  return (
    <View style={styles.section}>
      <Touch
        aria-label={action && `${heading} ${action}`}
        style={styles.head}
        onPress={action ? press : undefined}
      >
        <Text style={styles.heading}>
          {required && <Text style={styles.star}>*</Text>}
          {heading}
        </Text>
        <Text numberOfLines={1} style={[styles.hint, layout.fill]}>
          {hint}
        </Text>
        {!!action && (
          <Text numberOfLines={1} style={styles.action}>
            {action}
          </Text>
        )}
        {control}
      </Touch>
      {children}
    </View>
  );
}

/**
 * The parent holds the value; a field shows a change only once the parent passes the new value
 * back.
 */
interface FieldProps<Value> {
  value: Value;
  onChange: (value: Value) => void;
}

/**
 * The field draws `confirmed` as chips but counts `selected` in its action. With five confirmed
 * labels of which two are switched off, five chips appear and the action ends in "(3/6)".
 * Switching a chip off keeps it on the form, so it can be selected again without the picker.
 */
type LabelProps = FieldProps<Labels> & Pick<SectionProps, 'heading' | 'required'> & { onAdd: () => void };

/** The labels of a form; `onAdd` shows its `LabelPickerModal`. */
export const LabelField = ({ value, onChange, onAdd, ...section }: LabelProps) => (
  <FormSection
    {...section}
    hint="请至少添加3个标签"
    action={`+添加标签(${value.selected.length}/${MAX_LABELS})`}
    onAction={onAdd}
  >
    <ChipRow>
      {value.confirmed.map(({ id, labelName }) => (
        <Chip
          key={id}
          role="checkbox"
          label={labelName}
          selected={isSelected(value, id)}
          onPress={() => onChange(toggleLabel(value, id))}
        />
      ))}
    </ChipRow>
  </FormSection>
);

/** A chosen item; without `onRemove` it is fixed. */
export const ChosenItem = ({ item, onRemove }: { item: RelatedItem; onRemove?: () => void }) => (
  <View style={styles.item}>
    <Text numberOfLines={1} style={layout.fill}>
      {item.name}
    </Text>
    {onRemove && (
      <Touch aria-label={`删除${item.name}`} hitSlop={10} onPress={onRemove}>
        <Image source={images.base.icon_trash} style={styles.trash} />
      </Touch>
    )}
  </View>
);

/**
 * One `onAdd` serves all the kinds; each section calls it with its own, which tells the picker
 * what to search for.
 */
type RelatedProps = FieldProps<Related> & { onAdd: (kind: RelatedKind) => void };

/**
 * One kind's section: its heading, the count of items, and the items themselves, each with a
 * delete button.
 */
function RelatedSection({ kind, value, onChange, onAdd }: RelatedProps & { kind: RelatedKind }) {
  const { word } = RELATED_KINDS[kind];
  // Empty until the kind is confirmed, so with two items picked in a sheet that was closed
  // unconfirmed, the count still reads "(0/3)" and the filler text shows. Once confirmed, the kind
  // stays so, and even removing its last item doesn't reset that.
  const items = chosenItems(value, kind);
  return (
    <FormSection
      heading={`相关${word}`}
      action={`+添加${word}(${items.length}/${MAX_RELATED})`}
      onAction={() => onAdd(kind)}
    >
      {items.map((item) => (
        <ChosenItem key={item.id} item={item} onRemove={() => onChange(removeRelated(value, kind, item))} />
      ))}
      {!items.length && <Text style={[styles.hint, styles.filler]}>*如果未达到要求条数，系统将自动补齐</Text>}
    </FormSection>
  );
}

/** The template choice and the related items of a form; `onAdd` shows its `RelatedPickerModal`. */
export function RelatedFields(props: RelatedProps) {
  // `props` is also passed on whole to each section, so all of them edit the same `Related` value.
  const { value, onChange } = props;
  // Switching the template changes only `isCustom`. The sections disappear under the default
  // template, but their items stay in the value and return with the custom one. The sections
  // follow the key order of `RELATED_KINDS`: course, package, article.
  return (
    <>
      <View role="radiogroup" style={[styles.section, styles.head, styles.templates]}>
        {[false, true].map((isCustom) => (
          <Check
            key={String(isCustom)}
            radio
            size={18}
            label={isCustom ? '自定义模版' : '默认模版'}
            checked={value.isCustom === isCustom}
            onPress={() => onChange({ ...value, isCustom })}
          />
        ))}
      </View>
      {value.isCustom &&
        (Object.keys(RELATED_KINDS) as RelatedKind[]).map((kind) => (
          <RelatedSection key={kind} kind={kind} {...props} />
        ))}
    </>
  );
}

/**
 * `head` serves both the heading's line and the template row, which adds a wider gap of 32 instead
 * of 8. `action` takes at most half the line, so a long one is cut before it crowds out the
 * heading.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: px2dp(15), borderBottomWidth: 1, borderBottomColor: colors.line },
  head: { ...layout.row, gap: 8, minHeight: 54 },
  templates: { gap: 32 },
  heading: { fontSize: 15, color: colors.title },
  star: { color: colors.alarm },
  hint: { fontSize: 12, color: colors.secondary },
  filler: { marginBottom: 14 },
  action: { maxWidth: '50%', fontSize: 14, color: colors.blue },
  item: {
    ...layout.row,
    gap: 12,
    height: 38,
    marginBottom: 10,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: colors.ground,
  },
  trash: { width: 18, height: 18 },
});

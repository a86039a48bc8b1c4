/*
 * Holds the pieces that the newer and older course forms share: the loader around them, the name
 * and introduction fields, the type choices and the foot with its consent. Apart from the loader,
 * each piece receives the whole form object, reads its current values from it and writes back
 * through `form.change`, so none of them keeps a copy of the course.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { colors, layout, px2dp } from '@/base/theme';
import { GrowingInput } from '@/components/forms/AutoGrowInput';
import { Consent } from '@/components/forms/Consent';
import { useTextLimit } from '@/components/forms/useTextLimit';
import { Chip } from '@/components/publishing/Chip';
import { CreatorsOnly } from '@/components/publishing/CreatorsOnly';
import { FormSection } from '@/components/publishing/fields';
import { Screen } from '@/components/Screen';
import { type CourseDetail, getDetailsNew } from '@/services/course';
import { Answered } from '@/shell/Answered';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { useAnswer } from '@/shell/useAnswer';
import type { CourseForm } from './useCourseForm';

const TITLE = '发布课程';

interface LoaderProps {
  /**
   * Left out for a new course, in which case `children` is called at once and without an argument.
   */
  courseId?: Code;
  children: (stored?: CourseDetail) => ReactNode;
}

/** Shows a form only once its course has loaded, so that an empty form can't be saved over it. */
export function CourseLoader({ courseId, children }: LoaderProps) {
  // The hook has to run on every render, so a new course switches the request off through
  // `enabled` instead of skipping the call. The render below then ignores this answer. For a
  // stored course, the id from the route is spread last and so overrides the one in the answer.
  const course = useAnswer(() => getDetailsNew(courseId, ''), {
    key: courseId,
    enabled: !!courseId,
    // Unlike its name, every draft has it.
    requires: (stored) => stored.chargeType,
  });
  return (
    <CreatorsOnly title={TITLE}>
      <Screen title={TITLE}>
        {courseId ? (
          <Answered answer={course}>{(value) => children({ ...value, courseId })}</Answered>
        ) : (
          children()
        )}
      </Screen>
    </CreatorsOnly>
  );
}

interface Props {
  form: CourseForm;
}

/**
 * The limit both restricts the input and forms the counter's total, so 20 characters under a limit
 * of 150 read "20/150".
 */
export function IntroField({ form, limit, counted }: Props & { limit: number; counted?: boolean }) {
  const { describes } = form.fields;
  const input = useTextLimit({
    value: describes,
    limit,
    onChange: (text) => form.change({ describes: text }),
  });
  return (
    <View style={styles.intro}>
      <GrowingInput {...input} placeholder="请填写课程介绍，字数在150字以内" style={styles.introInput} />
      {counted && <Text style={styles.counter}>{`${describes.length}/${limit}`}</Text>}
    </View>
  );
}

/**
 * The limit is optional here, as one of the older screens sets none.
 */
export function NameField({ form, placeholder, limit }: Props & { placeholder: string; limit?: number }) {
  const input = useTextLimit({
    value: form.fields.courseName,
    limit,
    onChange: (courseName) => form.change({ courseName }),
  });
  return <TextInput {...input} placeholder={placeholder} style={styles.name} />;
}

/**
 * Each entry becomes a row of radio chips, in this order. Choosing 免费 changes `chargeType` to
 * `form.toCode(1)`, which is "1" in the newer form and 1 in the older. The selected chip is
 * therefore found with `sameCode`, not with a strict comparison. `as const` keeps the field names
 * literal, so that they can index the form's fields.
 */
const CHOICES = [
  { field: 'isOriginal', heading: '课程类型', options: { 原创: 1, 转载: 0 } },
  { field: 'chargeType', heading: '收费类型', options: { 收费: 2, 免费: 1 } },
] as const;

/** The origin and the charge type. `children` end the origin's row. */
export const TypeChoices = ({ form, children }: Props & { children?: ReactNode }) =>
  CHOICES.map(({ field, heading, options }) => (
    <FormSection
      key={field}
      heading={heading}
      control={
        <View role="radiogroup" style={styles.choices}>
          {Object.entries(options).map(([label, code]) => (
            <Chip
              key={label}
              role="radio"
              label={label}
              selected={sameCode(form.fields[field], code)}
              onPress={() => form.change({ [field]: form.toCode(code) })}
            />
          ))}
          {field === 'isOriginal' && children}
        </View>
      }
    />
  ));

interface FootProps extends Props {
  title: string;
  /**
   * Decided by the caller, since the forms require different things. If false, the button is
   * disabled but drawn with the faded style below instead of its own disabled look. The consent
   * isn't part of this flag; it is kept in the form.
   */
  enabled: boolean;
  onPress: () => void;
}

/** The publish button above the agreement. */
export const PublishFoot = ({ form, title, enabled, onPress }: FootProps) => (
  <View style={styles.foot}>
    <Button
      title={title}
      size="large"
      disabled={!enabled}
      looksDisabled={false}
      style={!enabled && styles.disabled}
      onPress={onPress}
    />
    <Consent
      label="我已同意"
      checked={form.isAgreed}
      onChange={form.setAgreed}
      link="《Quorilex安全平台知识产权协议》"
      onOpen={() => go.open('Agreement', { protocolId: form.protocolId })}
    />
  </View>
);

/**
 * The margin and bottom line common to the name and the introduction, spread into both styles.
 */
const field = { marginHorizontal: px2dp(15), borderBottomWidth: 1, borderBottomColor: colors.line };

/**
 * `disabled` appends "99" as the alpha channel, 153 of 255 or 60 percent, which works only while
 * `colors.blue` is a six-digit hex colour.
 */
const styles = StyleSheet.create({
  name: { ...field, height: 54, fontSize: 16 },
  intro: { ...field, paddingVertical: 12 },
  introInput: { minHeight: 84, paddingVertical: 0, fontSize: 14, lineHeight: 21 },
  counter: { fontSize: 12, textAlign: 'right', color: colors.secondary },
  choices: { ...layout.row, gap: 8 },
  foot: { flex: 1, gap: 4 },
  disabled: { backgroundColor: `${colors.blue}99` },
});

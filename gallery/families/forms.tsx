/*
 * Demonstrates the form rows, check boxes and buttons in two samples. Form keeps real state, so
 * its invoice choice, course selection, total and bottom bar react to presses. Buttons is static
 * and sets the button sizes, variants and states side by side. Presses that have no state to
 * change go to one shared toast.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { multiplyMoney } from '@/base/money';
import { colors, layout } from '@/base/theme';
import { BottomBar } from '@/components/forms/BottomBar';
import { Check, CheckMark } from '@/components/forms/Check';
import { InputRow, ValueRow } from '@/components/forms/rows';
import { useSelection } from '@/components/forms/useSelection';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { Text } from '@/shell/Text';

/**
 * Defined outside Form so that each render passes useSelection the same array.
 */
const COURSES = ['家庭防火', '安全用电', '交通出行'];
const pressed = () => toast('onPress');

function Form() {
  // Holds one of the two kinds listed in the invoice row. Each radio compares its own kind with
  // this value, so choosing one clears the other.
  const [invoice, setInvoice] = useState('个人');
  // Each name serves as its own id, so the names in COURSES must stay unique. The single courses
  // object drives the boxes, the total, 全选 and 取消选择, which keeps them in step: with two courses
  // ticked, the total multiplies 19.9 by 2, and with none ticked the clear button is disabled.
  const courses = useSelection(COURSES, (name) => name);
  return (
    <View style={[layout.fill, styles.page]}>
      <InputRow required label="收件人" placeholder="请输入姓名" />
      <ValueRow required label="所在地区" placeholder="请选择" onPress={pressed} />
      <ValueRow label="合同" value="二〇二五年度全员安全生产教育培训服务采购合同" onPress={pressed} />
      <ValueRow label="合计" value={multiplyMoney('19.9', courses.ids.length)}>
        <Text>元</Text>
      </ValueRow>
      <ValueRow label="默认地址">
        <CheckMark checked disabled />
      </ValueRow>
      <ValueRow label="发票">
        {['个人', '企业'].map((kind) => (
          <Check
            key={kind}
            radio
            style={styles.radio}
            label={kind}
            checked={kind === invoice}
            onPress={() => setInvoice(kind)}
          />
        ))}
      </ValueRow>
      <View style={[layout.fill, styles.list]}>
        {COURSES.map((name) => (
          <Check key={name} label={name} checked={courses.has(name)} onPress={() => courses.toggle(name)} />
        ))}
      </View>
      <BottomBar>
        <Check label="全选" checked={courses.allSelected} onPress={courses.toggleAll} />
        <Button title="取消选择" disabled={!courses.ids.length} onPress={courses.clear} />
      </BottomBar>
    </View>
  );
}

/**
 * The busy and disabled buttons also get a press handler, so a toast from either would show that
 * it still accepts presses.
 */
const Buttons = () => (
  <View style={[styles.page, styles.list]}>
    <Button size="large" title="提交" onPress={pressed} />
    <Button busy size="large" title="提交" onPress={pressed} />
    <Button disabled size="large" title="提交" onPress={pressed} />
    <Button variant="muted" title="取消" onPress={pressed} />
    <View style={[layout.row, styles.list]}>
      <Button size="small" title="去支付" color={colors.money} onPress={pressed} />
      <Button size="small" variant="outline" title="转出" onPress={pressed} />
    </View>
  </View>
);

export const forms = { Button: Buttons, Form };

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  radio: { marginLeft: 12 },
  list: { gap: 10, padding: 15 },
});

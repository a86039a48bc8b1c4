/*
 * Puts a select-all box and a delete button into a bottom bar, leaving the selection and the
 * deletion itself to the caller.
 */
import { StyleSheet } from 'react-native';
import { BottomBar } from '@/components/forms/BottomBar';
import { Check } from '@/components/forms/Check';
import { Button } from '@/shell/Button';

/**
 * Whatever isn't taken out by name, now `variant` and `busy`, is spread onto the button.
 */
interface Props {
  selection: { allSelected: boolean; toggleAll: () => void };
  variant: 'filled' | 'outline';
  busy: boolean;
  onDelete: () => void;
}

/** Below a list whose rows can be selected. */
export const DeleteBar = ({ selection, onDelete, ...button }: Props) => (
  <BottomBar>
    <Check size={18} label="全选" checked={selection.allSelected} onPress={selection.toggleAll} />
    <Button {...button} title="删除" style={styles.button} onPress={onDelete} />
  </BottomBar>
);

const styles = StyleSheet.create({ button: { width: 96 } });

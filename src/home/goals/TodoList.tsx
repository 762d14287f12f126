import { useRef, useState } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { cleanGoalText, type GoalEntry, goalFields } from '@/common/goals/records';
import { EnhancedField } from '@/forms/fields/EnhancedField';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { Button } from '@/ui/buttons/Button';
import { GeneralErrorMessages } from '@/ui/controls/GeneralErrorMessages';
import { PageHeaderContainer } from '@/ui/header/PageHeaderContainer';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { KeyboardWrapper } from '@/ui/inputs/KeyboardWrapper';
import { PreviewInput } from '@/ui/inputs/PreviewInput';
import { Spinner } from '@/ui/loading/Spinner';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

const LONGEST_GOAL = 200;

type TodoListProps = {
  entries: GoalEntry[];
  onChange: (entries: GoalEntry[]) => void;
  /** Told of an entry that its bin has taken out of the list. */
  onRemove?: (entry: GoalEntry) => void;
  onApply: () => void;
  onClose?: () => void;
  isSaving?: boolean;
  hasFailed?: boolean;
};

/** A key for each row that moves with it. A reworded entry is a new record in the old one's place. */
const useRowKeys = (entries: GoalEntry[]): number[] => {
  const [drawn, setDrawn] = useState(() => ({ entries, keys: entries.map((_, position) => position) }));
  if (drawn.entries === entries) return drawn.keys;
  const isReworded = entries.length === drawn.entries.length;
  const unused = Math.max(0, ...drawn.keys) + 1;
  const keys = entries.map(
    (entry, position) =>
      drawn.keys[isReworded ? position : drawn.entries.indexOf(entry)] ?? unused + position,
  );
  setDrawn({ entries, keys });
  return keys;
};

export const TodoList = ({
  entries,
  onChange,
  onRemove,
  onApply,
  onClose = onApply,
  isSaving = false,
  hasFailed = false,
}: TodoListProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const rowKeys = useRowKeys(entries);
  const inputs = useRef(new Map<number, TextInput | null>());
  // After the return key a browser still has to blur the input, by a timer.
  const focus = (position: number) =>
    requestAnimationFrame(() => setTimeout(() => inputs.current.get(position)?.focus()));

  const add = () => {
    const cleaned = entries.map((entry) => {
      const text = cleanGoalText(entry.text);
      return text === entry.text ? entry : { ...entry, text };
    });
    const lastEmpty = cleaned.findLastIndex(({ text }) => text === '');
    onChange(lastEmpty < 0 ? [{ text: '', achieved: false }, ...cleaned] : cleaned);
    focus(Math.max(lastEmpty, 0));
  };

  const remove = (entry: GoalEntry) => {
    onRemove?.(entry);
    onChange(entries.filter((other) => other !== entry));
  };

  return (
    <View style={baseStyle.pageContainer}>
      <PageHeaderContainer
        type={PageHeaderType.MODAL}
        text={getMessage('todoList.title')}
        leftButtonType={PageHeaderButtonType.CROSS}
        leftButtonText={getMessage('todoList.close')}
        onLeftButtonPress={onClose}
        rightButtonText={getMessage('todoList.apply')}
        onRightButtonPress={onApply}
        isDisabled={isSaving}
      />
      <KeyboardWrapper>
        <View style={styles.page}>
          <GeneralErrorMessages
            errorMessage={hasFailed ? getMessage('general.forms.generalErrorMessage') : null}
          />
          <Button onPress={add} isRepeatable disabled={isSaving} backgroundStyle={styles.add}>
            {isSaving ? (
              <Spinner containerStyle={styles.addIcon} color={colors.brandRed} size="small" />
            ) : (
              <Icon name={iconNames.PLUS_LARGE} color={colors.brandRed} style={styles.addIcon} />
            )}
            <Text style={styles.addText}>{getMessage('weighInTodoList.form.button.add')}</Text>
          </Button>
          {entries.map((entry, position) => {
            const name = `${goalFields.GOALS}[${position}].text`;
            return (
              <View key={rowKeys[position]} style={styles.row}>
                <View ref={maskSensitiveView} collapsable={false} style={styles.field}>
                  <EnhancedField
                    name={name}
                    component={PreviewInput}
                    inputRef={(input) => void inputs.current.set(position, input)}
                    multiline
                    numberOfLines={2}
                    maxLength={LONGEST_GOAL}
                    autoCapitalize="sentences"
                    placeholder={getMessage('weighInTodoList.form.input.item.placeholder')}
                    submitBehavior="blurAndSubmit"
                    // The browser's inputs know only the older name.
                    blurOnSubmit
                    onSubmitEditing={add}
                    readOnly={isSaving}
                    textStyle={styles.input}
                  />
                </View>
                <IconButton
                  icon={iconNames.TRASH}
                  iconSize={metrics.iconSize}
                  iconColor={colors.darkTone56}
                  accessibilityLabel={getMessage('goalList.deleteGoal')}
                  disabled={isSaving}
                  onPress={() => remove(entry)}
                />
              </View>
            );
          })}
        </View>
      </KeyboardWrapper>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { padding: size(4), gap: size(3) },
  add: { flexDirection: 'row', alignItems: 'center', gap: size(3), minHeight: size(14) },
  addIcon: {
    width: size(11),
    height: size(11),
    borderRadius: size(11),
    justifyContent: 'center',
    backgroundColor: colors.red100,
  },
  addText: { ...baseStyle.formal, flex: 1, color: colors.brandRed },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(3),
    paddingRight: size(4),
    borderRadius: size(3),
    backgroundColor: colors.warmTone,
  },
  field: { flex: 1 },
  input: {
    minHeight: size(22),
    padding: size(3),
    borderRadius: size(3),
    textAlignVertical: 'top',
    outlineColor: colors.red300,
  },
});

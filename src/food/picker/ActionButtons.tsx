import { StyleSheet, View } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { removeAlertOptions, renderAlert } from '@/ui/dialogs/renderAlert';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, metrics } = appTheme;

export type PickerAction = 'submit' | 'remove';

type ActionButtonsProps = {
  isEditMode: boolean;
  itemName: string;
  running: PickerAction | undefined;
  /** Adds the item, or changes it in edit mode. */
  onSubmit: () => void;
  onRemove?: () => void;
  /** Takes one of the member's own foods out of their list for good. */
  onRemoveCustom?: () => void;
  onView?: () => void;
  primaryDisabled?: boolean;
  primaryUseReachable?: boolean;
};

export const ActionButtons = ({
  isEditMode,
  itemName,
  running,
  onSubmit,
  onRemove,
  onRemoveCustom,
  onView,
  primaryDisabled,
  primaryUseReachable,
}: ActionButtonsProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const isBusy = running !== undefined;
  const askingFirst = (remove: () => void) => () =>
    renderAlert(removeAlertOptions(getMessage, itemName), remove);
  const removal = {
    type: 'ghost',
    textStyle: itemPickerStyles.removeText,
    disabled: isBusy,
    isRunning: running === 'remove',
  } as const;

  if (!isEditMode) {
    return (
      <View style={itemPickerStyles.buttons}>
        <ActionButton
          type="primary"
          text={getMessage('ItemDetailPicker.customATP')}
          textStyle={itemPickerStyles.primaryText}
          testID={testIds.ADD_TO_PLANNER_BUTTON}
          onPress={onSubmit}
          isRunning={running === 'submit'}
          disabled={primaryDisabled || isBusy}
          useReachable={primaryUseReachable}
        />
        {onRemoveCustom && (
          <ActionButton
            {...removal}
            text={getMessage('ItemDetailPicker.removeCustom')}
            onPress={askingFirst(onRemoveCustom)}
            useReachable
          />
        )}
      </View>
    );
  }
  return (
    <View style={itemPickerStyles.buttons}>
      <View style={itemPickerStyles.pair}>
        {onView && (
          <ActionButton
            type="primary"
            text={getMessage('ItemDetailPicker.view')}
            textStyle={itemPickerStyles.viewText}
            backgroundStyle={[itemPickerStyles.halfFace, itemPickerStyles.viewFace]}
            testID={testIds.VIEW_RECIPE_BUTTON}
            onPress={onView}
            style={itemPickerStyles.half}
          />
        )}
        <ActionButton
          type="primary"
          text={getMessage('ItemDetailPicker.update')}
          textStyle={itemPickerStyles.primaryText}
          backgroundStyle={itemPickerStyles.halfFace}
          onPress={onSubmit}
          isRunning={running === 'submit'}
          disabled={isBusy}
          style={itemPickerStyles.half}
        />
      </View>
      {onRemove && (
        <ActionButton
          {...removal}
          text={getMessage('ItemDetailPicker.remove')}
          onPress={askingFirst(onRemove)}
        />
      )}
    </View>
  );
};

const label = { ...baseStyle.formal, textAlign: 'center' } as const;

const itemPickerStyles = StyleSheet.create({
  buttons: { gap: size(2), marginTop: metrics.isCompactDevice ? size(1) : size(6) },
  pair: { flexDirection: 'row', gap: size(4) },
  half: { flex: 1 },
  primaryText: { ...label, color: colors.primaryLight },
  viewText: { ...label, color: colors.primaryDark },
  // Leaves room for large text.
  halfFace: { paddingHorizontal: size(2) },
  viewFace: { backgroundColor: colors.customViewATPColor },
  removeText: { ...label, color: colors.brandRed },
});

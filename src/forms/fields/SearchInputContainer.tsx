import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { moveScreenReaderFocus } from '@/platform/accessibility/screenReaderFocus';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { PreviewInput } from '@/ui/inputs/PreviewInput';
import { showNoNetworkOverlay } from '@/ui/network/showNoNetworkOverlay';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useFormName } from '../state/FormContext';
import { formValueSelector } from '../state/formSelectors';
import { changeField } from '../state/formState';
import { searchFormFields } from '../tables/searchFormFields';
import { EnhancedField } from './EnhancedField';

const { baseStyle, colors } = appTheme;
const { QUERY } = searchFormFields;

export type SearchInputProps = {
  placeholder?: string;
  /** Submits the search form around the box. */
  handleSubmit: () => unknown;
  /** The state it starts in; later the box alone knows. */
  isSearching?: boolean;
  onSearch?: () => void;
  onCancel?: () => void;
  /** Called on cancel in place of `handleSubmit`. */
  handleCancel?: () => unknown;
  onClear?: () => void;
  testID?: string;
  showBarcodeButton?: boolean;
};

/** The search box on top of a list, a field of the list's search form. */
export const SearchInputContainer = ({
  placeholder,
  handleSubmit,
  isSearching: startsSearching = false,
  onSearch,
  onCancel,
  handleCancel,
  onClear,
  testID,
  showBarcodeButton = false,
}: SearchInputProps) => {
  const { getMessage, goToPage } = useLocaleAndNavigation();
  const store = useAppStore();
  const form = useFormName();
  const isConnected = useAppSelector((state) => state.network.isConnected);
  const [isSearching, setIsSearching] = useState(startsSearching);
  const field = useRef<TextInput>(null);

  const startSearching = () => {
    const query = formValueSelector(form, QUERY)(store.getState());
    if (!isConnected) showNoNetworkOverlay();
    else if (typeof query === 'string' && query.trim()) {
      handleSubmit();
      onSearch?.();
      setIsSearching(true);
    }
    moveScreenReaderFocus(field.current);
  };
  const cancelSearching = () => {
    store.dispatch(changeField(form, QUERY, ''));
    (handleCancel ?? handleSubmit)();
    onCancel?.();
    setIsSearching(false);
    Keyboard.dismiss();
  };
  const clearSearching = () => {
    onClear?.();
    field.current?.focus();
  };

  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <Icon
          name={iconNames.MAGNIFY_GLASS}
          color={colors.primaryDark}
          style={styles.glass}
          accessibilityElementsHidden
          importantForAccessibility="no-hide-descendants"
        />
        <View style={styles.field}>
          <EnhancedField
            name={QUERY}
            component={PreviewInput}
            placeholder={placeholder}
            accessibilityLabel={placeholder}
            role="searchbox"
            returnKeyType="search"
            autoCorrect={false}
            showClear
            testID={testID}
            inputRef={field}
            onSubmitEditing={startSearching}
            onClear={clearSearching}
            style={styles.input}
          />
        </View>
      </View>
      {isSearching && (
        <TextButton
          type="tertiary"
          text={getMessage('searchInputContainer.cancelButton')}
          style={styles.cancelButton}
          textStyle={styles.cancel}
          accessibilityLabel={getMessage('searchInputContainer.resetSearch')}
          testID={testIds.CANCEL_SEARCH}
          onPress={cancelSearching}
        />
      )}
      {!isSearching && showBarcodeButton && (
        <IconButton
          icon={iconNames.SCAN}
          iconColor={colors.primaryDark}
          containerStyle={styles.barcode}
          accessibilityLabel={getMessage('searchInputContainer.barcodeScanner')}
          onPress={() => goToPage(screenIds.BARCODE_SCANNER)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: size(4) },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: size(1),
    marginHorizontal: size(4),
    marginBottom: size(4),
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.midTone,
    backgroundColor: colors.primaryLight,
  },
  glass: { paddingHorizontal: size(4) },
  field: { flex: 1 },
  input: { height: size(12), marginRight: size(4) },
  cancelButton: { justifyContent: 'center', marginBottom: size(4), marginRight: size(4) },
  cancel: { ...baseStyle.formalLight, color: colors.darkTone },
  barcode: { marginTop: size(3), paddingRight: size(4) },
});

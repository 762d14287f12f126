import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput } from 'react-native';
import { screenIds } from '@/config/screenIds';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { moveScreenReaderFocus } from '@/platform/accessibility/screenReaderFocus';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { PreviewInput } from '@/ui/inputs/PreviewInput';
import { SearchBox, searchBoxStyles } from '@/ui/inputs/SearchBox';
import { showNoNetworkOverlay } from '@/ui/network/showNoNetworkOverlay';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { useFormName } from '../state/FormContext';
import { formValueSelector } from '../state/formSelectors';
import { changeField } from '../state/formState';
import { searchFormFields } from '../tables/searchFormFields';
import { EnhancedField } from './EnhancedField';

const { colors } = appTheme;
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

  const buttons = (
    <>
      {isSearching && (
        <TextButton
          type="tertiary"
          text={getMessage('searchInputContainer.cancelButton')}
          style={searchBoxStyles.cancelButton}
          textStyle={searchBoxStyles.cancel}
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
    </>
  );

  return (
    <SearchBox beside={buttons}>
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
        style={searchBoxStyles.input}
      />
    </SearchBox>
  );
};

const styles = StyleSheet.create({ barcode: { marginTop: size(3), paddingRight: size(4) } });

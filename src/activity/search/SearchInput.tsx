import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { TextButton } from '@/ui/buttons/TextButton';
import { PreviewInput } from '@/ui/inputs/PreviewInput';
import { SearchBox, searchBoxStyles } from '@/ui/inputs/SearchBox';
import { showNoNetworkOverlay } from '@/ui/network/showNoNetworkOverlay';
import { testIds } from '@/ui/testIds';

type SearchInputProps = {
  placeholder: string;
  onSearch: (text: string) => void;
  onCancel: () => void;
  isSearching: boolean;
  isConnected: boolean;
  testID?: string;
};

export const SearchInput = ({ onSearch, onCancel, isSearching, isConnected, ...input }: SearchInputProps) => {
  const field = useRef<TextInput>(null);
  const [text, setText] = useState('');
  useEffect(() => {
    if (!isSearching) setText('');
  }, [isSearching]);

  const change = (typed: string) => {
    if (!isConnected && typed) showNoNetworkOverlay();
    setText(typed);
  };
  const cancel = () => {
    Keyboard.dismiss();
    onCancel();
  };

  return (
    <SearchBox
      beside={
        isSearching && (
          <TextButton
            text={getMessage('searchInputContainer.cancelButton')}
            testID={testIds.CANCEL_SEARCH}
            style={searchBoxStyles.cancelButton}
            textStyle={searchBoxStyles.cancel}
            onPress={cancel}
          />
        )
      }
    >
      <PreviewInput
        {...input}
        input={{ value: text, onChange: change }}
        inputRef={field}
        role="searchbox"
        returnKeyType="search"
        autoCorrect={false}
        showClear={isConnected}
        clearLabel={getMessage('searchInput.a11y.clearText')}
        onClear={() => field.current?.focus()}
        onSubmitEditing={() => onSearch(text)}
        style={searchBoxStyles.input}
      />
    </SearchBox>
  );
};

import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { fieldBox } from '@/forms/fields/fieldBox';
import { getMessage } from '@/messages/catalogue';
import { Button } from '@/ui/buttons/Button';
import { useIsShown } from '@/ui/dialogs/useIsShown';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { InputWithDoneBar } from '@/ui/inputs/InputWithDoneBar';
import { testIds } from '@/ui/testIds';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { getPlaceDetails, type PlaceDetails, type Suggestion, suggestPlaces } from './places';

const { colors } = appTheme;

const SHORTEST_SEARCH = 2;
const PAUSE_IN_TYPING = 200;

const useSuggestions = (text: string) => {
  const [found, setFound] = useState<Suggestion[]>([]);
  const isLongEnough = text.length >= SHORTEST_SEARCH;
  useEffect(() => {
    if (!isLongEnough) return setFound([]);
    let isLatest = true;
    const timer = setTimeout(() => {
      void suggestPlaces(text).then((suggestions) => isLatest && setFound(suggestions));
    }, PAUSE_IN_TYPING);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [text, isLongEnough]);
  return found;
};

type Props = { updateAddressForm: (details: PlaceDetails) => void };

export const GooglePlacesInput = ({ updateAddressForm }: Props) => {
  const [text, setText] = useState('');
  const suggestions = useSuggestions(text.trim());
  const isShown = useIsShown();
  const chosen = useRef<string>(undefined);

  const choose = ({ place_id, description }: Suggestion) => {
    chosen.current = place_id;
    setText(description);
    void getPlaceDetails(place_id).then((details) => {
      // A late answer must not overwrite an address that is being typed by now.
      if (isShown() && chosen.current === place_id) updateAddressForm(details);
    });
  };

  const label = getMessage('onlineRegistrationPersonalDetails.addressSearch');
  return (
    <View accessibilityRole="search" style={fieldBox.frame}>
      <View style={fieldBox.row}>
        <InputWithDoneBar
          accessibilityLabel={label}
          placeholder={getMessage('onlineRegistrationPersonalDetails.search')}
          placeholderTextColor={colors.midTone}
          autoCorrect={false}
          keyboardAppearance="light"
          returnKeyType="search"
          testID={testIds.ADDRESS_LOOKUP_FIELD}
          value={text}
          onChangeText={setText}
          style={styles.entry}
        />
        <Icon name={iconNames.MAGNIFY_GLASS} size={size(5)} color={colors.midTone} />
      </View>
      {suggestions.map((suggestion) => (
        <Button key={suggestion.place_id} onPress={() => choose(suggestion)} style={styles.suggestion}>
          <Text style={fieldBox.value}>{suggestion.description}</Text>
        </Button>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  entry: {
    ...fieldBox.value,
    lineHeight: undefined,
    flex: 1,
    minWidth: 0,
    minHeight: size(13),
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  suggestion: {
    minHeight: size(11),
    justifyContent: 'center',
    paddingVertical: size(2),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lightTone,
  },
});

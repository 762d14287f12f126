import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ActivitySource } from '@/common/diary/records';
import { CharacteristicTabs } from '@/food/characteristics/CharacteristicTabs';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { isStrengthening } from '../activities/records';
import type { PickerItem } from '../picker/pickerItem';

const { baseStyle, colors, metrics } = appTheme;

const iconTabs = [
  {
    icon: iconNames.INFORMATION,
    isShown: (item: PickerItem) => item.activityTypeDescription !== '',
    locale: '',
  },
  {
    icon: iconNames.WATCH,
    isShown: (item: PickerItem) => item.activitySource === ActivitySource.WEARABLE,
    locale: 'plannerItemInfo.iconExplanations.watch',
  },
  { icon: iconNames.MUSCLE, isShown: isStrengthening, locale: 'plannerItemInfo.iconExplanations.muscle' },
] as const;

/** What an activity is, where it came from and what it trains: a tab for each. */
export const ActivityExplanation = ({ item }: { item: PickerItem }) => {
  const { getMessage } = useLocaleAndNavigation();
  const [choice, setChoice] = useState({ item, place: 0 });
  // An item that has changed may have other tabs.
  const place = choice.item === item ? choice.place : 0;
  const tags = iconTabs
    .filter(({ isShown }) => isShown(item))
    .map(({ icon, locale }, id) => ({
      id,
      locale,
      color: colors.primaryDark,
      child: <Icon name={icon} size={metrics.iconSize} color={colors.primaryDark} />,
    }));
  const locale = tags[place]?.locale;
  return (
    <>
      {tags.length > 0 && (
        <CharacteristicTabs
          tags={tags}
          selectedId={place}
          onChange={(id) => setChoice({ item, place: id })}
        />
      )}
      <Text style={styles.text}>
        {locale ? getMessage(locale) : item.activityTypeDescription || item.description}
      </Text>
    </>
  );
};

const styles = StyleSheet.create({
  text: { ...baseStyle.body, marginTop: size(3), paddingHorizontal: size(4) },
});

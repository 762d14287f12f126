import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { setViewAsVisible } from '@/platform/sessionRecording';
import { PageHeader, type PageHeaderProps } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import { CharacteristicTabs } from '../characteristics/CharacteristicTabs';
import { characteristicsOf } from '../characteristics/characteristicTags';
import { type DetailItem, plannedPortion, titleOf, zetsPerPortion } from '../detailItem';

const { baseStyle } = appTheme;

/** What costs anything is shown with at least half a Zet. */
const LEAST_ZETS = 0.5;

export type ChosenPortion = { portion: number; onPortionChange: (portion: number) => void };

type ItemDetailProps = {
  item: DetailItem;
  headerKey: PlainMessageKey;
  header?: Pick<
    PageHeaderProps,
    'onLeftButtonPress' | 'rightButtonText' | 'onRightButtonPress' | 'isDisabled'
  >;
  /** The club's own title may show in session recordings. */
  isTitlePublic?: boolean;
  /** Stands beside the name. */
  bookmark?: ReactNode;
  /** Draws the picker, whose portion the shown Zets follow. */
  children: (chosen: ChosenPortion) => ReactNode;
};

/** The page of one food or recipe: what it is, what it costs, and the picker. */
export const ItemDetail = ({
  item,
  headerKey,
  header,
  isTitlePublic,
  bookmark,
  children,
}: ItemDetailProps) => {
  const { getMessage } = useLocaleAndNavigation();
  const { bottom } = useSafeAreaInsets();
  const [portion, setPortion] = useState(() => plannedPortion(item));
  const [selectedId, setSelectedId] = useState(0);
  const tags = characteristicsOf(item, Math.max(LEAST_ZETS, zetsPerPortion(item) * portion));
  // An edited food may have fewer of them.
  const selected = tags[selectedId] ?? tags[0];

  return (
    <View style={itemDetailStyles.page}>
      <PageHeader
        type={PageHeaderType.SUB_PAGE}
        leftButtonType={PageHeaderButtonType.BACK}
        text={getMessage(headerKey)}
        {...header}
      />
      <ScrollView contentContainerStyle={[itemDetailStyles.content, { paddingBottom: bottom + size(6) }]}>
        <View style={itemDetailStyles.titleRow}>
          <Text
            ref={isTitlePublic ? setViewAsVisible : undefined}
            accessibilityRole="header"
            style={itemDetailStyles.title}
          >
            {titleOf(item)}
          </Text>
          <View style={itemDetailStyles.bookmark}>{bookmark}</View>
        </View>
        <CharacteristicTabs tags={tags} selectedId={selected?.id ?? 0} onChange={setSelectedId} />
        {selected && <Text style={itemDetailStyles.description}>{getMessage(selected.locale)}</Text>}
        <View style={itemDetailStyles.picker}>{children({ portion, onPortionChange: setPortion })}</View>
      </ScrollView>
    </View>
  );
};

const itemDetailStyles = StyleSheet.create({
  page: baseStyle.pageContainer,
  content: { flexGrow: 1 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingTop: size(5),
    paddingHorizontal: size(4),
    gap: size(4),
  },
  title: { ...baseStyle.secondaryHeader, flex: 1, minWidth: 0 },
  // Holds its place while the bookmark is being looked up.
  bookmark: { minWidth: size(6), minHeight: size(6), alignItems: 'center', justifyContent: 'center' },
  description: { ...baseStyle.body, marginTop: size(3), paddingHorizontal: size(3) },
  picker: { flexGrow: 1, justifyContent: 'flex-end', paddingHorizontal: size(4), paddingTop: size(6) },
});

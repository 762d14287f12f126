import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PlainMessageKey } from '@/messages/catalogue';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { useTabBarCover } from '@/navigation/tabBarCover';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { LocaleText } from '@/ui/controls/LocaleText';
import { Tooltip } from '@/ui/controls/Tooltip';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { appTheme } from '@/ui/theme/appTheme';
import { cardShadow } from '@/ui/theme/cardShadow';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';
import type { Connection } from './useConnection';

const { baseStyle, colors } = appTheme;

type Texts<Name extends string> = Record<Name, PlainMessageKey>;

type PermissionsScreenProps = Connection & {
  title: PlainMessageKey;
  logo: ReactNode;
  card: { width: number; height: number };
  texts: {
    prePermission: Texts<'heading' | 'body' | 'button'>;
    registered: Texts<'heading' | 'body' | 'button'>;
    disconnect: Texts<'body' | 'button' | 'tooltipTitle' | 'tooltipText'>;
  };
};

/** The one design of the three trackers' screens. */
export const PermissionsScreen = ({
  view,
  connect,
  disconnect,
  title,
  logo,
  card,
  texts,
}: PermissionsScreenProps) => {
  const { getMessage, goBack } = useLocaleAndNavigation();
  const paddingBottom = Math.max(useTabBarCover(), useSafeAreaInsets().bottom);
  const button = getMessage(texts[view].button);

  return (
    <View style={[baseStyle.pageContainer, { paddingBottom }]}>
      <PageHeader
        type={PageHeaderType.SUB_PAGE}
        leftButtonType={PageHeaderButtonType.BACK}
        text={getMessage(title)}
      />
      {view === 'disconnect' ? (
        <ScrollView contentContainerStyle={styles.content}>
          <LocaleText id={texts.disconnect.body} style={styles.body} />
          <ActionButton
            type="primary"
            text={button}
            isRunning={disconnect.isPending}
            onPress={() => disconnect.run()}
          />
          <Tooltip
            titleText={texts.disconnect.tooltipTitle}
            text={getMessage(texts.disconnect.tooltipText)}
            textStyle={styles.help}
            triangleStyle={styles.pointer}
          />
        </ScrollView>
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <View style={[styles.card, card]}>
              <View>{logo}</View>
            </View>
            <LocaleText id={texts[view].heading} accessibilityRole="header" style={styles.heading} />
            <LocaleText id={texts[view].body} style={styles.body} />
          </ScrollView>
          <ActionButton
            type="primary"
            text={button}
            isRunning={connect.isPending}
            onPress={() => (view === 'registered' ? goBack() : connect.run())}
            style={styles.foot}
          />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  content: { ...column, gap: size(5), paddingHorizontal: size(4), paddingVertical: size(8) },
  card: {
    ...cardShadow,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: size(4),
    borderRadius: size(5),
    backgroundColor: colors.white,
  },
  heading: { ...baseStyle.strong, textAlign: 'center' },
  body: { ...baseStyle.primaryOriginal, textAlign: 'center' },
  help: { textAlign: 'left' },
  pointer: { left: size(8) },
  foot: { ...column, padding: size(4) },
});

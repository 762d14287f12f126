/*
 * Draws the lesson's header with an optional back button, the breadcrumb and the closing cross.
 * The same `leave` drives the cross and the handler for leaving the screen, so the two agree on
 * whether the member may go.
 */
import { StyleSheet, Text } from 'react-native';
import { getMessage } from '@/messages/catalogue';
import { useOnLeave } from '@/navigation/leaving';
import { PageHeader } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';
import { IconButton } from '@/ui/icons/IconButton';
import { iconNames } from '@/ui/icons/iconNames';
import { appTheme } from '@/ui/theme/appTheme';
import { size } from '@/ui/theme/size';
import type { LearningPage } from '../records';

const { baseStyle, colors } = appTheme;

type Props = {
  breadcrumb?: LearningPage['pageBreadCrumbHeader'];
  previous?: () => void;
  /** Without it there is no cross, and the phone's own ways back don't close the screen. */
  leave?: () => void;
};

/**
 * Defined once outside the component, so that the handler passed on below doesn't change between
 * renders.
 */
const stay = () => {};

export const LessonHeader = ({ breadcrumb: { pageStep, pageName } = {}, previous, leave }: Props) => {
  // With `previous`, nothing is registered here and the header's left button gets the back action.
  // Without it, leaving calls `leave`, or does nothing when the member has to stay.
  useOnLeave(previous ? undefined : (leave ?? stay));
  // Either part of the breadcrumb is enough for a title. The `!!` turns an empty string into
  // false, as React Native doesn't accept bare text outside a `Text`.
  return (
    <PageHeader
      type={PageHeaderType.SUB_PAGE}
      leftButtonType={previous ? PageHeaderButtonType.BACK : PageHeaderButtonType.NONE}
      onLeftButtonPress={previous}
    >
      {!!(pageStep || pageName) && (
        <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
          {!!pageStep && <Text style={baseStyle.primaryHeaderTiemposSemiBoldLight}>{`${pageStep} `}</Text>}
          {pageName}
        </Text>
      )}
      {leave && (
        <IconButton
          icon={iconNames.CROSS}
          iconSize={size(4)}
          iconColor={colors.primaryLight}
          accessibilityLabel={getMessage('stepsToSuccess.buttons.close')}
          containerStyle={styles.cross}
          onPress={leave}
        />
      )}
    </PageHeader>
  );
};

/**
 * The cross is positioned absolutely so that it doesn't push the title off centre, and the title's
 * side margins keep long names clear of it.
 */
const styles = StyleSheet.create({
  name: {
    ...baseStyle.formalStrongSmall,
    color: colors.white,
    textAlign: 'center',
    marginHorizontal: size(16),
    flexShrink: 1,
  },
  cross: { position: 'absolute', right: size(6) },
});

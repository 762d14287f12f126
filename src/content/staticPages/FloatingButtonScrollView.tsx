import type { ReactNode, Ref } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLocaleAndNavigation } from '@/navigation/localeAndNavigation';
import { FloatingBackButton } from '@/ui/buttons/FloatingBackButton';
import { testIds } from '@/ui/testIds';
import { colors } from '@/ui/theme/colors';

type FloatingButtonScrollViewProps = {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  scrollViewRef?: Ref<ScrollView>;
  showBackButton?: boolean;
  backButtonStyle?: StyleProp<ViewStyle>;
  iconColor?: string;
  isModal?: boolean;
};

export const FloatingButtonScrollView = ({
  children,
  style,
  contentContainerStyle,
  scrollViewRef,
  showBackButton = true,
  backButtonStyle,
  iconColor,
  isModal,
}: FloatingButtonScrollViewProps) => {
  const { dismissModal } = useLocaleAndNavigation();
  return (
    <View style={[styles.frame, style]}>
      <ScrollView
        ref={scrollViewRef}
        testID={testIds.STATIC_CONTENT_SCROLL_VIEW}
        contentContainerStyle={[styles.content, contentContainerStyle]}
        // A page of text alone can be scrolled by keyboard, too.
        tabIndex={0}
      >
        {children}
      </ScrollView>
      {showBackButton && (
        <FloatingBackButton
          style={backButtonStyle}
          iconColor={iconColor}
          onLeftButtonPress={isModal ? () => dismissModal() : undefined}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { flexGrow: 1, backgroundColor: colors.primaryLight },
});

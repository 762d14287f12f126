import type { ReactNode } from 'react';
import { Image, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isiOS } from '@/platform/system/platformFlags';
import { LoadingOverlay } from '@/ui/loading/LoadingOverlay';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';

const { baseStyle, colors, images } = appTheme;

/** A form over the club's logo; a layer covers all of it while it is being sent. */
export const SignedOutPage = ({
  header,
  floating,
  isBusy,
  children,
}: {
  header: ReactNode;
  /** Stays in place while the form scrolls. */
  floating?: ReactNode;
  isBusy: boolean;
  children: ReactNode;
}) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      {header}
      <KeyboardAvoidingView style={styles.rest} behavior={isiOS ? 'padding' : undefined}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, { paddingBottom: bottom + size(6) }]}
        >
          {children}
          <View style={styles.foot}>
            <Image source={images.logo} resizeMode="contain" style={styles.logo} aria-hidden />
          </View>
        </ScrollView>
      </KeyboardAvoidingView>
      {floating}
      <LoadingOverlay visible={isBusy} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { ...baseStyle.pageContainer, backgroundColor: colors.warmTone },
  rest: { flex: 1 },
  content: { ...column, flexGrow: 1, paddingHorizontal: size(5), paddingTop: size(8) },
  foot: { flexGrow: 1, justifyContent: 'flex-end', alignItems: 'center', paddingTop: size(8) },
  logo: { width: size(38), height: size(11) },
});

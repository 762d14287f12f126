/*
 * Renders the opening page of a lesson: a picture header, a greeting that uses the account
 * holder's first name, the introductory texts and a button that calls next. The container reads
 * the name from the store and hands it to the plain page component, which can therefore be
 * rendered without a store value. Remote content arrives in pageData, and the optional parts of it
 * are left out when empty.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { userAccountSelector } from '@/auth/account/accountSelectors';
import { maskSensitiveView } from '@/platform/sessionRecording';
import { useAppSelector } from '@/store/hooks';
import { LocaleText } from '@/ui/controls/LocaleText';
import { appTheme } from '@/ui/theme/appTheme';
import { cardShadow } from '@/ui/theme/cardShadow';
import { circle } from '@/ui/theme/circle';
import { size } from '@/ui/theme/size';
import { RemoteDrawing } from '../parts/Drawing';
import { getColor } from '../parts/getColor';
import { NavigationButton } from '../parts/NavigationButton';
import { PageText } from '../parts/PageText';
import { PictureHeader } from '../parts/PictureHeader';
import type { LearningPage, SimplePageProps } from '../records';

const { baseStyle, colors, htmlStyle } = appTheme;

/**
 * The !! turns an empty headerText into false, so no bare string ends up among the header's
 * children.
 */
const IntroHeader = ({ data }: { data: LearningPage }) => (
  <PictureHeader pageData={data} height={size(80)}>
    {!!data.headerText && <Text style={styles.headerText}>{data.headerText}</Text>}
    <RemoteDrawing
      image={data.headerSVG}
      label="stepsToSuccess.introPage.startsRightHere"
      style={styles.lettering}
    />
  </PictureHeader>
);

/**
 * The default turns an undefined firstName into an empty string, so the greeting message gets a
 * string for FIRSTNAME while no account is loaded.
 */
export const IntroPage = ({ pageData, next, firstName = '' }: SimplePageProps & { firstName?: string }) => {
  const portrait = pageData.avatarImage?.src;
  return (
    <>
      <IntroHeader data={pageData} />
      <View style={styles.greetingBox}>
        {!!portrait && (
          <View aria-hidden style={styles.portraitFrame}>
            <Image source={{ uri: portrait }} style={styles.portrait} />
          </View>
        )}
        <LocaleText
          id="stepsToSuccess.introPage.personalisedGreeting"
          params={{ FIRSTNAME: firstName }}
          textRef={maskSensitiveView}
          style={[styles.greeting, { color: getColor(pageData.themeColor).color500 }]}
        />
        <View accessible>
          <PageText text={pageData.avatarCopy} customHtmlStyle={centred} />
        </View>
      </View>
      <PageText text={pageData.introText} customHtmlStyle={lead} />
      <PageText text={pageData.text} />
      <NavigationButton text={pageData.buttonText} onPress={next} />
    </>
  );
};

/**
 * firstName comes after the spread, so the store's value wins over a prop of the same name. The
 * selector may yield no account, hence the optional chaining.
 */
export const IntroPageContainer = (page: SimplePageProps) => {
  const firstName = useAppSelector((state) => userAccountSelector(state)?.firstName);
  return <IntroPage {...page} firstName={firstName} />;
};

/**
 * These sheets are read only during rendering, after the module has loaded, so they may stand
 * below the components. Here as const keeps textAlign a literal, where a plain object would widen
 * it to string.
 */
const centred = { ...htmlStyle.medium, p: { ...htmlStyle.medium.p, textAlign: 'center' } } as const;
/**
 * The empty strong and b entries replace whatever the spread sheet holds for those tags.
 */
const lead = { ...htmlStyle.formalOriginalLargeBaseStyle, strong: {}, b: {} };

/**
 * The greeting box moves up over the header by its negative margin. The portrait frame rises
 * further: 4 of padding less 20 of margin puts its top 16 size units above the box's edge, so
 * changing either number shifts the overlap.
 */
const styles = StyleSheet.create({
  headerText: { ...baseStyle.formalOriginalLarge, textAlign: 'center', marginTop: size(8) },
  lettering: { height: size(14), marginTop: size(1) },
  greetingBox: {
    marginTop: -size(8),
    marginBottom: size(6),
    marginHorizontal: size(4),
    paddingTop: size(4),
    paddingBottom: size(1),
    borderRadius: size(5),
    backgroundColor: colors.warmTone,
  },
  portraitFrame: {
    ...circle(size(32)),
    ...cardShadow,
    alignSelf: 'center',
    marginTop: -size(20),
    marginBottom: size(2),
    backgroundColor: colors.white,
  },
  portrait: circle(size(31)),
  greeting: { ...baseStyle.primaryHeaderTiemposSemiBold, textAlign: 'center', marginBottom: size(1) },
});

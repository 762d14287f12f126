/*
 * Closes a page with a curved area in a light shade of its theme, holding a title, a line with
 * symbols and the button. Either text may be missing and then takes no room.
 */
import { StyleSheet } from 'react-native';
import { appTheme } from '@/ui/theme/appTheme';
import { column } from '@/ui/theme/column';
import { size } from '@/ui/theme/size';
import type { SimplePageProps } from '../records';
import { CurvedContainer } from './CurvedContainer';
import { getColor } from './getColor';
import { IconText } from './IconText';
import { NavigationButton } from './NavigationButton';
import { PageText } from './PageText';

const { baseStyle, htmlStyle } = appTheme;

/**
 * `titleColor` applies to the title's plain words, while its strong words take the theme's 500
 * shade.
 */
type Props = SimplePageProps & { titleColor: string; footerText: string | undefined };

/** A closing remark, a line with the foods' symbols, and the button. */
export const PageFooter = ({ pageData, next, titleColor, footerText }: Props) => {
  const { color100, color500 } = getColor(pageData.themeColor);
  // `isFilling` lets the area grow to the end of the page, which gives the button room to sit at
  // the foot. The button gets no colour here, so it keeps its default red under every theme.
  return (
    <CurvedContainer color={color100} isFilling childrenContainerStyle={styles.footer}>
      <PageText
        text={pageData.footerTitle}
        customHtmlStyle={{
          p: { ...htmlStyle.normalBaseStyle.p, color: titleColor, textAlign: 'center' },
          strong: { ...baseStyle.normal, color: color500 },
        }}
      />
      <IconText text={footerText} style={styles.line} />
      <NavigationButton text={pageData.buttonText} onPress={next} />
    </CurvedContainer>
  );
};

const styles = StyleSheet.create({
  footer: { paddingTop: size(4) },
  line: {
    ...baseStyle.formalOriginal,
    ...column,
    textAlign: 'center',
    paddingHorizontal: size(4),
    marginBottom: size(2),
  },
});

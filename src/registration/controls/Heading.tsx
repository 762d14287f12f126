import { LocaleText, type LocaleTextProps } from '@/ui/controls/LocaleText';
import { registrationStyles } from './registrationStyles';

type HeadingProps = LocaleTextProps & { look?: 'title' | 'heading' | 'label' };

export const Heading = ({ look = 'heading', ...text }: HeadingProps) => (
  <LocaleText accessibilityRole="header" style={registrationStyles[look]} {...text} />
);

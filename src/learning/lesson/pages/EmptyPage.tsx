import { appTheme } from '@/ui/theme/appTheme';
import { NavigationButton } from '../parts/NavigationButton';

const { colors } = appTheme;

/** Stands in for a kind of page that this version of the app doesn't know. */
export const EmptyPage = ({ next, pageIndex }: { next: () => void; pageIndex: number }) => (
  <NavigationButton text={`Missing page ${pageIndex} : Next`} color={colors.primaryDark} onPress={next} />
);

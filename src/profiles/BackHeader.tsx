import { PageHeader, type PageHeaderProps } from '@/ui/header/PageHeader';
import { PageHeaderButtonType, PageHeaderType } from '@/ui/header/pageHeaderTypes';

/** The header of a page with a back arrow. */
export const BackHeader = (header: Partial<PageHeaderProps>) => (
  <PageHeader type={PageHeaderType.SUB_PAGE} leftButtonType={PageHeaderButtonType.BACK} {...header} />
);

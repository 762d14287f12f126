import { useAppSelector } from '@/store/hooks';
import { PageHeader, type PageHeaderProps } from './PageHeader';

/** The page header that knows whether the phone is online. */
export const PageHeaderContainer = (props: Omit<PageHeaderProps, 'isConnected'>) => {
  const isConnected = useAppSelector((state) => state.network.isConnected);
  return <PageHeader {...props} isConnected={isConnected} />;
};

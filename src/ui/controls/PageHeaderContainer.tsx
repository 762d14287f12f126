import { useSelector } from 'react-redux';
import type { RootState } from '../../store/rootState';
import { PageHeader, type PageHeaderProps } from './PageHeader';

/** The page header that knows whether the phone is online. */
export const PageHeaderContainer = (props: Omit<PageHeaderProps, 'isConnected'>) => {
  const isConnected = useSelector((state: RootState) => state.network.isConnected);
  return <PageHeader {...props} isConnected={isConnected} />;
};

import type { ReactNode } from 'react';
import type { LearningPage } from '../records';
import { CurvedContainer } from './CurvedContainer';
import { PagePicture } from './PagePicture';

type Props = { pageData: LearningPage; height: number; children?: ReactNode };

/** The page's header picture, ending in a white curve, with the children over it. */
export const PictureHeader = ({ pageData, height, children }: Props) => (
  <CurvedContainer curvePositionBottom childrenContainerStyle={{ minHeight: height }}>
    <PagePicture image={pageData.smallMobileHeaderImage} />
    {children}
  </CurvedContainer>
);

/*
 * Draws a title as a second-level heading, or nothing without one.
 */
import { RichText } from '@/ui/richText/RichText';

export const BlockHeading = ({ title }: { title?: string }) =>
  title ? <RichText text={`<h2>${title}</h2>`} addLineBreaks={false} /> : null;

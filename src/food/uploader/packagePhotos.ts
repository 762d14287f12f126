import type { PlainMessageKey } from '@/messages/catalogue';

export type PackagePhoto = { data: string; type: 'image/jpeg' | 'image/png' };
type PhotoField = 'front' | 'nutritionalInfo' | 'ingredients' | 'size';

/** What a package must or may be shown from, in the order of sending. */
export const photoSlots: { field: PhotoField; title: PlainMessageKey; isRequired: boolean }[] = [
  { field: 'front', title: 'packageUploader.image1', isRequired: true },
  { field: 'nutritionalInfo', title: 'packageUploader.image2', isRequired: true },
  { field: 'ingredients', title: 'packageUploader.image3', isRequired: false },
  { field: 'size', title: 'packageUploader.image4', isRequired: false },
];

export type PackageUploadValues = Partial<Record<PhotoField, PackagePhoto>> & { comment: string };

export const dataUrl = ({ data, type }: PackagePhoto): string => `data:${type};base64,${data}`;

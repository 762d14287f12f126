import { determineBarcodeType, getMostCommonBarcode } from './barcodes';

test.each([
  ['12345670', 'EAN8'],
  ['12345671', undefined],
  ['4000000000006', 'EAN13'],
  ['5012345678900', 'EAN13'],
  ['5012345678901', undefined],
  ['012345678905', 'UPC'],
  // Only the standard's own weights confirm it.
  ['987654321012', 'GTIN'],
  ['12345678901231', 'GTIN'],
  // Short codes, one for each way of expanding, with the check digit that the long form has.
  ['06543219', 'UPC'],
  ['06543217', undefined],
  ['01234539', 'UPC'],
  ['01234547', 'UPC'],
  ['02345679', 'UPC'],
  ['26543219', undefined],
  ['00000000', 'EAN8'],
  ['000000000000', 'UPC'],
  ['0000000000000', 'EAN13'],
  ['00000000000000', 'GTIN'],
  ['123456789', undefined],
  ['', undefined],
  ['-1234567', undefined],
  ['4000000 00006', undefined],
  ['٤٠٠٠٠٠٠٠٠٠٠٠٦', undefined],
])('%s is %s', (code, type) => {
  expect(determineBarcodeType(code)).toEqual(type ? { data: code, type } : null);
});

test.each([
  [['0456', '0123', '0123', '0456'], '0123'],
  [['87654321', '12345678'], '87654321'],
  [['5000000000017', '12345670'], '5000000000017'],
  [['12345670', '12345670', '5000000000017'], '12345670'],
  [[], null],
])('the most common of %j is %s', (codes, winner) => {
  expect(getMostCommonBarcode(codes)).toBe(winner);
});

/** The date patterns of the whole app. */
export const dateFormats = {
  /** The key of planned days, and how dates travel to the services. */
  YYYYMMDD: 'YYYY-MM-DD',
  ddddDoMMMMYYYY: 'dddd Do MMMM YYYY',
  MOMENT_DATE_FORMAT: 'YYYY-MM-DDTHH:mm:ssZ',
  DDMMYYYY: 'DD/MM/YYYY',
  DDMM: 'DD MMM',
  YYYY: 'YYYY',
  MMMMYYYY: 'MMMM YYYY',
  DDDD: 'dddd',
  DoMMM: 'Do MMM',
  DMMM: 'D MMM',
  DMMMM: 'D MMMM',
  DMMMYYYY_WITH_SPACE: 'D MMM YYYY',
  HHmm: 'HH:mm',
} as const;

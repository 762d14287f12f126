import { CONFIG } from '@/config/buildConfig';
import type { ByCountry } from './countries';

// The club's sites are neighbours of the planner's under one domain.
const clubDomain = CONFIG.plannerSiteHost.replace(/^[^.]+\./, '').replaceAll('.', '\\.');

const POSTAL_CODES: ByCountry<RegExp> = {
  GB: /^([A-PR-UWYZ][A-HK-Y0-9](?:[A-HJKS-UW0-9][ABEHMNPRV-Y0-9]?)?\s*[0-9][ABD-HJLNP-UW-Z]{2}|GIR\s*0AA)$/i,
  US: /^\d{5}(?:[-\s]\d{4})?$/i,
  IE: /^(?:[AC-FHKNPRTV-Y][0-9]{2}|D6W)[ -]?[0-9AC-FHKNPRTV-Y]{4}$/i,
  CY: /^\d{4}$/i,
};

/** Open at the end: what follows the digit groups isn't tested. */
const PHONE_NUMBER_REGEX: ByCountry<RegExp> = {
  GB: /^(\d{5}\s\d{3}\s\d{3})/i,
  US: /^(\d{3}\s\d{3}\s\d{4})/i,
  IE: /^(\d{3}\s\d{7})/i,
  CY: /^(\d{2}\s\d{6})/i,
};

/** Those with the flag g are for replacing: `test` would remember its place in them. */
export const validationRegexes = {
  POSTAL_CODES,
  PHONE_NUMBER_REGEX,
  NOT_WHITESPACE_END_REGEX: /[^\s]+$/,
  NO_WHITESPACE_START_REGEX: /^\s*/g,
  NO_WHITESPACE_START_AND_END_REGEX: /^[^\s]+(\s+[^\s]+)*$/i,
  MATCH_WHITESPACE: /[\s]/g,
  TAG_REGEX: /(?!\b)@[a-z0-9._]*/i,
  BASE_64_REGEX: /^data:image\/[a-z]+;base64,/,
  YOUTUBE_REGEX: /(?:youtu\.be\/|youtube\.com\/(?:watch\?(?:.*&)?v=|(?:embed|v)\/))([^?&"'>]+)/,
  IMAGE_REGEX: /\S+\.(gif|jpe?g|png)\b[-a-z0-9@:%_+.~#?&/=]*/i,
  INTERNAL_LINK: new RegExp(
    `(?:https?://)?(?:dev-|acc-|tst-)?(?:www|member|public)\\.${clubDomain}/(?:recipes|features|community|success-stories)/.+`,
    'i',
  ),
  EXTRACT_BOTH_PARTS_OF_UK_POSTCODE_REGEX: /^([A-Z]{1,2}[\dA-Z]{1,2})[ ]?(\d[A-Z]{2})$/i,
  LINE_BREAKS_REGEX: /(\r\n|\n|\r)/gm,
  LAST_SLASH_OCCURRENCE_REGEX: /\/$/g,
  DURATION_HOURS: /[0-9]{1,2}(?=H)/,
  DURATION_MINUTES: /[0-9]{1,2}(?=M)/,
  ONLY_SINGLE_DIGITS: /^([1-9])$/,
  PASSWORD_REGEX: /(^(?=.*\d)(?=.*[a-z]).{8,64}$)/i,
  PASSWORD_DIGIT_REGEX: /(?=.*\d)/,
  PASSWORD_LETTER_REGEX: /(?=.*[a-z-A-Z])/,
  PASSWORD_MIN_MAX_REGEX: /^.{8,64}$/,
  URL_AFTER_LAST_SLASH_REGEX: /([^/]+$)/,
  ONLY_ALPHANUMERIC: /[^a-zA-Z0-9\s-]/g,
  ORIGIN_DETECTION: /^(https?:\/\/)?([a-z]{3}-)?origin/i,
  REQUEST_PATH_REGEX: /^[A-Za-z\-0-9/_=+]+(\?.*)?$/,
};

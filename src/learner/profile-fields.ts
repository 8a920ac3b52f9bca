/** What a learner's profile holds, and where each part of it stands. */
import type { Row } from '@/cloud/sdk';

/**
 * Every member may be missing, so an object can carry one changed field and say nothing of the
 * rest; `ProfileView` is the form without gaps.
 */
export type ProfileFields = {
  nickname?: string;
  realName?: string;
  country?: string;
  city?: string;
  nativeLang?: string;
  goals?: string[];
  interests?: string[];
  role?: string;
  levelLabel?: string;
  /** 0 to 7, or a label that names a level. */
  hskLevel?: number | string;
  phone?: string;
  bio?: string;
  preferredLang?: string;
};

/**
 * Required in all but `hskLevel`, because no number could stand for an unknown level. Elsewhere
 * empty text or an empty list means that nothing was given.
 */
export type ProfileView = Required<Omit<ProfileFields, 'hskLevel'>> & {
  hskLevel?: number;
  avatarUrl: string;
};

/** Where each field stands: in the draft on the device, and among the preferences of the account. */
export const fields = [
  { field: 'nickname', draft: 'name' },
  { field: 'realName', draft: 'realName', preference: 'real_name' },
  { field: 'country', draft: 'country', preference: 'country' },
  { field: 'city', draft: 'city', preference: 'city' },
  { field: 'nativeLang', draft: 'language', preference: 'native_lang' },
  { field: 'goals', draft: 'goals', preference: 'goals' },
  { field: 'interests', preference: 'interests' },
  { field: 'role', preference: 'role' },
  { field: 'levelLabel', draft: 'level', preference: 'level_label' },
  { field: 'phone', draft: 'phone', preference: 'phone' },
  { field: 'bio', draft: 'bio' },
] as const;

/**
 * Null and undefined become empty text, while 0 becomes "0" and false becomes "false".
 */
const text = (value: unknown) => String(value ?? '');
/**
 * Looks only at whether the value is an array; the type of its members is the caller's word. A
 * single text gives an empty list.
 */
export const list = <T = string>(value: unknown) => (Array.isArray(value) ? (value as T[]) : []);

/**
 * Reads each value under its name in `ProfileFields`, so draft and preference names must be
 * translated through `fields` beforehand. With { nickname: null, goals: 'travel' } the view has
 * nickname '' and goals []. A `hskLevel` of 0 is kept, because ?? replaces only null and
 * undefined.
 */
export function profileView(values: Row): ProfileView {
  return {
    nickname: text(values['nickname']),
    country: text(values['country']),
    city: text(values['city']),
    realName: text(values['realName']),
    nativeLang: text(values['nativeLang']),
    goals: list(values['goals']),
    interests: list(values['interests']),
    bio: text(values['bio']),
    levelLabel: text(values['levelLabel']),
    phone: text(values['phone']),
    role: text(values['role']),
    preferredLang: text(values['preferredLang']),
    hskLevel: (values['hskLevel'] ?? undefined) as number | undefined,
    avatarUrl: text(values['avatarUrl']),
  };
}

/*
 * Turns a person's stored account names into a list of the filled ones, and each of those into the
 * address of its page.
 */
import { settings } from '@/config/settings';
import { encode } from '@/store/utils/encode';

const services = ['instagram', 'naver', 'tiktok'] as const;

export type SnsService = (typeof services)[number];
export type SnsAccount = [service: SnsService, id: string];

/**
 * The order is that of `services`, not of the record's keys. Missing, null and blank ids all
 * become '' and are filtered out.
 */
export const toSnsList = (relation?: Partial<Record<SnsService, string | null>> | null) =>
  services.map((service): SnsAccount => [service, relation?.[service]?.trim() ?? '']).filter(([, id]) => id);

const pageStarts: Record<SnsService, string> = {
  instagram: `${settings.INSTAGRAM_PROFILES_URL}/`,
  naver: `${settings.NAVER_BLOG_URL}/`,
  tiktok: `${settings.TIKTOK_URL}/@`,
};

export const snsPageOf = ([service, id]: SnsAccount) => pageStarts[service] + encode(id);

import type { VersionCheckResult } from '@/api/gateway';
import { stopCommerceService } from '@/api/shop';

/** Follows what the version check says about the app's services. */
export function postCheckServiceInLogin(service: VersionCheckResult['service']) {
  if (service?.withCommerce === false) stopCommerceService();
}

export const postCheckServiceInBackground = postCheckServiceInLogin;

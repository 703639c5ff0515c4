/*
 * Offers one button per value that copies it to the clipboard: the shop's access token, the client
 * id and the member's id. Labels and values sit in one map, from which the buttons are drawn. In
 * production the page has no buttons.
 */
import { StyleSheet, View } from 'react-native';
import { getOpenAccessToken } from '@/api/shop/auth';
import { Page } from '@/components/Page';
import { isProduction } from '@/config/environment';
import { settings } from '@/config/settings';
import { clipboard } from '@/platform/clipboard';
import { getUserId } from '@/store/session';
import { layout, unit2x } from '@/theme';
import { FormButton } from '../parts/form';

/** Hands over what an API client needs to call the shop as this member. */
export default function GodomallPostman() {
  // Read afresh at each render, so a press copies what was current when the page was last drawn.
  // An empty or missing value makes the press do nothing.
  const values = {
    'access token 복사': getOpenAccessToken(),
    'Client 복사': settings.SHOP_CLIENT_ID,
    'userId 복사': String(getUserId()),
  };
  return (
    <Page>
      {!isProduction() && (
        <View style={styles.buttons}>
          {Object.entries(values).map(([label, value]) => (
            <FormButton
              key={label}
              label={label}
              onPress={() => value && void clipboard.copy(value)}
              style={styles.button}
            />
          ))}
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  buttons: { ...layout.center, flex: 1, rowGap: unit2x(20) },
  button: { width: unit2x(200), height: unit2x(40) },
});

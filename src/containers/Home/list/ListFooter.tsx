import { Fragment, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { settings } from '@/config/settings';
import { opener } from '@/platform/opener';
import { getOffsetYear } from '@/store/dates';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Hidden from screen readers, which would otherwise read out the bar between two entries.
 */
const Divider = () => (
  <Text aria-hidden style={styles.divider}>
    |
  </Text>
);

/**
 * An inner list is one line on the screen, its entries parted by dividers. The first key of a line
 * also serves as its React key, so it mustn't begin two lines.
 */
const companyLines = [
  ['footerRepresentative', 'footerCompanyNum'],
  ['footerBusinessNum'],
  ['footerAddr'],
  ['footerPhoneNum', 'footerEmail'],
  ['footerOpening'],
];

/**
 * The divider is drawn before an entry with an index above 0, so two entries get one bar between
 * them and a single entry gets none.
 */
const CompanyInfo = () => (
  <View style={styles.company}>
    {companyLines.map((keys) => (
      <View key={keys[0]} style={styles.line}>
        {keys.map((key, index) => (
          <Fragment key={key}>
            {index > 0 && <Divider />}
            <Text style={styles.detail}>{t(key)}</Text>
          </Fragment>
        ))}
      </View>
    ))}
  </View>
);

/**
 * Starts folded, and `CompanyInfo` is mounted only while unfolded. The state lives here, so the
 * details fold up again if the list takes the footer down and mounts it anew.
 */
function Information() {
  const [isExpanded, setExpanded] = useState(false);
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        hitSlop={layout.hitSlop}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.line}
      >
        <Text style={[styles.link, font.baseB24]}>{t('companyName')}</Text>
        <Image source={isExpanded ? images.icon_view_less : images.icon_view_more} style={styles.fold} />
      </Pressable>
      {isExpanded && <CompanyInfo />}
    </View>
  );
}

/**
 * `label` is a text key, not the text: it is translated when drawn and doubles as the React key
 * within its line.
 */
type Link = { label: string; open: () => void; isBold?: boolean };

/**
 * The policies differ only in the letter that ends the path of their page. The label is used
 * twice, for the link here and for the title of the web screen.
 */
const policy = (label: string, letter: string): Link => ({
  label,
  // `t` is called at the press, so the title is in the language of that moment, though the table
  // is built when the module loads.
  open: () =>
    navigation.navigate('WebViewer', {
      url: `${settings.API_URL}/api/v1/bo/policy/${letter}`,
      title: t(label),
      isActiveBackBtn: false,
    }),
});

/**
 * One inner list for each line of the menu. `void` drops the result of `opener.open`, since `open`
 * promises to return nothing. The spread in the last entry copies a finished policy link and adds
 * the bold face to it.
 */
const menu: Link[][] = [
  [
    { label: 'footerTitle1', open: () => void opener.open(settings.HOME_URL) },
    { label: 'footerTitle3', open: () => navigation.navigate('Question', { type: 'C' }) },
    { label: 'footerTitle6', open: () => navigation.navigate('Question', { type: 'P' }) },
    { label: 'footerTitle4', open: () => void opener.open(`${settings.HOME_URL}/creator/inapp`) },
  ],
  [
    policy('footer/creatorMemberShip', 'C'),
    policy('footerTitle2', 'A'),
    { ...policy('footerPolicy', 'B'), isBold: true },
  ],
];

/**
 * `links[0]?.label` is the key of a line, so the first labels of the lines have to differ. The hit
 * slop of 5 units widens the small texts for the finger without moving them.
 */
const Menu = () => (
  <View style={styles.menu}>
    {menu.map((links) => (
      <View key={links[0]?.label} style={styles.line}>
        {links.map(({ label, open, isBold }, index) => (
          <Fragment key={label}>
            {index > 0 && <Divider />}
            <Pressable role="link" hitSlop={unit2x(5)} onPress={open}>
              <Text style={[styles.link, isBold && font.baseB24]}>{t(label)}</Text>
            </Pressable>
          </Fragment>
        ))}
      </View>
    ))}
  </View>
);

/**
 * Asks for the year at each drawing rather than once at loading, and hands it to the text as its
 * argument.
 */
const CopyRight = () => <Text style={styles.rights}>{t('footerCopyRight', getOffsetYear(0))}</Text>;

/**
 * The addresses are read from `settings` once, when the module loads, unlike those in `menu`,
 * which are read at the press.
 */
const SocialNetwork = [
  { label: 'footer/facebook', src: images.icon_sns_facebook, uri: settings.FACEBOOK_URL },
  { label: 'footer/instagram', src: images.icon_sns_insta, uri: settings.INSTAGRAM_URL },
  { label: 'footer/blog', src: images.icon_sns_blog, uri: settings.BLOG_URL },
];

/**
 * The pictures carry no text, so the translated label is what a screen reader has to tell the
 * links apart.
 */
const SNS = () => (
  <View style={styles.line}>
    {SocialNetwork.map(({ label, src, uri }) => (
      <Pressable key={label} role="link" aria-label={t(label)} onPress={() => void opener.open(uri)}>
        <Image source={src} style={styles.network} />
      </Pressable>
    ))}
  </View>
);

export const ListFooter = () => (
  <View role="contentinfo" style={styles.footer}>
    <Information />
    <Menu />
    <CopyRight />
    <SNS />
  </View>
);

/**
 * `line` is shared by company details, menu and networks: it wraps, so on a narrow screen long
 * entries move to a further line instead of being cut.
 */
const styles = StyleSheet.create({
  footer: {
    marginTop: unit2x(20),
    paddingTop: unit2x(24),
    paddingBottom: unit2x(50),
    paddingHorizontal: unit2x(15),
    rowGap: unit2x(16),
    borderTopWidth: unit2x(1),
    borderTopColor: color.gray_100,
  },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  company: { marginTop: unit2x(6), rowGap: unit2x(4) },
  detail: { ...font.baseR24, color: color.gray7 },
  divider: { ...font.baseR22, marginHorizontal: unit2x(5), color: '#dddddd' },
  fold: { width: unit2x(12), height: unit2x(12), marginLeft: unit2x(4) },
  menu: { rowGap: unit2x(10) },
  link: { ...font.baseR24, color: color.gray_700 },
  rights: { ...font.baseR20, textAlign: 'center', color: color.gray_400 },
  network: { width: unit2x(28), height: unit2x(28), marginHorizontal: unit2x(10) },
});

/*
 * Binds each kind of matching to a ready component. A definition with icon, names and link goes
 * into the shared Shortcut, and a lookup table hands out the finished component by kind, so the
 * caller chooses a kind and supplies the other props.
 */
import type { ComponentType } from 'react';
import { images } from '@/theme/images';
import type { MatchingKind } from '../structure';
import { Shortcut, type ShortcutProps } from './Shortcut';

const definitions = {
  cosmetic: {
    icon: images.cosmetic_matching_icon,
    nickName: 'cosmeticsMatching',
    fullName: '화장품매칭 하러 가기',
    link: 'app://cosmeticMatching',
  },
  personalColor: {
    icon: images.personal_color_matching_icon,
    nickName: 'personal_color_matching_short',
    fullName: '퍼컬매칭 하러 가기',
    link: 'app://personalColor',
  },
  skin: {
    icon: images.skin_matching_icon_2,
    nickName: 'skinMatching',
    fullName: '스킨매칭 하러 가기',
    link: 'app://skinMatching',
  },
  face: {
    icon: images.face_matching_icon,
    nickName: 'quickMenu1',
    fullName: '페이스매칭 하러 가기',
    link: 'app://camera',
  },
};

/**
 * `data` comes after the spread, so the definition wins over anything of that name in the props.
 */
const CosmeticMatchingVideo = (props: ShortcutProps) => <Shortcut {...props} data={definitions.cosmetic} />;
const PersonalColorMatchingVideo = (props: ShortcutProps) => (
  <Shortcut {...props} data={definitions.personalColor} />
);
const SkinMatchingVideo = (props: ShortcutProps) => <Shortcut {...props} data={definitions.skin} />;
const FaceMatchingVideo = (props: ShortcutProps) => <Shortcut {...props} data={definitions.face} />;

/**
 * The Record type makes a new MatchingKind a compile error until it has a component here.
 */
export const videoOf: Record<MatchingKind, ComponentType<ShortcutProps>> = {
  cosmetic: CosmeticMatchingVideo,
  personalColor: PersonalColorMatchingVideo,
  skin: SkinMatchingVideo,
  face: FaceMatchingVideo,
};

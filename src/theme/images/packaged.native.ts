// Written by scripts/pictures.mts.
export const images = {
  // A getter puts the require off until the name is read, so loading this object brings in no
  // picture by itself. Plain properties would run all the require calls at once, as soon as the
  // module loads.
  get ad() {
    // Metro collects require calls while it bundles and needs a literal path, so the path can't be
    // put together from a variable. Three steps up lead from src/theme/images to the directory
    // that holds src, and from there into asset/images.
    return require('../../../asset/images/ad.png') as number;
  },
  // The call gives the number under which React Native registered the picture, and an Image takes
  // that number as its source. The cast only informs the compiler; nothing checks the value at run
  // time.
  get ai_msg() {
    return require('../../../asset/images/ai_msg.png') as number;
  },
  // getImage matches names letter for letter and by case: applidCouponLabel is found,
  // applidcouponlabel gives undefined. A rename must also reach callers that build names from
  // text, which the compiler can't check.
  get applidCouponLabel() {
    return require('../../../asset/images/applidCouponLabel.png') as number;
  },
  // Object.hasOwn in getImage sees a getter as an own property without running it. A name is
  // therefore checked first, and the picture is loaded only by the read that follows.
  get appliedInOtherProduct() {
    return require('../../../asset/images/appliedInOtherProduct.png') as number;
  },
  // The numbers start at 1 and end at 2. A caller with a zero-based index has to add one: index 0
  // belongs to applyBackgroundImage_1, while applyBackgroundImage_0 gives undefined from getImage.
  get applyBackgroundImage_1() {
    return require('../../../asset/images/applyBackgroundImage_1.png') as number;
  },
  get applyBackgroundImage_2() {
    return require('../../../asset/images/applyBackgroundImage_2.png') as number;
  },
  // A name built as applyButton_ plus a number finds a picture for 1, 2 and 3 only.
  get applyButton_1() {
    return require('../../../asset/images/applyButton_1.png') as number;
  },
  get applyButton_2() {
    return require('../../../asset/images/applyButton_2.png') as number;
  },
  get applyButton_3() {
    return require('../../../asset/images/applyButton_3.png') as number;
  },
  // The suffix is a word, so code that counts through the applyButton pictures doesn't reach this
  // one; it has to be asked for by its full name.
  get applyButton_soldOut() {
    return require('../../../asset/images/applyButton_soldOut.png') as number;
  },
  // Number 4 is the only one with this prefix. Counting up from 1 through getImage would give
  // undefined three times before it.
  get applyNoticeBackgroundImage_4() {
    return require('../../../asset/images/applyNoticeBackgroundImage_4.png') as number;
  },
  get autoEvent_tooltip() {
    return require('../../../asset/images/autoEvent_tooltip.png') as number;
  },
  get bc_img_pink_rim() {
    return require('../../../asset/images/bc_img_pink_rim.png') as number;
  },
  // Has a file apart from check, so a change to check.png leaves this larger mark as it was.
  get big_check() {
    return require('../../../asset/images/big_check.png') as number;
  },
  get blue_img_loading() {
    return require('../../../asset/images/blue_img_loading.png') as number;
  },
  get btn_follow() {
    return require('../../../asset/images/btn_follow.png') as number;
  },
  get btn_following() {
    return require('../../../asset/images/btn_following.png') as number;
  },
  get btn_ok() {
    return require('../../../asset/images/btn_ok.png') as number;
  },
  get btn_review_ask() {
    return require('../../../asset/images/btn_review_ask.png') as number;
  },
  get btn_review_like() {
    return require('../../../asset/images/btn_review_like.png') as number;
  },
  get btn_review_write() {
    return require('../../../asset/images/btn_review_write.png') as number;
  },
  get btn_take_photo() {
    return require('../../../asset/images/btn_take_photo.png') as number;
  },
  // ic_12_delete reads this file too. A new drawing put under button_12_bt_12_delete.png shows
  // under both names.
  get button_12_bt_12_delete() {
    return require('../../../asset/images/button_12_bt_12_delete.png') as number;
  },
  get button_16_delete() {
    return require('../../../asset/images/button_16_delete.png') as number;
  },
  get button_20_bt_20_category() {
    return require('../../../asset/images/button_20_bt_20_category.png') as number;
  },
  get button_36_px_pink_gray() {
    return require('../../../asset/images/button_36_px_pink_gray.png') as number;
  },
  get button_50_px_update() {
    return require('../../../asset/images/button_50_px_update.png') as number;
  },
  get button_50_px_write_review() {
    return require('../../../asset/images/button_50_px_write_review.png') as number;
  },
  // One file serves three names: this one, button_apply_sampling and button_apply_survey.
  // Replacing button_apply_recruiting.png changes the button in all three cases.
  get button_apply_recruiting() {
    return require('../../../asset/images/button_apply_recruiting.png') as number;
  },
  // Reads the recruiting picture. To give sampling a look of its own, add a file and change the
  // path here; callers can keep the name.
  get button_apply_sampling() {
    return require('../../../asset/images/button_apply_recruiting.png') as number;
  },
  // Gives the same number as button_apply_recruiting, because a module runs once and its result is
  // kept. Comparing the two values can't tell which name was asked for.
  get button_apply_survey() {
    return require('../../../asset/images/button_apply_recruiting.png') as number;
  },
  get buyConfirm() {
    return require('../../../asset/images/buyConfirm.png') as number;
  },
  get category_body() {
    return require('../../../asset/images/category_body.png') as number;
  },
  get challenge_welcomePopup_mascot() {
    return require('../../../asset/images/challenge_welcomePopup_mascot.png') as number;
  },
  // Shared with icon_alarm_ok, which has no file of its own.
  get check() {
    return require('../../../asset/images/check.png') as number;
  },
  // Four names lead to this file: this one, check_20_unselected_pink, check_selected and
  // icon_check_sub_category. Look at the places that use each of them before changing the picture.
  get check_20_chk_20_on() {
    return require('../../../asset/images/check_20_chk_20_on.png') as number;
  },
  get check_20_disabled() {
    return require('../../../asset/images/check_20_disabled.png') as number;
  },
  // Has its own file, while check_selected without the 20 reads check_20_chk_20_on.png. The two
  // names are close but not interchangeable.
  get check_20_selected() {
    return require('../../../asset/images/check_20_selected.png') as number;
  },
  // icon_checkbox_default and radio_button_default read this file as well, so an empty box and an
  // unset radio button look alike and change together.
  get check_20_unselected() {
    return require('../../../asset/images/check_20_unselected.png') as number;
  },
  // The path decides what is shown: this entry gives the same number as check_20_chk_20_on.
  get check_20_unselected_pink() {
    return require('../../../asset/images/check_20_chk_20_on.png') as number;
  },
  // The same file also answers to ic_12_checkmark_blue, so a change in size or colour shows under
  // that name too.
  get check_blue() {
    return require('../../../asset/images/check_blue.png') as number;
  },
  // Also read by ic_12_checkmark_red, in the same way as check_blue serves ic_12_checkmark_blue.
  get check_red() {
    return require('../../../asset/images/check_red.png') as number;
  },
  // Another name for check_20_chk_20_on, not for check_20_selected.
  get check_selected() {
    return require('../../../asset/images/check_20_chk_20_on.png') as number;
  },
  get closeCircle() {
    return require('../../../asset/images/closeCircle.png') as number;
  },
  get commerceTimeBoxLine() {
    return require('../../../asset/images/commerceTimeBoxLine.png') as number;
  },
  get cosmeticMatchingBtn() {
    return require('../../../asset/images/cosmeticMatchingBtn.png') as number;
  },
  // cosmetic_matching_icon is a separate entry with a separate file. Mixing up the two spellings
  // compiles and shows the other picture.
  get cosmeticMatching_icon() {
    return require('../../../asset/images/cosmeticMatching_icon.png') as number;
  },
  get cosmetic_matching_flag() {
    return require('../../../asset/images/cosmetic_matching_flag.png') as number;
  },
  // Written with underscores throughout, unlike cosmeticMatching_icon. Both names are valid, so
  // the compiler doesn't notice when one is used for the other.
  get cosmetic_matching_icon() {
    return require('../../../asset/images/cosmetic_matching_icon.png') as number;
  },
  get cosmetic_matching_intro() {
    return require('../../../asset/images/cosmetic_matching_intro.png') as number;
  },
  // The tags end in a capital D, E, N or R. A letter that comes in lower case has to be raised
  // first: getImage('cosmetic_tag_d') gives undefined.
  get cosmetic_tag_D() {
    return require('../../../asset/images/cosmetic_tag_D.png') as number;
  },
  get cosmetic_tag_E() {
    return require('../../../asset/images/cosmetic_tag_E.png') as number;
  },
  get cosmetic_tag_N() {
    return require('../../../asset/images/cosmetic_tag_N.png') as number;
  },
  get cosmetic_tag_R() {
    return require('../../../asset/images/cosmetic_tag_R.png') as number;
  },
  // The gauge is cut into a background and a foreground, and each is loaded by its own read. A
  // view that shows both reads two names.
  get cosmetics_matching_gauge_background() {
    return require('../../../asset/images/cosmetics_matching_gauge_background.png') as number;
  },
  get cosmetics_matching_gauge_foreground() {
    return require('../../../asset/images/cosmetics_matching_gauge_foreground.png') as number;
  },
  // The titles run from 1 to 8 without a gap, so cosmetics_matching_gauge_title_on_ plus a step
  // from that range finds a picture, and step 0 finds none.
  get cosmetics_matching_gauge_title_on_1() {
    return require('../../../asset/images/cosmetics_matching_gauge_title_on_1.png') as number;
  },
  get cosmetics_matching_gauge_title_on_2() {
    return require('../../../asset/images/cosmetics_matching_gauge_title_on_2.png') as number;
  },
  get cosmetics_matching_gauge_title_on_3() {
    return require('../../../asset/images/cosmetics_matching_gauge_title_on_3.png') as number;
  },
  get cosmetics_matching_gauge_title_on_4() {
    return require('../../../asset/images/cosmetics_matching_gauge_title_on_4.png') as number;
  },
  get cosmetics_matching_gauge_title_on_5() {
    return require('../../../asset/images/cosmetics_matching_gauge_title_on_5.png') as number;
  },
  get cosmetics_matching_gauge_title_on_6() {
    return require('../../../asset/images/cosmetics_matching_gauge_title_on_6.png') as number;
  },
  get cosmetics_matching_gauge_title_on_7() {
    return require('../../../asset/images/cosmetics_matching_gauge_title_on_7.png') as number;
  },
  // The last of the numbered titles. A ninth step needs both a file and an entry here, or getImage
  // gives undefined for it.
  get cosmetics_matching_gauge_title_on_8() {
    return require('../../../asset/images/cosmetics_matching_gauge_title_on_8.png') as number;
  },
  // The picture for the off state has neither gauge nor a number in its name, so it can't be had
  // by swapping on for off in the names above.
  get cosmetics_matching_title_off() {
    return require('../../../asset/images/cosmetics_matching_title_off.png') as number;
  },
  get cosmetics_tooltip() {
    return require('../../../asset/images/cosmetics_tooltip.png') as number;
  },
  // Shared with icon_camera_1. The three count pictures and the three icon_camera names match
  // number for number.
  get count_1() {
    return require('../../../asset/images/count_1.png') as number;
  },
  // icon_camera_2 reads this file too, so the middle step changes in both sets at once.
  get count_2() {
    return require('../../../asset/images/count_2.png') as number;
  },
  // Ends the set: count_4 has no entry, so a countdown built on these names can start at 3 at
  // most. icon_camera_3 gives the same picture.
  get count_3() {
    return require('../../../asset/images/count_3.png') as number;
  },
  get defaultAd() {
    return require('../../../asset/images/defaultAd.png') as number;
  },
  // icon_default_profile_img leads here as well, whereas no_profile has a file of its own.
  get default_profile() {
    return require('../../../asset/images/default_profile.png') as number;
  },
  // Serves ic_20_delete_inActive too. The pictures ic_12_delete_gray and ic_20_delete_active come
  // from other files.
  get delete_gray() {
    return require('../../../asset/images/delete_gray.png') as number;
  },
  // Read again as loading_baby. Five pictures of the emo_100 group have such a second name, formed
  // by putting loading_ in place of emo_100_.
  get emo_100_baby() {
    return require('../../../asset/images/emo_100_baby.png') as number;
  },
  get emo_100_boy() {
    return require('../../../asset/images/emo_100_boy.png') as number;
  },
  // Three names share this file: emo_100_color, emo_100_palette and loading_color.
  get emo_100_color() {
    return require('../../../asset/images/emo_100_color.png') as number;
  },
  // loading_complex gives the same picture, so a change here also shows wherever that name is
  // used.
  get emo_100_complex() {
    return require('../../../asset/images/emo_100_complex.png') as number;
  },
  get emo_100_face_sweat() {
    return require('../../../asset/images/emo_100_face_sweat.png') as number;
  },
  // Also behind loading_favproduct; both names end in the same word.
  get emo_100_favproduct() {
    return require('../../../asset/images/emo_100_favproduct.png') as number;
  },
  get emo_100_folder() {
    return require('../../../asset/images/emo_100_folder.png') as number;
  },
  get emo_100_girl() {
    return require('../../../asset/images/emo_100_girl.png') as number;
  },
  get emo_100_hotcoffee() {
    return require('../../../asset/images/emo_100_hotcoffee.png') as number;
  },
  get emo_100_lipstick() {
    return require('../../../asset/images/emo_100_lipstick.png') as number;
  },
  // Has no file called after it and reads emo_100_color.png. The name palette has no counterpart
  // among the loading names, where the same picture is loading_color.
  get emo_100_palette() {
    return require('../../../asset/images/emo_100_color.png') as number;
  },
  get emo_100_partying() {
    return require('../../../asset/images/emo_100_partying.png') as number;
  },
  get emo_100_pencil() {
    return require('../../../asset/images/emo_100_pencil.png') as number;
  },
  get emo_100_shyface() {
    return require('../../../asset/images/emo_100_shyface.png') as number;
  },
  // The fifth emo_100 picture with a loading name, loading_skintype. The rest of the group, such
  // as emo_100_boy, has none, so getImage('loading_boy') gives undefined.
  get emo_100_skintype() {
    return require('../../../asset/images/emo_100_skintype.png') as number;
  },
  get emo_handshake() {
    return require('../../../asset/images/emo_handshake.png') as number;
  },
  get emoji_20_emo_20_congrats() {
    return require('../../../asset/images/emoji_20_emo_20_congrats.png') as number;
  },
  get emoji_20_emo_20_cry() {
    return require('../../../asset/images/emoji_20_emo_20_cry.png') as number;
  },
  get emoji_20_emo_20_delivery() {
    return require('../../../asset/images/emoji_20_emo_20_delivery.png') as number;
  },
  get emoji_20_emo_20_delivery_fin() {
    return require('../../../asset/images/emoji_20_emo_20_delivery_fin.png') as number;
  },
  get emoji_20_emo_20_writing() {
    return require('../../../asset/images/emoji_20_emo_20_writing.png') as number;
  },
  // The number is written with a leading zero. getImage('emoticon_2') gives undefined, since names
  // are compared as text and not by the value of their digits.
  get emoticon_02() {
    return require('../../../asset/images/emoticon_02.png') as number;
  },
  // fire_on_big reads this file too, so the two can't differ in size or drawing.
  get emoticon_100_fire() {
    return require('../../../asset/images/emoticon_100_fire.png') as number;
  },
  // Also used under the name reaction_on_big, the way emoticon_100_fire is used as fire_on_big.
  get emoticon_100_thumbsup() {
    return require('../../../asset/images/emoticon_100_thumbsup.png') as number;
  },
  // There is no entry with the number 1 or without a number, so the suffix is part of a fixed name
  // and not a step to count through.
  get emoticon_deactivation_2() {
    return require('../../../asset/images/emoticon_deactivation_2.png') as number;
  },
  get error_image() {
    return require('../../../asset/images/error_image.png') as number;
  },
  get event_close_button() {
    return require('../../../asset/images/event_close_button.png') as number;
  },
  get exclamation_red() {
    return require('../../../asset/images/exclamation_red.png') as number;
  },
  // face_matching_icon is another entry with another file. As with the two cosmetic spellings, a
  // mix-up passes the compiler.
  get faceMatch_icon() {
    return require('../../../asset/images/faceMatch_icon.png') as number;
  },
  // Stands apart from faceMatch_icon and from icon_history_facematching; each of the three reads
  // its own file.
  get face_matching_icon() {
    return require('../../../asset/images/face_matching_icon.png') as number;
  },
  get feedWrite() {
    return require('../../../asset/images/feedWrite.png') as number;
  },
  get feed_remove_white13() {
    return require('../../../asset/images/feed_remove_white13.png') as number;
  },
  // The sides are told apart by a capital A or B at the end. A side kept in lower case would have
  // to be raised before the name is built.
  get feed_versus_A() {
    return require('../../../asset/images/feed_versus_A.png') as number;
  },
  get feed_versus_B() {
    return require('../../../asset/images/feed_versus_B.png') as number;
  },
  // Reads emoticon_100_fire.png. The file has one natural size, so a view that wants it bigger has
  // to set the size in its style.
  get fire_on_big() {
    return require('../../../asset/images/emoticon_100_fire.png') as number;
  },
  get focus() {
    return require('../../../asset/images/focus.png') as number;
  },
  get fortune_cookie_action_button() {
    return require('../../../asset/images/fortune_cookie_action_button.png') as number;
  },
  // ic_12_next reads the same file. The file name, the path in both getters and this key are
  // separate texts: renaming the file means changing both paths, while the keys can stay.
  get forwaed() {
    return require('../../../asset/images/forwaed.png') as number;
  },
  get gallary_round() {
    return require('../../../asset/images/gallary_round.png') as number;
  },
  get gnb_new() {
    return require('../../../asset/images/gnb_new.png') as number;
  },
  get goodsMatch_icon() {
    return require('../../../asset/images/goodsMatch_icon.png') as number;
  },
  get guide_face() {
    return require('../../../asset/images/guide_face.png') as number;
  },
  // icon_home_24_white gives this picture as well. icon_home_dark, though close in name, has a
  // file of its own.
  get header_home_dark() {
    return require('../../../asset/images/header_home_dark.png') as number;
  },
  get home_logo() {
    return require('../../../asset/images/home_logo.png') as number;
  },
  get ic_12_checkmark() {
    return require('../../../asset/images/ic_12_checkmark.png') as number;
  },
  // Reads check_blue.png, unlike the dark, gray, pink and white marks beside it, which have files
  // named after them.
  get ic_12_checkmark_blue() {
    return require('../../../asset/images/check_blue.png') as number;
  },
  get ic_12_checkmark_dark() {
    return require('../../../asset/images/ic_12_checkmark_dark.png') as number;
  },
  get ic_12_checkmark_gray() {
    return require('../../../asset/images/ic_12_checkmark_gray.png') as number;
  },
  get ic_12_checkmark_pink() {
    return require('../../../asset/images/ic_12_checkmark_pink.png') as number;
  },
  // Reads check_red.png. A search of the picture folder for ic_12_checkmark_red finds nothing; the
  // path is what to follow.
  get ic_12_checkmark_red() {
    return require('../../../asset/images/check_red.png') as number;
  },
  // ic_12_white_checkmark has the same words in another order and reads this file too.
  get ic_12_checkmark_white() {
    return require('../../../asset/images/ic_12_checkmark_white.png') as number;
  },
  // Reads button_12_bt_12_delete.png. The dark, gray and white variants have files of their own
  // and don't follow a change to that one.
  get ic_12_delete() {
    return require('../../../asset/images/button_12_bt_12_delete.png') as number;
  },
  // icon_rozoza_review_photo_remove reads this file too, so a change here also alters the mark
  // that removes a photo under that name.
  get ic_12_delete_dark() {
    return require('../../../asset/images/ic_12_delete_dark.png') as number;
  },
  get ic_12_delete_gray() {
    return require('../../../asset/images/ic_12_delete_gray.png') as number;
  },
  get ic_12_delete_white() {
    return require('../../../asset/images/ic_12_delete_white.png') as number;
  },
  // Reads forwaed.png, while ic_12_next_pink has its own file. Redrawing one of the arrows leaves
  // the other as it is, so a new shape needs both files.
  get ic_12_next() {
    return require('../../../asset/images/forwaed.png') as number;
  },
  get ic_12_next_pink() {
    return require('../../../asset/images/ic_12_next_pink.png') as number;
  },
  // A second word order for ic_12_checkmark_white. Either name gives the same number, so existing
  // callers need not be changed together.
  get ic_12_white_checkmark() {
    return require('../../../asset/images/ic_12_checkmark_white.png') as number;
  },
  get ic_14_follow() {
    return require('../../../asset/images/ic_14_follow.png') as number;
  },
  get ic_14_like() {
    return require('../../../asset/images/ic_14_like.png') as number;
  },
  get ic_14_money() {
    return require('../../../asset/images/ic_14_money.png') as number;
  },
  get ic_14_pcolor() {
    return require('../../../asset/images/ic_14_pcolor.png') as number;
  },
  get ic_14_qivpoint() {
    return require('../../../asset/images/ic_14_qivpoint.png') as number;
  },
  // Serves three names: this one, icon_comm_delete and icon_mini_delete. The inactive state reads
  // delete_gray.png instead.
  get ic_20_delete_active() {
    return require('../../../asset/images/ic_20_delete_active.png') as number;
  },
  // Pairs with ic_20_delete_active, but the file is delete_gray.png. Note the capital A in the
  // key: a state written as inactive doesn't match it.
  get ic_20_delete_inActive() {
    return require('../../../asset/images/delete_gray.png') as number;
  },
  get ic_20_help() {
    return require('../../../asset/images/ic_20_help.png') as number;
  },
  get ic_20_move() {
    return require('../../../asset/images/ic_20_move.png') as number;
  },
  get ic_20_move_active() {
    return require('../../../asset/images/ic_20_move_active.png') as number;
  },
  // The paler half of a pair with ic_20_reset_black, as the names icon_reset_inactive and
  // icon_reset_active show; the first of those reads this file.
  get ic_20_reset() {
    return require('../../../asset/images/ic_20_reset.png') as number;
  },
  // Read under two further names, icon_20_px_refresh and icon_reset_active.
  get ic_20_reset_black() {
    return require('../../../asset/images/ic_20_reset_black.png') as number;
  },
  get ic_20_send() {
    return require('../../../asset/images/ic_20_send.png') as number;
  },
  get ic_20_w_cart() {
    return require('../../../asset/images/ic_20_w_cart.png') as number;
  },
  get ic_24_alarm() {
    return require('../../../asset/images/ic_24_alarm.png') as number;
  },
  // The most reused back arrow: icon_back_24_black, icon_back_reply, icon_fan_back and
  // icon_manage_leftButton read it too. A change to ic_24_back.png reaches five names.
  get ic_24_back() {
    return require('../../../asset/images/ic_24_back.png') as number;
  },
  // Shared with icon_back_24_white and icon_back_arrow_dark. One of those names says white and the
  // other dark, so go by the picture and not by the word when choosing.
  get ic_24_back_dark() {
    return require('../../../asset/images/ic_24_back_dark.png') as number;
  },
  // icon_close_black and icon_close_selfie_black lead here as well.
  get ic_24_close() {
    return require('../../../asset/images/ic_24_close.png') as number;
  },
  // Also read as icon_close_white. Its dark counterpart is a separate file, so a new shape has to
  // be drawn in both.
  get ic_24_close_white() {
    return require('../../../asset/images/ic_24_close_white.png') as number;
  },
  get ic_24_etc() {
    return require('../../../asset/images/ic_24_etc.png') as number;
  },
  // icon_option_24_white reads this file; ic_24_etc without the suffix is read under its own name
  // only.
  get ic_24_etc_white() {
    return require('../../../asset/images/ic_24_etc_white.png') as number;
  },
  get ic_24_expand_more() {
    return require('../../../asset/images/ic_24_expand_more.png') as number;
  },
  get ic_24_folder_move() {
    return require('../../../asset/images/ic_24_folder_move.png') as number;
  },
  // Shared with icon_forward_arrow. The gray arrow next to it has no second name.
  get ic_24_forward_active() {
    return require('../../../asset/images/ic_24_forward_active.png') as number;
  },
  get ic_24_forward_gray() {
    return require('../../../asset/images/ic_24_forward_gray.png') as number;
  },
  get ic_24_help_black() {
    return require('../../../asset/images/ic_24_help_black.png') as number;
  },
  // icon_fan_home reads this file. It is not the picture of icon_home, which has its own.
  get ic_24_home() {
    return require('../../../asset/images/ic_24_home.png') as number;
  },
  // The plain name and ic_24_info_black lead to one file, while the blue, gray and white variants
  // have one each.
  get ic_24_info() {
    return require('../../../asset/images/ic_24_info.png') as number;
  },
  // Gives the plain ic_24_info picture. A caller that picks a colour by suffix can use black like
  // the others, though there is no file with that suffix.
  get ic_24_info_black() {
    return require('../../../asset/images/ic_24_info.png') as number;
  },
  get ic_24_info_blue() {
    return require('../../../asset/images/ic_24_info_blue.png') as number;
  },
  get ic_24_info_gray() {
    return require('../../../asset/images/ic_24_info_gray.png') as number;
  },
  get ic_24_info_white() {
    return require('../../../asset/images/ic_24_info_white.png') as number;
  },
  get ic_24_menu() {
    return require('../../../asset/images/ic_24_menu.png') as number;
  },
  get ic_24_my() {
    return require('../../../asset/images/ic_24_my.png') as number;
  },
  get ic_24_photo() {
    return require('../../../asset/images/ic_24_photo.png') as number;
  },
  get ic_24_photo_gray() {
    return require('../../../asset/images/ic_24_photo_gray.png') as number;
  },
  get ic_24_photo_pink() {
    return require('../../../asset/images/ic_24_photo_pink.png') as number;
  },
  get ic_24_q() {
    return require('../../../asset/images/ic_24_q.png') as number;
  },
  // icon_rozoza_review_like_button_white reads this file. ic_24_reaction_dark is a different entry
  // and file.
  get ic_24_reaction_dard_new() {
    return require('../../../asset/images/ic_24_reaction_dard_new.png') as number;
  },
  get ic_24_reaction_dark() {
    return require('../../../asset/images/ic_24_reaction_dark.png') as number;
  },
  // Also behind icon_like_thumb_on and icon_reaction_on, so the pressed state looks the same under
  // the three names.
  get ic_24_reaction_on_new() {
    return require('../../../asset/images/ic_24_reaction_on_new.png') as number;
  },
  // The scrap pictures pair dark with on. There is no entry with the suffix off, so a name built
  // from an on or off state finds only one half.
  get ic_24_scrap_dark() {
    return require('../../../asset/images/ic_24_scrap_dark.png') as number;
  },
  get ic_24_scrap_on() {
    return require('../../../asset/images/ic_24_scrap_on.png') as number;
  },
  get ic_24_select() {
    return require('../../../asset/images/ic_24_select.png') as number;
  },
  get ic_24_select_gray() {
    return require('../../../asset/images/ic_24_select_gray.png') as number;
  },
  get ic_24_shrink() {
    return require('../../../asset/images/ic_24_shrink.png') as number;
  },
  get ic_24_url() {
    return require('../../../asset/images/ic_24_url.png') as number;
  },
  get ic_24_url_dark() {
    return require('../../../asset/images/ic_24_url_dark.png') as number;
  },
  get ic_24_versus() {
    return require('../../../asset/images/ic_24_versus.png') as number;
  },
  get ic_24_video() {
    return require('../../../asset/images/ic_24_video.png') as number;
  },
  // Shared with icon_like_black. This is the plain form; the dark, on and off variants below come
  // from separate files.
  get ic_24_zzim() {
    return require('../../../asset/images/ic_24_zzim.png') as number;
  },
  get ic_24_zzim_bg_w() {
    return require('../../../asset/images/ic_24_zzim_bg_w.png') as number;
  },
  // Read as ic_video_zzim_off as well, which makes it the resting half of the video pair.
  get ic_24_zzim_dark() {
    return require('../../../asset/images/ic_24_zzim_dark.png') as number;
  },
  // The key ends in _icon, unlike ic_24_zzim_on. Putting off in place of on in that name gives
  // ic_24_zzim_off, which has no entry.
  get ic_24_zzim_off_icon() {
    return require('../../../asset/images/ic_24_zzim_off_icon.png') as number;
  },
  // Four names lead to this file: ic_24_zzim_on, ic_video_zzim_on, icon_bt_20_like_on and
  // icon_like_pink. One replacement changes the marked state for all of them.
  get ic_24_zzim_on() {
    return require('../../../asset/images/ic_24_zzim_on.png') as number;
  },
  get ic_28_star_black() {
    return require('../../../asset/images/ic_28_star_black.png') as number;
  },
  get ic_28_star_gray() {
    return require('../../../asset/images/ic_28_star_gray.png') as number;
  },
  // A rating drawn in halves can combine three of these: 3.5 out of 5 takes three yellow stars,
  // this one and one gray star.
  get ic_28_star_half() {
    return require('../../../asset/images/ic_28_star_half.png') as number;
  },
  get ic_28_star_yellow() {
    return require('../../../asset/images/ic_28_star_yellow.png') as number;
  },
  get ic_30_coupon() {
    return require('../../../asset/images/ic_30_coupon.png') as number;
  },
  get ic_30_left() {
    return require('../../../asset/images/ic_30_left.png') as number;
  },
  get ic_30_money() {
    return require('../../../asset/images/ic_30_money.png') as number;
  },
  // icon_30_px_point_match reads this file, whereas icon_30_px_point has its own.
  get ic_30_qiv_point() {
    return require('../../../asset/images/ic_30_qiv_point.png') as number;
  },
  get ic_30_right() {
    return require('../../../asset/images/ic_30_right.png') as number;
  },
  get ic_8_expand_more() {
    return require('../../../asset/images/ic_8_expand_more.png') as number;
  },
  // ic_8_next_up reads this file too, so the two names can't be given different arrows without a
  // new path in one of the getters.
  get ic_8_expand_more_close() {
    return require('../../../asset/images/ic_8_expand_more_close.png') as number;
  },
  get ic_8_expand_more_dark() {
    return require('../../../asset/images/ic_8_expand_more_dark.png') as number;
  },
  get ic_8_expand_more_white_close() {
    return require('../../../asset/images/ic_8_expand_more_white_close.png') as number;
  },
  // Gives the same picture as ic_8_next_right. The blue and dark variants are files of their own.
  get ic_8_next() {
    return require('../../../asset/images/ic_8_next.png') as number;
  },
  get ic_8_next_blue() {
    return require('../../../asset/images/ic_8_next_blue.png') as number;
  },
  get ic_8_next_dark() {
    return require('../../../asset/images/ic_8_next_dark.png') as number;
  },
  // Reads ic_8_next.png. Only the gray arrow has a file with right in its name, so the two forms
  // with right are changed in two places.
  get ic_8_next_right() {
    return require('../../../asset/images/ic_8_next.png') as number;
  },
  get ic_8_next_right_gray() {
    return require('../../../asset/images/ic_8_next_right_gray.png') as number;
  },
  // Reads ic_8_expand_more_close.png, not a file from the ic_8_next group. A change made to that
  // whole group by file name would pass this entry by.
  get ic_8_next_up() {
    return require('../../../asset/images/ic_8_expand_more_close.png') as number;
  },
  // icon_question_more_icon and icon_triangle_black read this file as well; the pink triangle has
  // no further name.
  get ic_8_triangle_bk() {
    return require('../../../asset/images/ic_8_triangle_bk.png') as number;
  },
  get ic_8_triangle_pink() {
    return require('../../../asset/images/ic_8_triangle_pink.png') as number;
  },
  get ic_8_up_blue() {
    return require('../../../asset/images/ic_8_up_blue.png') as number;
  },
  // The off half of a pair that icon_agree_default and icon_agree_on read too. Here the halves are
  // called off and on, there default and on.
  get ic_check_off() {
    return require('../../../asset/images/ic_check_off.png') as number;
  },
  // Also read as icon_agree_on. Change it together with ic_check_off.png where both states should
  // keep the same outline.
  get ic_check_on() {
    return require('../../../asset/images/ic_check_on.png') as number;
  },
  get ic_etc_full_dark() {
    return require('../../../asset/images/ic_etc_full_dark.png') as number;
  },
  get ic_etc_info_dark() {
    return require('../../../asset/images/ic_etc_info_dark.png') as number;
  },
  get ic_etc_info_reverse() {
    return require('../../../asset/images/ic_etc_info_reverse.png') as number;
  },
  get ic_etc_new() {
    return require('../../../asset/images/ic_etc_new.png') as number;
  },
  get ic_etc_youtube() {
    return require('../../../asset/images/ic_etc_youtube.png') as number;
  },
  get ic_instagram_white() {
    return require('../../../asset/images/ic_instagram_white.png') as number;
  },
  get ic_naver_white() {
    return require('../../../asset/images/ic_naver_white.png') as number;
  },
  get ic_noti_comment() {
    return require('../../../asset/images/ic_noti_comment.png') as number;
  },
  get ic_noti_event() {
    return require('../../../asset/images/ic_noti_event.png') as number;
  },
  // The file name has this spelling, and ic_noti_graph reads the same file. Both keys are valid
  // for getImage, so a name that arrives in either spelling finds the picture.
  get ic_noti_gragh() {
    return require('../../../asset/images/ic_noti_gragh.png') as number;
  },
  // The path keeps the spelling of the file, ic_noti_gragh.png. Changing it here alone would stop
  // the native bundle, because Metro fails on a path it can't resolve.
  get ic_noti_graph() {
    return require('../../../asset/images/ic_noti_gragh.png') as number;
  },
  get ic_noti_like() {
    return require('../../../asset/images/ic_noti_like.png') as number;
  },
  get ic_noti_notice() {
    return require('../../../asset/images/ic_noti_notice.png') as number;
  },
  get ic_noti_question() {
    return require('../../../asset/images/ic_noti_question.png') as number;
  },
  get ic_noti_recommend() {
    return require('../../../asset/images/ic_noti_recommend.png') as number;
  },
  get ic_noti_user() {
    return require('../../../asset/images/ic_noti_user.png') as number;
  },
  get ic_required() {
    return require('../../../asset/images/ic_required.png') as number;
  },
  get ic_spinner() {
    return require('../../../asset/images/ic_spinner.png') as number;
  },
  get ic_tiktok_white() {
    return require('../../../asset/images/ic_tiktok_white.png') as number;
  },
  // Reads the dark picture, ic_24_zzim_dark.png, and neither ic_24_zzim nor ic_24_zzim_off_icon.
  get ic_video_zzim_off() {
    return require('../../../asset/images/ic_24_zzim_dark.png') as number;
  },
  // Reads ic_24_zzim_on.png. The two video names can be built from an on or off state, which the
  // ic_24_zzim names don't allow.
  get ic_video_zzim_on() {
    return require('../../../asset/images/ic_24_zzim_on.png') as number;
  },
  get icon_20_camera() {
    return require('../../../asset/images/icon_20_camera.png') as number;
  },
  // The same picture as ic_20_reset_black. icon_refresh is a different file.
  get icon_20_px_refresh() {
    return require('../../../asset/images/ic_20_reset_black.png') as number;
  },
  get icon_20_remove() {
    return require('../../../asset/images/icon_20_remove.png') as number;
  },
  get icon_24_px_download_white() {
    return require('../../../asset/images/icon_24_px_download_white.png') as number;
  },
  get icon_30_px_change() {
    return require('../../../asset/images/icon_30_px_change.png') as number;
  },
  get icon_30_px_money_gray() {
    return require('../../../asset/images/icon_30_px_money_gray.png') as number;
  },
  get icon_30_px_money_pink() {
    return require('../../../asset/images/icon_30_px_money_pink.png') as number;
  },
  // Has its own file, as does the gray form; only the entry ending in match reads a picture from
  // another group.
  get icon_30_px_point() {
    return require('../../../asset/images/icon_30_px_point.png') as number;
  },
  get icon_30_px_point_gray() {
    return require('../../../asset/images/icon_30_px_point_gray.png') as number;
  },
  // Reads ic_30_qiv_point.png, so changes to icon_30_px_point.png don't show here.
  get icon_30_px_point_match() {
    return require('../../../asset/images/ic_30_qiv_point.png') as number;
  },
  get icon_30_px_screen() {
    return require('../../../asset/images/icon_30_px_screen.png') as number;
  },
  get icon_30_px_sound_off() {
    return require('../../../asset/images/icon_30_px_sound_off.png') as number;
  },
  get icon_30_px_sound_on() {
    return require('../../../asset/images/icon_30_px_sound_on.png') as number;
  },
  get icon_40_px_back() {
    return require('../../../asset/images/icon_40_px_back.png') as number;
  },
  // icon_40_px_hold_2 gives this picture too.
  get icon_40_px_hold() {
    return require('../../../asset/images/icon_40_px_hold.png') as number;
  },
  // The 2 doesn't stand for a second drawing: the path is that of icon_40_px_hold, and both names
  // give one number.
  get icon_40_px_hold_2() {
    return require('../../../asset/images/icon_40_px_hold.png') as number;
  },
  get icon_40_px_play() {
    return require('../../../asset/images/icon_40_px_play.png') as number;
  },
  get icon_40_px_pre() {
    return require('../../../asset/images/icon_40_px_pre.png') as number;
  },
  // Reads ic_check_off.png. There is no icon_agree_off, so a name built from a switch has to use
  // default for the off state.
  get icon_agree_default() {
    return require('../../../asset/images/ic_check_off.png') as number;
  },
  // Reads ic_check_on.png, the partner of the file behind icon_agree_default, so the pair stays
  // matched as long as both paths do.
  get icon_agree_on() {
    return require('../../../asset/images/ic_check_on.png') as number;
  },
  // Reads check.png, and not one of the alarm pictures such as ic_24_alarm.png.
  get icon_alarm_ok() {
    return require('../../../asset/images/check.png') as number;
  },
  get icon_analy_fail_icon() {
    return require('../../../asset/images/icon_analy_fail_icon.png') as number;
  },
  get icon_apple() {
    return require('../../../asset/images/icon_apple.png') as number;
  },
  get icon_arrow_right() {
    return require('../../../asset/images/icon_arrow_right.png') as number;
  },
  // Gives the plain ic_24_back picture. Its partner icon_back_24_white takes the dark variant, so
  // the pair can be chosen by the words black and white.
  get icon_back_24_black() {
    return require('../../../asset/images/ic_24_back.png') as number;
  },
  // Reads ic_24_back_dark.png. The word dark in the file and the word white in this key belong to
  // the same picture.
  get icon_back_24_white() {
    return require('../../../asset/images/ic_24_back_dark.png') as number;
  },
  // The same number as icon_back_24_white, by way of the same path; either can replace the other.
  get icon_back_arrow_dark() {
    return require('../../../asset/images/ic_24_back_dark.png') as number;
  },
  // Reads ic_24_back.png and gives the same arrow as icon_fan_back. The key names a place of use,
  // so its picture can be changed here without touching the others.
  get icon_back_reply() {
    return require('../../../asset/images/ic_24_back.png') as number;
  },
  get icon_backward_10s() {
    return require('../../../asset/images/icon_backward_10s.png') as number;
  },
  get icon_bc_sorry_emoji() {
    return require('../../../asset/images/icon_bc_sorry_emoji.png') as number;
  },
  get icon_best_goods() {
    return require('../../../asset/images/icon_best_goods.png') as number;
  },
  get icon_blank_type() {
    return require('../../../asset/images/icon_blank_type.png') as number;
  },
  // Reads a picture from the 24 group, although the key says 20. What counts on the screen is the
  // size that the view sets.
  get icon_bt_20_like_on() {
    return require('../../../asset/images/ic_24_zzim_on.png') as number;
  },
  // A file of its own, not one of the names for ic_24_back. The same holds for icon_email_back and
  // icon_40_px_back.
  get icon_btnBack() {
    return require('../../../asset/images/icon_btnBack.png') as number;
  },
  get icon_cameraRotate() {
    return require('../../../asset/images/icon_cameraRotate.png') as number;
  },
  // Reads count_1.png. With the two that follow, a name built from icon_camera_ and a number from
  // 1 to 3 finds the matching count picture.
  get icon_camera_1() {
    return require('../../../asset/images/count_1.png') as number;
  },
  // getImage('icon_camera_2') and getImage('count_2') return the same number.
  get icon_camera_2() {
    return require('../../../asset/images/count_2.png') as number;
  },
  // The highest camera number. icon_camera_4 and count_4 both give undefined, so a longer
  // countdown needs new entries.
  get icon_camera_3() {
    return require('../../../asset/images/count_3.png') as number;
  },
  // The part after icon_category_ is a plain lower-case word. A category that has no entry gives
  // undefined through getImage, so a caller that takes categories from data has to allow for that.
  get icon_category_cleansing() {
    return require('../../../asset/images/icon_category_cleansing.png') as number;
  },
  get icon_category_eye() {
    return require('../../../asset/images/icon_category_eye.png') as number;
  },
  get icon_category_face() {
    return require('../../../asset/images/icon_category_face.png') as number;
  },
  get icon_category_lip() {
    return require('../../../asset/images/icon_category_lip.png') as number;
  },
  get icon_category_man() {
    return require('../../../asset/images/icon_category_man.png') as number;
  },
  get icon_category_prop() {
    return require('../../../asset/images/icon_category_prop.png') as number;
  },
  get icon_category_skincare() {
    return require('../../../asset/images/icon_category_skincare.png') as number;
  },
  get icon_category_suncare() {
    return require('../../../asset/images/icon_category_suncare.png') as number;
  },
  // Reads check_20_chk_20_on.png, so a selected sub-category carries the same mark as
  // check_selected.
  get icon_check_sub_category() {
    return require('../../../asset/images/check_20_chk_20_on.png') as number;
  },
  // Reads check_20_unselected.png. The key names only the default state; there is no
  // icon_checkbox_on to go with it.
  get icon_checkbox_default() {
    return require('../../../asset/images/check_20_unselected.png') as number;
  },
  get icon_class_sorting_btn() {
    return require('../../../asset/images/icon_class_sorting_btn.png') as number;
  },
  get icon_closeButton_40_white() {
    return require('../../../asset/images/icon_closeButton_40_white.png') as number;
  },
  // The small mark has its own file, while icon_close_black without the number reads
  // ic_24_close.png.
  get icon_close_12_black() {
    return require('../../../asset/images/icon_close_12_black.png') as number;
  },
  // Gives ic_24_close and pairs with icon_close_white, which reads the white file of the same
  // group.
  get icon_close_black() {
    return require('../../../asset/images/ic_24_close.png') as number;
  },
  get icon_close_keyboard() {
    return require('../../../asset/images/icon_close_keyboard.png') as number;
  },
  // The same picture as icon_close_black. A mark meant for this use alone needs only a new path
  // here.
  get icon_close_selfie_black() {
    return require('../../../asset/images/ic_24_close.png') as number;
  },
  get icon_close_video() {
    return require('../../../asset/images/icon_close_video.png') as number;
  },
  // Reads ic_24_close_white.png. icon_closeButton_40_white is a different file and doesn't change
  // with it.
  get icon_close_white() {
    return require('../../../asset/images/ic_24_close_white.png') as number;
  },
  get icon_color_gradient() {
    return require('../../../asset/images/icon_color_gradient.png') as number;
  },
  // Reads ic_20_delete_active.png, the picture that icon_mini_delete also gives.
  get icon_comm_delete() {
    return require('../../../asset/images/ic_20_delete_active.png') as number;
  },
  get icon_complete() {
    return require('../../../asset/images/icon_complete.png') as number;
  },
  // The three stepper pictures end in add, equal and subtract, each with a file of its own.
  get icon_components_stepper_add() {
    return require('../../../asset/images/icon_components_stepper_add.png') as number;
  },
  get icon_components_stepper_equal() {
    return require('../../../asset/images/icon_components_stepper_equal.png') as number;
  },
  get icon_components_stepper_subtract() {
    return require('../../../asset/images/icon_components_stepper_subtract.png') as number;
  },
  get icon_cosmetic_option_tooltip() {
    return require('../../../asset/images/icon_cosmetic_option_tooltip.png') as number;
  },
  get icon_cosmetics_matching() {
    return require('../../../asset/images/icon_cosmetics_matching.png') as number;
  },
  get icon_creator_bg_img() {
    return require('../../../asset/images/icon_creator_bg_img.png') as number;
  },
  // Reads default_profile.png. An avatar that falls back to either name shows the same picture,
  // which isn't so for no_profile.
  get icon_default_profile_img() {
    return require('../../../asset/images/default_profile.png') as number;
  },
  get icon_edit_button() {
    return require('../../../asset/images/icon_edit_button.png') as number;
  },
  // Not tied to the shared back arrow: a new ic_24_back.png leaves this one unchanged.
  get icon_email_back() {
    return require('../../../asset/images/icon_email_back.png') as number;
  },
  get icon_empty_review_black() {
    return require('../../../asset/images/icon_empty_review_black.png') as number;
  },
  get icon_event_comment_banner_next() {
    return require('../../../asset/images/icon_event_comment_banner_next.png') as number;
  },
  get icon_expect_off() {
    return require('../../../asset/images/icon_expect_off.png') as number;
  },
  get icon_expect_on() {
    return require('../../../asset/images/icon_expect_on.png') as number;
  },
  // The names icon_facebook, icon_share_facebook and icon_sns_facebook stand for three files. A
  // new logo has to be put into each of them.
  get icon_facebook() {
    return require('../../../asset/images/icon_facebook.png') as number;
  },
  // Reads ic_24_back.png, like icon_manage_leftButton.
  get icon_fan_back() {
    return require('../../../asset/images/ic_24_back.png') as number;
  },
  // Reads ic_24_home.png and not icon_home.png, the file that stands beside icon_home_on and
  // icon_home_dark.
  get icon_fan_home() {
    return require('../../../asset/images/ic_24_home.png') as number;
  },
  get icon_feed() {
    return require('../../../asset/images/icon_feed.png') as number;
  },
  get icon_feed_2() {
    return require('../../../asset/images/icon_feed_2.png') as number;
  },
  get icon_feed_dropbox() {
    return require('../../../asset/images/icon_feed_dropbox.png') as number;
  },
  get icon_feed_gray() {
    return require('../../../asset/images/icon_feed_gray.png') as number;
  },
  get icon_fmatch_mark() {
    return require('../../../asset/images/icon_fmatch_mark.png') as number;
  },
  get icon_forward_10s() {
    return require('../../../asset/images/icon_forward_10s.png') as number;
  },
  // Gives ic_24_forward_active; for the inactive look a caller has to ask for ic_24_forward_gray,
  // as this name has no second form.
  get icon_forward_arrow() {
    return require('../../../asset/images/ic_24_forward_active.png') as number;
  },
  get icon_goods_top_btn() {
    return require('../../../asset/images/icon_goods_top_btn.png') as number;
  },
  get icon_google() {
    return require('../../../asset/images/icon_google.png') as number;
  },
  get icon_graphic_feel_good() {
    return require('../../../asset/images/icon_graphic_feel_good.png') as number;
  },
  get icon_graphic_feel_good_line() {
    return require('../../../asset/images/icon_graphic_feel_good_line.png') as number;
  },
  // icon_sorry reads this file too. icon_bc_sorry_emoji has a separate one.
  get icon_graphic_sorry() {
    return require('../../../asset/images/icon_graphic_sorry.png') as number;
  },
  get icon_gray24_question() {
    return require('../../../asset/images/icon_gray24_question.png') as number;
  },
  get icon_history_facematching() {
    return require('../../../asset/images/icon_history_facematching.png') as number;
  },
  // The plain, dark and on forms each have a file. The entry between them that ends in 24_white
  // reads a picture from another group.
  get icon_home() {
    return require('../../../asset/images/icon_home.png') as number;
  },
  // Reads header_home_dark.png. As with the back arrow, a key with white leads to a file with dark
  // in its name.
  get icon_home_24_white() {
    return require('../../../asset/images/header_home_dark.png') as number;
  },
  get icon_home_dark() {
    return require('../../../asset/images/icon_home_dark.png') as number;
  },
  get icon_home_on() {
    return require('../../../asset/images/icon_home_on.png') as number;
  },
  get icon_ic_20_logo() {
    return require('../../../asset/images/icon_ic_20_logo.png') as number;
  },
  get icon_ic_20_search() {
    return require('../../../asset/images/icon_ic_20_search.png') as number;
  },
  get icon_image_more() {
    return require('../../../asset/images/icon_image_more.png') as number;
  },
  get icon_kakaotalk() {
    return require('../../../asset/images/icon_kakaotalk.png') as number;
  },
  // Reads ic_24_zzim.png and is the resting form of icon_like_pink. Both come from the zzim group,
  // not from the thumb pictures that also have like in their names.
  get icon_like_black() {
    return require('../../../asset/images/ic_24_zzim.png') as number;
  },
  // Reads ic_24_zzim_on.png, which is also the marked state of the video pair.
  get icon_like_pink() {
    return require('../../../asset/images/ic_24_zzim_on.png') as number;
  },
  // Has its own file and lends it to icon_reaction_off. Its partner for the on state reads a file
  // from another group.
  get icon_like_thumb_off() {
    return require('../../../asset/images/icon_like_thumb_off.png') as number;
  },
  // Reads ic_24_reaction_on_new.png. The two thumb pictures are therefore kept under unlike file
  // names, and a redrawn thumb has to replace both files.
  get icon_like_thumb_on() {
    return require('../../../asset/images/ic_24_reaction_on_new.png') as number;
  },
  get icon_logo_pink() {
    return require('../../../asset/images/icon_logo_pink.png') as number;
  },
  get icon_logo_white() {
    return require('../../../asset/images/icon_logo_white.png') as number;
  },
  // Reads ic_24_back.png. Metro resolves the paths in getters that are never run as well, so
  // removing that file means removing or changing all five entries that name it.
  get icon_manage_leftButton() {
    return require('../../../asset/images/ic_24_back.png') as number;
  },
  get icon_matchings_on() {
    return require('../../../asset/images/icon_matchings_on.png') as number;
  },
  get icon_matchings_round() {
    return require('../../../asset/images/icon_matchings_round.png') as number;
  },
  get icon_matchings_smile() {
    return require('../../../asset/images/icon_matchings_smile.png') as number;
  },
  // Reads ic_20_delete_active.png; despite the word mini there is no smaller file behind it.
  get icon_mini_delete() {
    return require('../../../asset/images/ic_20_delete_active.png') as number;
  },
  get icon_mini_vote() {
    return require('../../../asset/images/icon_mini_vote.png') as number;
  },
  get icon_my() {
    return require('../../../asset/images/icon_my.png') as number;
  },
  get icon_my_dark() {
    return require('../../../asset/images/icon_my_dark.png') as number;
  },
  get icon_my_on() {
    return require('../../../asset/images/icon_my_on.png') as number;
  },
  // The six tooltips count from 1 to 6. A pager with a zero-based page adds one, so page 0 takes
  // icon_newUser_tooltip_1 and page 5 takes icon_newUser_tooltip_6.
  get icon_newUser_tooltip_1() {
    return require('../../../asset/images/icon_newUser_tooltip_1.png') as number;
  },
  get icon_newUser_tooltip_2() {
    return require('../../../asset/images/icon_newUser_tooltip_2.png') as number;
  },
  get icon_newUser_tooltip_3() {
    return require('../../../asset/images/icon_newUser_tooltip_3.png') as number;
  },
  get icon_newUser_tooltip_4() {
    return require('../../../asset/images/icon_newUser_tooltip_4.png') as number;
  },
  get icon_newUser_tooltip_5() {
    return require('../../../asset/images/icon_newUser_tooltip_5.png') as number;
  },
  get icon_newUser_tooltip_6() {
    return require('../../../asset/images/icon_newUser_tooltip_6.png') as number;
  },
  get icon_next_white_24() {
    return require('../../../asset/images/icon_next_white_24.png') as number;
  },
  get icon_notification() {
    return require('../../../asset/images/icon_notification.png') as number;
  },
  // Reads ic_24_etc_white.png, in which the word option doesn't occur; look for etc when searching
  // for the file.
  get icon_option_24_white() {
    return require('../../../asset/images/ic_24_etc_white.png') as number;
  },
  get icon_option_noimg() {
    return require('../../../asset/images/icon_option_noimg.png') as number;
  },
  get icon_partner() {
    return require('../../../asset/images/icon_partner.png') as number;
  },
  get icon_photo_select_inactive() {
    return require('../../../asset/images/icon_photo_select_inactive.png') as number;
  },
  get icon_play() {
    return require('../../../asset/images/icon_play.png') as number;
  },
  get icon_plus() {
    return require('../../../asset/images/icon_plus.png') as number;
  },
  // Reads ic_8_triangle_bk.png and gives the same number as icon_triangle_black.
  get icon_question_more_icon() {
    return require('../../../asset/images/ic_8_triangle_bk.png') as number;
  },
  get icon_ranking() {
    return require('../../../asset/images/icon_ranking.png') as number;
  },
  // Places 1 to 3 have a picture. For place 4 getImage gives undefined, so a longer list needs
  // something else to draw from there on.
  get icon_ranking_1() {
    return require('../../../asset/images/icon_ranking_1.png') as number;
  },
  get icon_ranking_2() {
    return require('../../../asset/images/icon_ranking_2.png') as number;
  },
  get icon_ranking_3() {
    return require('../../../asset/images/icon_ranking_3.png') as number;
  },
  get icon_ranking_dark() {
    return require('../../../asset/images/icon_ranking_dark.png') as number;
  },
  get icon_ranking_on() {
    return require('../../../asset/images/icon_ranking_on.png') as number;
  },
  // Reads icon_like_thumb_off.png. The reaction pair and the thumb pair are the same two pictures
  // under two sets of names.
  get icon_reaction_off() {
    return require('../../../asset/images/icon_like_thumb_off.png') as number;
  },
  // Reads ic_24_reaction_on_new.png, as icon_like_thumb_on does, so switching from one pair to the
  // other changes nothing on the screen.
  get icon_reaction_on() {
    return require('../../../asset/images/ic_24_reaction_on_new.png') as number;
  },
  get icon_red_dot() {
    return require('../../../asset/images/icon_red_dot.png') as number;
  },
  // A file of its own, which neither icon_20_px_refresh nor the reset names read.
  get icon_refresh() {
    return require('../../../asset/images/icon_refresh.png') as number;
  },
  get icon_remove_black() {
    return require('../../../asset/images/icon_remove_black.png') as number;
  },
  get icon_reply() {
    return require('../../../asset/images/icon_reply.png') as number;
  },
  get icon_reply_dark() {
    return require('../../../asset/images/icon_reply_dark.png') as number;
  },
  // Reads the black reset picture. A button can take active or inactive by its state and needn't
  // know which colours stand behind them.
  get icon_reset_active() {
    return require('../../../asset/images/ic_20_reset_black.png') as number;
  },
  // Reads ic_20_reset.png, the form without a colour in its name.
  get icon_reset_inactive() {
    return require('../../../asset/images/ic_20_reset.png') as number;
  },
  get icon_review_skeleton() {
    return require('../../../asset/images/icon_review_skeleton.png') as number;
  },
  get icon_review_video_loading() {
    return require('../../../asset/images/icon_review_video_loading.png') as number;
  },
  get icon_rozoza_review_bad_select() {
    return require('../../../asset/images/icon_rozoza_review_bad_select.png') as number;
  },
  get icon_rozoza_review_bad_unselect() {
    return require('../../../asset/images/icon_rozoza_review_bad_unselect.png') as number;
  },
  // ic_28_star_gray, review_ic_gray_star and this one are three files. A change of the gray star
  // has to be made in each place it should show.
  get icon_rozoza_review_gray_star() {
    return require('../../../asset/images/icon_rozoza_review_gray_star.png') as number;
  },
  // Reads ic_24_reaction_dard_new.png, so this review button follows the reaction pictures and not
  // the icon_rozoza_review files.
  get icon_rozoza_review_like_button_white() {
    return require('../../../asset/images/ic_24_reaction_dard_new.png') as number;
  },
  get icon_rozoza_review_normal_select() {
    return require('../../../asset/images/icon_rozoza_review_normal_select.png') as number;
  },
  get icon_rozoza_review_normal_unselect() {
    return require('../../../asset/images/icon_rozoza_review_normal_unselect.png') as number;
  },
  // Reads ic_12_delete_dark.png. Among the review entries, this one and the like button take their
  // files from elsewhere.
  get icon_rozoza_review_photo_remove() {
    return require('../../../asset/images/ic_12_delete_dark.png') as number;
  },
  get icon_rozoza_review_small_star() {
    return require('../../../asset/images/icon_rozoza_review_small_star.png') as number;
  },
  get icon_rozoza_review_star_white() {
    return require('../../../asset/images/icon_rozoza_review_star_white.png') as number;
  },
  get icon_rozoza_review_vote_line() {
    return require('../../../asset/images/icon_rozoza_review_vote_line.png') as number;
  },
  get icon_rozoza_review_yellow_star() {
    return require('../../../asset/images/icon_rozoza_review_yellow_star.png') as number;
  },
  get icon_scan() {
    return require('../../../asset/images/icon_scan.png') as number;
  },
  get icon_search() {
    return require('../../../asset/images/icon_search.png') as number;
  },
  get icon_search_cosmetics() {
    return require('../../../asset/images/icon_search_cosmetics.png') as number;
  },
  get icon_search_dark() {
    return require('../../../asset/images/icon_search_dark.png') as number;
  },
  get icon_share_facebook() {
    return require('../../../asset/images/icon_share_facebook.png') as number;
  },
  get icon_share_fbm() {
    return require('../../../asset/images/icon_share_fbm.png') as number;
  },
  get icon_share_kakao() {
    return require('../../../asset/images/icon_share_kakao.png') as number;
  },
  get icon_share_more() {
    return require('../../../asset/images/icon_share_more.png') as number;
  },
  get icon_slider() {
    return require('../../../asset/images/icon_slider.png') as number;
  },
  get icon_smile_comment() {
    return require('../../../asset/images/icon_smile_comment.png') as number;
  },
  get icon_sns_blog() {
    return require('../../../asset/images/icon_sns_blog.png') as number;
  },
  get icon_sns_facebook() {
    return require('../../../asset/images/icon_sns_facebook.png') as number;
  },
  get icon_sns_insta() {
    return require('../../../asset/images/icon_sns_insta.png') as number;
  },
  // Reads icon_graphic_sorry.png and so shows the same picture as icon_graphic_sorry.
  get icon_sorry() {
    return require('../../../asset/images/icon_graphic_sorry.png') as number;
  },
  get icon_store() {
    return require('../../../asset/images/icon_store.png') as number;
  },
  get icon_store_dark() {
    return require('../../../asset/images/icon_store_dark.png') as number;
  },
  get icon_store_on() {
    return require('../../../asset/images/icon_store_on.png') as number;
  },
  get icon_stroke() {
    return require('../../../asset/images/icon_stroke.png') as number;
  },
  get icon_tag() {
    return require('../../../asset/images/icon_tag.png') as number;
  },
  get icon_tag_close() {
    return require('../../../asset/images/icon_tag_close.png') as number;
  },
  // Spelled with a capital J, unlike icon_timejump_pink_circle and icon_timejump_shadow. A search
  // that minds case finds only part of the group.
  get icon_timeJump_on() {
    return require('../../../asset/images/icon_timeJump_on.png') as number;
  },
  // time_bt_circle_l_pink reads this file, so the pink circle is shared across the two groups of
  // names.
  get icon_timejump_pink_circle() {
    return require('../../../asset/images/icon_timejump_pink_circle.png') as number;
  },
  get icon_timejump_shadow() {
    return require('../../../asset/images/icon_timejump_shadow.png') as number;
  },
  get icon_trend_block_text_triangle() {
    return require('../../../asset/images/icon_trend_block_text_triangle.png') as number;
  },
  get icon_trend_new_recruiting() {
    return require('../../../asset/images/icon_trend_new_recruiting.png') as number;
  },
  get icon_trend_recruiting() {
    return require('../../../asset/images/icon_trend_recruiting.png') as number;
  },
  get icon_trend_recruiting_cosmetic() {
    return require('../../../asset/images/icon_trend_recruiting_cosmetic.png') as number;
  },
  get icon_trend_sampling_tag() {
    return require('../../../asset/images/icon_trend_sampling_tag.png') as number;
  },
  get icon_trend_survey_cosmetic() {
    return require('../../../asset/images/icon_trend_survey_cosmetic.png') as number;
  },
  // Reads ic_8_triangle_bk.png; icon_trend_block_text_triangle is a separate file.
  get icon_triangle_black() {
    return require('../../../asset/images/ic_8_triangle_bk.png') as number;
  },
  get icon_view_less() {
    return require('../../../asset/images/icon_view_less.png') as number;
  },
  get icon_view_more() {
    return require('../../../asset/images/icon_view_more.png') as number;
  },
  get icon_w_check() {
    return require('../../../asset/images/icon_w_check.png') as number;
  },
  get icon_warn_small() {
    return require('../../../asset/images/icon_warn_small.png') as number;
  },
  get icon_y_check() {
    return require('../../../asset/images/icon_y_check.png') as number;
  },
  get id_img() {
    return require('../../../asset/images/id_img.png') as number;
  },
  get image_default_white() {
    return require('../../../asset/images/image_default_white.png') as number;
  },
  get image_white_gradient() {
    return require('../../../asset/images/image_white_gradient.png') as number;
  },
  get img_beautyProfile() {
    return require('../../../asset/images/img_beautyProfile.png') as number;
  },
  get img_beta_blue() {
    return require('../../../asset/images/img_beta_blue.png') as number;
  },
  get img_beta_white() {
    return require('../../../asset/images/img_beta_white.png') as number;
  },
  get img_check_event() {
    return require('../../../asset/images/img_check_event.png') as number;
  },
  get img_check_event_cosmeticMatch() {
    return require('../../../asset/images/img_check_event_cosmeticMatch.png') as number;
  },
  get img_check_event_faceMatch() {
    return require('../../../asset/images/img_check_event_faceMatch.png') as number;
  },
  get img_check_event_personalColor() {
    return require('../../../asset/images/img_check_event_personalColor.png') as number;
  },
  get img_check_event_skinMatch() {
    return require('../../../asset/images/img_check_event_skinMatch.png') as number;
  },
  get img_check_pink_28() {
    return require('../../../asset/images/img_check_pink_28.png') as number;
  },
  get img_contacts_access_modal() {
    return require('../../../asset/images/img_contacts_access_modal.png') as number;
  },
  get img_emo_index() {
    return require('../../../asset/images/img_emo_index.png') as number;
  },
  get img_event_coupon() {
    return require('../../../asset/images/img_event_coupon.png') as number;
  },
  get img_event_daily() {
    return require('../../../asset/images/img_event_daily.png') as number;
  },
  get img_event_new() {
    return require('../../../asset/images/img_event_new.png') as number;
  },
  get img_gradient_appliedGiveaway() {
    return require('../../../asset/images/img_gradient_appliedGiveaway.png') as number;
  },
  // The first number names the set and the second the page. Set 1 has nine pages and set 2 has
  // six, so a loop needs a limit for each set.
  get img_guide_1_1() {
    return require('../../../asset/images/img_guide_1_1.png') as number;
  },
  get img_guide_1_2() {
    return require('../../../asset/images/img_guide_1_2.png') as number;
  },
  get img_guide_1_3() {
    return require('../../../asset/images/img_guide_1_3.png') as number;
  },
  get img_guide_1_4() {
    return require('../../../asset/images/img_guide_1_4.png') as number;
  },
  get img_guide_1_5() {
    return require('../../../asset/images/img_guide_1_5.png') as number;
  },
  get img_guide_1_6() {
    return require('../../../asset/images/img_guide_1_6.png') as number;
  },
  get img_guide_1_7() {
    return require('../../../asset/images/img_guide_1_7.png') as number;
  },
  get img_guide_1_8() {
    return require('../../../asset/images/img_guide_1_8.png') as number;
  },
  get img_guide_1_9() {
    return require('../../../asset/images/img_guide_1_9.png') as number;
  },
  // Set 2 ends at img_guide_2_6. Counting to nine here as in set 1 would give undefined for pages
  // 7 to 9.
  get img_guide_2_1() {
    return require('../../../asset/images/img_guide_2_1.png') as number;
  },
  get img_guide_2_2() {
    return require('../../../asset/images/img_guide_2_2.png') as number;
  },
  get img_guide_2_3() {
    return require('../../../asset/images/img_guide_2_3.png') as number;
  },
  get img_guide_2_4() {
    return require('../../../asset/images/img_guide_2_4.png') as number;
  },
  get img_guide_2_5() {
    return require('../../../asset/images/img_guide_2_5.png') as number;
  },
  get img_guide_2_6() {
    return require('../../../asset/images/img_guide_2_6.png') as number;
  },
  get img_kakao_channel() {
    return require('../../../asset/images/img_kakao_channel.png') as number;
  },
  get img_list_gradient() {
    return require('../../../asset/images/img_list_gradient.png') as number;
  },
  // Separate from blue_img_loading and from the loading_ names, which give emo_100 pictures.
  get img_loading() {
    return require('../../../asset/images/img_loading.png') as number;
  },
  get img_match_board_bg() {
    return require('../../../asset/images/img_match_board_bg.png') as number;
  },
  get img_onBoarding_completed() {
    return require('../../../asset/images/img_onBoarding_completed.png') as number;
  },
  get img_pouch() {
    return require('../../../asset/images/img_pouch.png') as number;
  },
  get img_progress_big() {
    return require('../../../asset/images/img_progress_big.png') as number;
  },
  get img_progress_small() {
    return require('../../../asset/images/img_progress_small.png') as number;
  },
  // The last word tells this file from img_progress_small, which has neither suffix. The three
  // small forms and img_progress_big are four separate files.
  get img_progress_small_big() {
    return require('../../../asset/images/img_progress_small_big.png') as number;
  },
  get img_progress_small_small() {
    return require('../../../asset/images/img_progress_small_small.png') as number;
  },
  get img_trend() {
    return require('../../../asset/images/img_trend.png') as number;
  },
  get img_trend_survey() {
    return require('../../../asset/images/img_trend_survey.png') as number;
  },
  get img_vs() {
    return require('../../../asset/images/img_vs.png') as number;
  },
  get kakaoPay() {
    return require('../../../asset/images/kakaoPay.png') as number;
  },
  get label_freeDelivery() {
    return require('../../../asset/images/label_freeDelivery.png') as number;
  },
  get label_gift() {
    return require('../../../asset/images/label_gift.png') as number;
  },
  get label_only() {
    return require('../../../asset/images/label_only.png') as number;
  },
  get label_soldOut() {
    return require('../../../asset/images/label_soldOut.png') as number;
  },
  get light_quorvel() {
    return require('../../../asset/images/light_quorvel.png') as number;
  },
  get lightning() {
    return require('../../../asset/images/lightning.png') as number;
  },
  // Reads emo_100_baby.png. Once either name has been read, the other costs no second load,
  // because the module behind the file has already run.
  get loading_baby() {
    return require('../../../asset/images/emo_100_baby.png') as number;
  },
  // Reads emo_100_color.png, the file that emo_100_palette also gives.
  get loading_color() {
    return require('../../../asset/images/emo_100_color.png') as number;
  },
  // Reads emo_100_complex.png. To give a loading screen its own drawing, change the path here and
  // leave the emo_100 entry alone.
  get loading_complex() {
    return require('../../../asset/images/emo_100_complex.png') as number;
  },
  // Reads emo_100_favproduct.png; the ending of both names must be written without an underscore
  // between fav and product.
  get loading_favproduct() {
    return require('../../../asset/images/emo_100_favproduct.png') as number;
  },
  // Reads emo_100_skintype.png and closes the loading group, whose five entries have no files of
  // their own.
  get loading_skintype() {
    return require('../../../asset/images/emo_100_skintype.png') as number;
  },
  get logo_pink() {
    return require('../../../asset/images/logo_pink.png') as number;
  },
  get matching_deal_btn_large() {
    return require('../../../asset/images/matching_deal_btn_large.png') as number;
  },
  get matching_deal_icon() {
    return require('../../../asset/images/matching_deal_icon.png') as number;
  },
  get matching_discount_home_bg() {
    return require('../../../asset/images/matching_discount_home_bg.png') as number;
  },
  // Numbered from 1 to 4. To cycle with a running counter i, use i % 4 + 1: a counter of 4 leads
  // back to picture 1, where i % 4 alone would ask for a picture 0.
  get matching_dynamic_img_1() {
    return require('../../../asset/images/matching_dynamic_img_1.png') as number;
  },
  get matching_dynamic_img_2() {
    return require('../../../asset/images/matching_dynamic_img_2.png') as number;
  },
  get matching_dynamic_img_3() {
    return require('../../../asset/images/matching_dynamic_img_3.png') as number;
  },
  get matching_dynamic_img_4() {
    return require('../../../asset/images/matching_dynamic_img_4.png') as number;
  },
  get matching_reload() {
    return require('../../../asset/images/matching_reload.png') as number;
  },
  get maxDiscount_off() {
    return require('../../../asset/images/maxDiscount_off.png') as number;
  },
  get maxDiscount_on() {
    return require('../../../asset/images/maxDiscount_on.png') as number;
  },
  // A single entry with a fixed 2; getImage('mission_img_small_1') gives undefined.
  get mission_img_small_2() {
    return require('../../../asset/images/mission_img_small_2.png') as number;
  },
  get newUser_image_popup() {
    return require('../../../asset/images/newUser_image_popup.png') as number;
  },
  get new_video_tooltip() {
    return require('../../../asset/images/new_video_tooltip.png') as number;
  },
  get next_left() {
    return require('../../../asset/images/next_left.png') as number;
  },
  // Not the picture of default_profile, so the two fallbacks for a missing portrait can look
  // different.
  get no_profile() {
    return require('../../../asset/images/no_profile.png') as number;
  },
  // The white badges are read through imageFonts.number_w_mont, which adds the number to the name:
  // 1 gives this entry.
  get number_w_mont_1() {
    return require('../../../asset/images/number_w_mont_1.png') as number;
  },
  // Stands before 2 because names are sorted as text. Lookup by name doesn't depend on the order,
  // but a list made from Object.keys would run 1, 10, 2.
  get number_w_mont_10() {
    return require('../../../asset/images/number_w_mont_10.png') as number;
  },
  get number_w_mont_2() {
    return require('../../../asset/images/number_w_mont_2.png') as number;
  },
  get number_w_mont_3() {
    return require('../../../asset/images/number_w_mont_3.png') as number;
  },
  get number_w_mont_4() {
    return require('../../../asset/images/number_w_mont_4.png') as number;
  },
  get number_w_mont_5() {
    return require('../../../asset/images/number_w_mont_5.png') as number;
  },
  get number_w_mont_6() {
    return require('../../../asset/images/number_w_mont_6.png') as number;
  },
  get number_w_mont_7() {
    return require('../../../asset/images/number_w_mont_7.png') as number;
  },
  get number_w_mont_8() {
    return require('../../../asset/images/number_w_mont_8.png') as number;
  },
  // The last in the text order but not the highest number, which is 10. Take the range from the
  // numbers and not from the position in this object.
  get number_w_mont_9() {
    return require('../../../asset/images/number_w_mont_9.png') as number;
  },
  // The yellow badges mirror the white ones number for number, so a caller can change the colour
  // and keep the number.
  get number_y_mont_1() {
    return require('../../../asset/images/number_y_mont_1.png') as number;
  },
  // The upper end of the range: imageFonts.number_y_mont(10) gives this picture, while 0, 11 or
  // 1.5 build names without an entry and give undefined.
  get number_y_mont_10() {
    return require('../../../asset/images/number_y_mont_10.png') as number;
  },
  get number_y_mont_2() {
    return require('../../../asset/images/number_y_mont_2.png') as number;
  },
  get number_y_mont_3() {
    return require('../../../asset/images/number_y_mont_3.png') as number;
  },
  get number_y_mont_4() {
    return require('../../../asset/images/number_y_mont_4.png') as number;
  },
  get number_y_mont_5() {
    return require('../../../asset/images/number_y_mont_5.png') as number;
  },
  get number_y_mont_6() {
    return require('../../../asset/images/number_y_mont_6.png') as number;
  },
  get number_y_mont_7() {
    return require('../../../asset/images/number_y_mont_7.png') as number;
  },
  get number_y_mont_8() {
    return require('../../../asset/images/number_y_mont_8.png') as number;
  },
  get number_y_mont_9() {
    return require('../../../asset/images/number_y_mont_9.png') as number;
  },
  get onSale() {
    return require('../../../asset/images/onSale.png') as number;
  },
  get past_deal_banner() {
    return require('../../../asset/images/past_deal_banner.png') as number;
  },
  get payco_logo() {
    return require('../../../asset/images/payco_logo.png') as number;
  },
  get pcolor_guide() {
    return require('../../../asset/images/pcolor_guide.png') as number;
  },
  // Three steps, counted from 1. A fourth step would need an entry here before getImage could find
  // it.
  get personalColorLoading_1() {
    return require('../../../asset/images/personalColorLoading_1.png') as number;
  },
  get personalColorLoading_2() {
    return require('../../../asset/images/personalColorLoading_2.png') as number;
  },
  get personalColorLoading_3() {
    return require('../../../asset/images/personalColorLoading_3.png') as number;
  },
  // A different file from personal_color_matching_icon, in the same way as the face and cosmetic
  // icons have two spellings with two files.
  get personalColorMatch_icon() {
    return require('../../../asset/images/personalColorMatch_icon.png') as number;
  },
  get personalColor_prologue_background() {
    return require('../../../asset/images/personalColor_prologue_background.png') as number;
  },
  get personalColor_prologue_title() {
    return require('../../../asset/images/personalColor_prologue_title.png') as number;
  },
  get personalColor_updating_icon() {
    return require('../../../asset/images/personalColor_updating_icon.png') as number;
  },
  // Belongs with cosmetic_matching_icon and face_matching_icon in its spelling;
  // personalColorMatch_icon follows the other pattern.
  get personal_color_matching_icon() {
    return require('../../../asset/images/personal_color_matching_icon.png') as number;
  },
  // Reads gnb_new.png, so the mark under this name changes with gnb_new. ic_etc_new is a separate
  // file.
  get pink_new() {
    return require('../../../asset/images/gnb_new.png') as number;
  },
  get plus_go_round() {
    return require('../../../asset/images/plus_go_round.png') as number;
  },
  get popup_cosmeticInfo() {
    return require('../../../asset/images/popup_cosmeticInfo.png') as number;
  },
  get popup_go_pouch() {
    return require('../../../asset/images/popup_go_pouch.png') as number;
  },
  get popup_quest_complete() {
    return require('../../../asset/images/popup_quest_complete.png') as number;
  },
  get productReview() {
    return require('../../../asset/images/productReview.png') as number;
  },
  get qivLogo() {
    return require('../../../asset/images/qivLogo.png') as number;
  },
  get qiv_coin_1() {
    return require('../../../asset/images/qiv_coin_1.png') as number;
  },
  get quick_beauty() {
    return require('../../../asset/images/quick_beauty.png') as number;
  },
  get quick_event() {
    return require('../../../asset/images/quick_event.png') as number;
  },
  // Reads check_20_unselected.png, the picture of an empty checkbox, so the two kinds of control
  // can't be told apart by their resting state.
  get radio_button_default() {
    return require('../../../asset/images/check_20_unselected.png') as number;
  },
  get rankPersonalColor() {
    return require('../../../asset/images/rankPersonalColor.png') as number;
  },
  // The stickers are numbered 1 and 2, while rankPersonalColor without a suffix is a picture of
  // its own and not a sticker 0.
  get rankPersonalColorSticker_1() {
    return require('../../../asset/images/rankPersonalColorSticker_1.png') as number;
  },
  get rankPersonalColorSticker_2() {
    return require('../../../asset/images/rankPersonalColorSticker_2.png') as number;
  },
  get rankTutorial_1() {
    return require('../../../asset/images/rankTutorial_1.png') as number;
  },
  get rankTutorial_2() {
    return require('../../../asset/images/rankTutorial_2.png') as number;
  },
  // Reads emoticon_100_thumbsup.png, not an enlarged ic_24_reaction_on_new.png, so the small and
  // the big thumb are changed separately.
  get reaction_on_big() {
    return require('../../../asset/images/emoticon_100_thumbsup.png') as number;
  },
  get recommed_emoticon() {
    return require('../../../asset/images/recommed_emoticon.png') as number;
  },
  get rectangle_shadow() {
    return require('../../../asset/images/rectangle_shadow.png') as number;
  },
  get refresh_gradient() {
    return require('../../../asset/images/refresh_gradient.png') as number;
  },
  get reviewPointNotice() {
    return require('../../../asset/images/reviewPointNotice.png') as number;
  },
  // A file apart from icon_rozoza_review_gray_star; the yellow star next to it is likewise apart
  // from icon_rozoza_review_yellow_star.
  get review_ic_gray_star() {
    return require('../../../asset/images/review_ic_gray_star.png') as number;
  },
  get review_ic_yellow_star() {
    return require('../../../asset/images/review_ic_yellow_star.png') as number;
  },
  get review_tooltip_center() {
    return require('../../../asset/images/review_tooltip_center.png') as number;
  },
  get rotation_1() {
    return require('../../../asset/images/rotation_1.png') as number;
  },
  get section_paper() {
    return require('../../../asset/images/section_paper.png') as number;
  },
  get shop_cart() {
    return require('../../../asset/images/shop_cart.png') as number;
  },
  // The number has two digits and starts at 00. For a step n from 0 to 7 the name is skinIntro_0
  // plus n; skinIntro_3 without the zero gives undefined.
  get skinIntro_00() {
    return require('../../../asset/images/skinIntro_00.png') as number;
  },
  get skinIntro_01() {
    return require('../../../asset/images/skinIntro_01.png') as number;
  },
  get skinIntro_02() {
    return require('../../../asset/images/skinIntro_02.png') as number;
  },
  get skinIntro_03() {
    return require('../../../asset/images/skinIntro_03.png') as number;
  },
  get skinIntro_04() {
    return require('../../../asset/images/skinIntro_04.png') as number;
  },
  get skinIntro_05() {
    return require('../../../asset/images/skinIntro_05.png') as number;
  },
  get skinIntro_06() {
    return require('../../../asset/images/skinIntro_06.png') as number;
  },
  // Step 07 is the last, which makes eight pictures in all when 00 is counted.
  get skinIntro_07() {
    return require('../../../asset/images/skinIntro_07.png') as number;
  },
  get skinMatching_guide_face() {
    return require('../../../asset/images/skinMatching_guide_face.png') as number;
  },
  get skin_icon() {
    return require('../../../asset/images/skin_icon.png') as number;
  },
  // Its suffix is fixed: neither skin_matching_icon nor a number 1 has an entry.
  get skin_matching_icon_2() {
    return require('../../../asset/images/skin_matching_icon_2.png') as number;
  },
  // The numbers in this group are 8 apart, from 7 to 63, and a value in between finds nothing:
  // getImage('skinmatching_16') gives undefined.
  get skinmatching_15() {
    return require('../../../asset/images/skinmatching_15.png') as number;
  },
  get skinmatching_23() {
    return require('../../../asset/images/skinmatching_23.png') as number;
  },
  get skinmatching_31() {
    return require('../../../asset/images/skinmatching_31.png') as number;
  },
  get skinmatching_39() {
    return require('../../../asset/images/skinmatching_39.png') as number;
  },
  get skinmatching_47() {
    return require('../../../asset/images/skinmatching_47.png') as number;
  },
  get skinmatching_55() {
    return require('../../../asset/images/skinmatching_55.png') as number;
  },
  get skinmatching_63() {
    return require('../../../asset/images/skinmatching_63.png') as number;
  },
  // The lowest number comes after 63 because the names are sorted as text. Written without a
  // leading zero, unlike the skinIntro names.
  get skinmatching_7() {
    return require('../../../asset/images/skinmatching_7.png') as number;
  },
  get skinmatching_bg() {
    return require('../../../asset/images/skinmatching_bg.png') as number;
  },
  get splash_bg() {
    return require('../../../asset/images/splash_bg.png') as number;
  },
  get tag_big_sampling() {
    return require('../../../asset/images/tag_big_sampling.png') as number;
  },
  get tag_big_survey() {
    return require('../../../asset/images/tag_big_survey.png') as number;
  },
  get time_bt_circle_l() {
    return require('../../../asset/images/time_bt_circle_l.png') as number;
  },
  // Reads icon_timejump_pink_circle.png, while time_bt_circle_l has its own file. A new shape for
  // the large circle has to be drawn in both.
  get time_bt_circle_l_pink() {
    return require('../../../asset/images/icon_timejump_pink_circle.png') as number;
  },
  get time_bt_circle_m() {
    return require('../../../asset/images/time_bt_circle_m.png') as number;
  },
  get time_ic_12() {
    return require('../../../asset/images/time_ic_12.png') as number;
  },
  get toast_2() {
    return require('../../../asset/images/toast_2.png') as number;
  },
  get tooltip_follow_v2() {
    return require('../../../asset/images/tooltip_follow_v2.png') as number;
  },
  get tooltip_share_cosmetics_uri() {
    return require('../../../asset/images/tooltip_share_cosmetics_uri.png') as number;
  },
  get updateCouponLabel() {
    return require('../../../asset/images/updateCouponLabel.png') as number;
  },
  get vector1() {
    return require('../../../asset/images/vector1.png') as number;
  },
  get video_timejump_tooltip() {
    return require('../../../asset/images/video_timejump_tooltip.png') as number;
  },
  get wait_result() {
    return require('../../../asset/images/wait_result.png') as number;
  },
  get warning_sign() {
    return require('../../../asset/images/warning_sign.png') as number;
  },
  // Has its own file, unlike fire_on_big and reaction_on_big, which read emoticon_100 pictures.
  // Reading all values of this object, for instance by spreading it, would run each getter down to
  // this one and undo the late loading.
  get zzim_on_big() {
    return require('../../../asset/images/zzim_on_big.png') as number;
  },
};

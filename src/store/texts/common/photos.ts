/** Picking photos and the permissions that it needs. */
export const photos = {
  'photoPicker/photo': '사진 {{place}}',
  albumPermission: '사진을 고르려면 앨범 접근을 허용해 주세요.',
  'permission/camera/title': '사진 접근을 허용해 주세요',
  'permission/camera/note': '설정에서 사진과 카메라 권한을 켜면 사진을 올릴 수 있어요.',
  'permission/gotoSetting': '설정으로 가기',

  'album/allPhoto': '전체 사진',
  'rozozaReview/photoPicker': '사진 선택',
  'rozozaReview/maxLimitToastMsg': '사진은 10장까지 고를 수 있어요',
  'myQiv/maxImgSize': '20MB보다 작은 사진을 골라 주세요',
  'upload/commerce/limitImage': '12MB보다 작은 사진을 골라 주세요',
  'feed/picker/alert': '사진을 불러오지 못했어요',
  'feed/alert/retry': '다시 시도해 주세요.',
  startUpload: '사진을 올리고 있어요',
  'feedWriter/late/sending': '사진을 보내고 있어요. 끝날 때까지 앱을 닫지 마세요.',
  'feedWriter/late/resend': '다시 올리기',
};

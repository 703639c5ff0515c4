/**
 * Korean labels of a player's controls; {{rate}} is filled by name, so `t` needs a record for it.
 */
export const players = {
  'player/play': '재생',
  'player/pause': '일시정지',
  'player/back': '10초 뒤로',
  'player/forward': '10초 앞으로',
  'player/mute': '소리 끄기',
  'player/unmute': '소리 켜기',
  'player/close': '영상 닫기',
  'player/position': '재생 위치',
  'player/speed': '{{rate}}배속',
  'player/enterFullscreen': '전체 화면으로 보기',
  'player/exitFullscreen': '전체 화면 끝내기',
};

/** The computer's own camera; nothing where there is none or it may not be used. */
export async function openLens(facingMode: 'user' | 'environment' = 'user') {
  try {
    return await navigator.mediaDevices.getUserMedia({ video: { width: 1280, height: 960, facingMode } });
  } catch {
    return undefined;
  }
}

export const closeLens = (lens: MediaStream | undefined) =>
  lens?.getTracks().forEach((track) => track.stop());

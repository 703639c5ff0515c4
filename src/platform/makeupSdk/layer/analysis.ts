import type { SkinFeature, SkinReport } from './contract';
import { facePoints, mean, type FacePoint } from './face';
import type { Pixels } from './png';

// Plain measures of a photo, the same for the same photo. They are no diagnosis.

/** How a pixel differs from the skin around it. */
interface Contrast {
  redder: number;
  darker: number;
  /** Than both what lies above and what lies below. */
  furrow: number;
  /** From its next neighbour. */
  grain: number;
}

interface Measure {
  finds: (contrast: Contrast) => boolean;
  /** The share of the skin at which half of the points are lost. */
  half: number;
  mark: [red: number, green: number, blue: number];
}

const measures: Record<SkinFeature, Measure> = {
  acne: { finds: ({ redder }) => redder > 5, half: 0.012, mark: [255, 60, 90] },
  texture: { finds: ({ grain }) => grain > 4, half: 0.06, mark: [150, 90, 255] },
  age_spot: { finds: ({ darker, redder }) => darker > 10 && redder <= 5, half: 0.02, mark: [35, 179, 255] },
  // Dry skin shines in patches.
  moisture: { finds: ({ darker }) => darker < -3, half: 0.1, mark: [255, 255, 255] },
  wrinkle: { finds: ({ furrow }) => furrow > 6, half: 0.03, mark: [30, 200, 140] },
};

export type Analysis = (SkinReport & { found: number[] })[];

/** Nothing for a picture with too little skin in the guide. */
export function analyse(picture: Pixels): Analysis | undefined {
  const { width, height } = picture;
  const points = facePoints(picture);
  const skin = new Map<number, FacePoint>();
  for (const point of points) if (point.isSkin) skin.set(point.at, point);

  const reach = Math.ceil(height / 90);
  const steps = [-width, width, -1, 1].map((step) => step * reach);
  const contrasts: (Contrast & { at: number })[] = [];
  for (const { at, light, redness } of skin.values()) {
    const around = steps.flatMap((step) => skin.get(at + step) ?? []);
    const [above, below] = around;
    // Next to eyes, hair and lips everything differs.
    if (!above || !below || around.length < steps.length) continue;
    contrasts.push({
      at,
      redder: redness - mean(around.map((point) => point.redness)),
      darker: mean(around.map((point) => point.light)) - light,
      furrow: Math.min(above.light, below.light) - light,
      grain: Math.abs(light - (skin.get(at + 1)?.light ?? light)),
    });
  }
  if (contrasts.length < points.length / 5) return undefined;

  return (Object.keys(measures) as SkinFeature[]).map((feature) => {
    const { finds, half } = measures[feature];
    const found = contrasts.filter(finds).map(({ at }) => at);
    return { feature, found, score: Math.round((100 * half) / (half + found.length / contrasts.length)) };
  });
}

/** The picture with what was found of these features painted over. */
export function markFindings(picture: Pixels, analysis: Analysis, features: SkinFeature[]): Pixels {
  const data = picture.data.slice();
  for (const { feature, found } of analysis) {
    if (!features.includes(feature)) continue;
    for (const at of found) data.set(measures[feature].mark, at * 3);
  }
  return { ...picture, data };
}

export function overallOf(reports: SkinReport[]) {
  const overallScore = Math.round(mean(reports.map(({ score }) => score)));
  return { overallScore, skinAge: Math.round(60 - overallScore * 0.42) };
}

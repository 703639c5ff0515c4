/**
 * Korean names of the skin concerns, and a phrase with a placeholder.
 */
export const texts = {
  acne: '트러블',
  spots: '잡티',
  elasticity: '탄력',
  'skinMatching/result/concernType': '{0} 고민형',
};

export type { CarouselRef, CarouselRenderItemInfo } from 'react-native-reanimated-carousel';
export { Carousel, type CarouselProps } from './Carousel';
export { PageDots } from './PageDots';

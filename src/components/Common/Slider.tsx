import BareSlider, { type SliderProps } from '@react-native-community/slider';
import { View } from 'react-native';
import { sliderHandle } from '@/platform/sliderHandle';
import type { SliderHandle } from '@/platform/sliderHandle.types';

type Props = Omit<SliderProps, 'step'> & { handle: SliderHandle; step?: number };

/** The library's slider is for fingers only: what it offers a screen reader cannot be moved on an iPhone. */
export const Slider = ({ handle, ...slider }: Props) => (
  <View {...sliderHandle(handle)}>
    <View aria-hidden>
      <BareSlider tapToSeek {...slider} />
    </View>
  </View>
);

/*
 * An IconButton with a fixed cross, whose spoken label takes in the words it stands beside, so
 * that several in a list can be told apart.
 */
import type { ComponentProps } from 'react';
import { Translation } from '@/locales';
import { arrangeString } from '@/locales/placeholders';
import { IconButton } from './IconButton';

type Props = Pick<ComponentProps<typeof IconButton>, 'onPress' | 'size' | 'style'> & { of: string };

/** The cross beside something that the person wrote. */
export const RemoveButton = ({ of: words, size = 20, ...button }: Props) => (
  <IconButton
    {...button}
    icon="close"
    size={size}
    label={arrangeString(Translation('components_Common_Pages_OwnItems_1'), words)}
  />
);

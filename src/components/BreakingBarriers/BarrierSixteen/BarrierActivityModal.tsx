import { useState } from 'react';
import { AlertModal } from '@/components/Common/Dialog';
import { AppTextInput } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { Themes } from '@/theme';
import { ACTIVITIES, useActivities } from './activities';

const words = numberedTexts('components_Common_BreakingBarriers_BarrierActivityModal_BarrierActivityModal_');

interface Props {
  activityNumber: number;
  onAdd: () => void;
  /** Nobody is held in the box: whoever needs something else of the app just now can get out. */
  onCancel: () => void;
}

/** Asks for one activity, and stores it as it is typed. It begins with the earlier one, which Cancel puts back. */
export const BarrierActivityModal = ({ activityNumber, onAdd, onCancel }: Props) => {
  const { activities, write } = useActivities();
  const typed = activities[activityNumber - 1] ?? '';
  const [earlier, setEarlier] = useState<string>();
  const cancel = () => {
    if (earlier !== undefined) write(activityNumber, earlier);
    onCancel();
  };
  const name = `${words(1)} ${activityNumber}/${ACTIVITIES}`;
  return (
    <AlertModal
      isVisible
      title={words(2)}
      message={name}
      buttonsArray={[
        {
          text: Translation('component_key_ADD'),
          color: Themes.BREAKING_BARRIERS.MAIN_COLOR,
          disabled: typed === '',
          onPress: onAdd,
        },
        { text: Translation('component_key_CANCEL'), onPress: cancel },
      ]}
    >
      <AppTextInput
        multiline
        label={name}
        placeholder={Translation('component_key_WRITE_HERE')}
        value={typed}
        accent={Themes.BREAKING_BARRIERS.MAIN_COLOR}
        onChange={(now) => {
          setEarlier(earlier ?? typed);
          write(activityNumber, now);
        }}
      />
    </AlertModal>
  );
};

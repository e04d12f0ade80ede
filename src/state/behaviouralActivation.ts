import { selfHelpJoins, selfHelpRows, selfHelpState, type SelfHelpLevel, type SelfHelpResponse } from './selfHelp';
import { changeAt, sliceFromRows } from './slice';

export const initialBehaviouralActivationState = selfHelpState({}, { reminder: '' });

export const behaviouralActivation = sliceFromRows(
  initialBehaviouralActivationState,
  [
    ...selfHelpRows('BA'),
    {
      // The plan is saved whole: laid over the old one, it would keep the activities that were taken out.
      type: 'BA_REPLACE_RESPONSES',
      creator: 'replaceResponses',
      fields: ['level', 'response'],
      change: (slice, level: SelfHelpLevel, response: Record<string, SelfHelpResponse>) =>
        changeAt(slice, `${level}.responses`, () => response),
      synced: true,
    },
  ],
  selfHelpJoins,
);

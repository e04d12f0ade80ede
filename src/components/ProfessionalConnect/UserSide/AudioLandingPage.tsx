/*
 * Leads a member to recording a voice message through up to three steps: an invitation, a page for
 * preparing phrases, and a last page before the recorder. No step here leads to the script page,
 * so it is entered through `start`; its Next saves the phrases and goes on to the ready page. Both
 * buttons that leave for a screen with a recorder first pass through the question about the
 * microphone.
 */
import { Fragment } from 'react';
import { AudioLandingPageImage } from '@/assets/images/ProfessionalConnect/AudioLandingPageImage';
import type { Therapist } from '@/backend/protocol';
import { Art, Band, OwnItems, Pages, Paragraph, Title, type Steps } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { Colors } from '@/theme';
import { useWhileInSight } from '../Client/useWhileInSight';
import { ACCENT } from '../look';
import { withMicrophone } from '../Recorder/microphone';
import { script, scriptSections, type Script } from '../Recorder/SupportScript';
import { invitationText, readyText, scriptText } from '../texts';

type Step = 'invitation' | 'script' | 'ready';
/**
 * Beside the lines of a section stands the text still in its field, so `initiate` goes with
 * `initiateTyped`. The typed entries are optional because the default script has none.
 */
type Values = Script & Partial<Record<`${keyof Script}Typed`, string>>;

export interface AudioLandingInputs {
  start?: Step;
  /**
   * Handed on unchanged to the recording page from the ready step; the invitation does not use it.
   */
  partialTherapistData?: Therapist;
}

/** The way to a first voice message. The invitation leads straight to the chat, past the two pages for preparing. */
export const AudioLandingPage = ({ start = 'invitation', partialTherapistData }: AudioLandingInputs) => {
  const whileInSight = useWhileInSight();
  // Makes a button handler out of a move. The answer about the microphone comes later, when the
  // member may have gone elsewhere, so the move goes through `whileInSight` instead of being run
  // directly. After a refusal `withMicrophone` shows its alert and the move is not made.
  const onceAllowed = (move: () => void) => () => void withMicrophone(() => whileInSight(move));

  const steps: Steps<Step, Values> = {
    invitation: {
      content: (
        <>
          <Art of={AudioLandingPageImage} size="large" line={56} />
          <Title>{invitationText(1)}</Title>
          <Paragraph>{invitationText(3)}</Paragraph>
        </>
      ),
      buttons: [
        {
          text: Translation('component_key_GET_STARTED'),
          way: onceAllowed(() => router.push(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_CHAT_SCREEN)),
        },
      ],
    },
    script: {
      fromTop: true,
      // A function, as `OwnItems` needs the page to reach the values under both of its names.
      content: (page) => (
        <>
          <Title>{scriptText(16)}</Title>
          <Paragraph>{scriptText(17)}</Paragraph>
          {scriptSections.map(({ name, title, heading }) => (
            <Fragment key={name}>
              <Band color={Colors.FRENCH_PASS}>{`${title}: ${heading}`}</Band>
              <OwnItems
                page={page}
                name={name}
                typing={`${name}Typed`}
                label={heading}
                placeholder={Translation('component_key_START_TYPING')}
              />
            </Fragment>
          ))}
        </>
      ),
      // Saving has to happen before the recording page opens, since `SupportScript` reads its
      // lines from this draft.
      next: ({ values }) => {
        // With what was typed and not added, which waits in its field.
        script.set(values);
        return { step: 'ready' };
      },
    },
    ready: {
      content: (
        <>
          <Art of={AudioLandingPageImage} />
          <Paragraph>{readyText(1)}</Paragraph>
        </>
      ),
      buttons: [
        {
          text: readyText(2),
          way: onceAllowed(() =>
            router.push(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_RECORD_SCREEN, { partialTherapistData }),
          ),
        },
      ],
    },
  };

  // Starts from the draft, so phrases kept on an earlier visit are there again instead of the
  // defaults.
  return <Pages steps={steps} start={start} values={script.get()} color={ACCENT} />;
};

/*
 * Shows the sign-in texts and one link in a sheet while the caller keeps isVisible true; the
 * component holds no state, so closing happens when the caller answers onClose by turning
 * isVisible off.
 */
import { HtmlText } from '@/components/Common/HtmlText';
import { Sheet } from '@/components/Common/Sheet';
import { LinkButton } from '@/components/Common/Tap';
import { openLink } from '@/platform/links';
import { NEED_TO_SIGN_IN_MODAL } from './texts';

export const SignInNotice = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => {
  const { title, HTMLContent, linkText, linkURL } = NEED_TO_SIGN_IN_MODAL;
  if (!isVisible) return null;
  return (
    <Sheet atFoot title={title} onClose={onClose}>
      <HtmlText html={HTMLContent} />
      <LinkButton text={linkText} onPress={() => void openLink(linkURL)} />
    </Sheet>
  );
};

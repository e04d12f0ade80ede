/*
 * Lays out a single page of information: a picture, the first way with the notice about
 * emergencies, the word between the two, and then the second way with an address to write to. It
 * loads nothing and keeps no state; the words come from the texts and the address from the
 * configuration.
 */
import { View } from 'react-native';
import { PcPotatoes } from '@/assets/images/ProfessionalConnect/PcPotatoes';
import { HtmlText } from '@/components/Common/HtmlText';
import { openOutside } from '@/components/Common/openOutside';
import { Art, Title } from '@/components/Common/Pages';
import { ScrollPage } from '@/components/Common/Screen';
import { LinkButton } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { config } from '@/config';
import { Translation } from '@/locales';
import { Colors, surface, text } from '@/theme';
import { NotForEmergencies } from './Conversation/notices';
import { look } from './look';
import { informationText } from './texts';

/**
 * Can be empty in the configuration. The address and the sentence that introduces it are then left
 * out together, while the rest of the page stays as it is.
 */
const { contactEmail } = config;

/** Two ways to a professional, for whoever comes from a report. */
export const ProfessionalConnect = () => (
  <ScrollPage contentContainerStyle={[look.page, surface.padded]}>
    <Art of={PcPotatoes} line={17} />
    <HtmlText html={informationText(1)} />
    <NotForEmergencies />
    <Title>{Translation('connect_or')}</Title>
    <HtmlText html={informationText(2)} />
    <AppText style={text.small}>{informationText(4)}</AppText>
    {contactEmail && (
      <View>
        <AppText>{informationText(3)}</AppText>
        <LinkButton
          text={contactEmail}
          color={Colors.MEDIUM_ORCHID}
          onPress={() => void openOutside(`mailto:${contactEmail}`)}
        />
      </View>
    )}
  </ScrollPage>
);

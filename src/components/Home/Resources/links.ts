/*
 * Turns a table of text numbers and addresses into sections of links, with a disclaimer beside
 * them. The rows hold numbers instead of words; the map at the end looks the words up through text
 * and gives sections and links their ids. This happens once, at load.
 */
import { TELE_MANAS, callAddress } from '@/components/Common/Text';
import { numberedTexts, type NumberOf } from '@/locales/numberedTexts';

/**
 * link_id is the position within the section and starts at 0 in each one, so it identifies a link
 * only together with sec_id.
 */
type ExternalLink = { link_id: number; title: string; description: string; link: string };
type ExternalLinkSection = { sec_id: number; section: string; links: ExternalLink[] };

/**
 * The numbers need not follow the order on the page: title 13 stands before 12, and 12 takes 45 as
 * its description. Texts 43 and 44 are the disclaimer's.
 */
const text = numberedTexts('components_Home_ResourcesPage_ExternalLinksResourcePage_ExternalLinks_data_');
type Text = NumberOf<typeof text>;

/**
 * A row may leave out its description; the finished link then holds an empty string, so whoever
 * reads it need not expect undefined.
 */
type LinkRow = { title: Text; description?: Text; link: string };

/**
 * Texts by their number. Only home pages and pages on a whole topic of bodies that have kept them for years:
 * nobody in distress should meet a page that is gone.
 */
const sections: { section: Text; links: LinkRow[] }[] = [
  {
    section: 1,
    links: [
      { title: 2, link: 'https://www.who.int/health-topics/mental-health' },
      { title: 3, description: 4, link: 'https://nimhans.ac.in/' },
      { title: 5, description: 6, link: 'https://www.nimh.nih.gov/health/topics' },
    ],
  },
  {
    section: 7,
    links: [
      { title: 8, link: 'https://www.who.int/news-room/fact-sheets/detail/depression' },
      { title: 9, description: 10, link: 'https://www.who.int/news-room/fact-sheets/detail/anxiety-disorders' },
    ],
  },
  {
    section: 11,
    links: [
      { title: 13, description: 14, link: callAddress(TELE_MANAS) },
      { title: 12, description: 45, link: 'https://www.who.int/health-topics/suicide' },
    ],
  },
  {
    section: 15,
    links: [
      { title: 16, link: 'https://www.who.int/news-room/fact-sheets/detail/mental-disorders' },
      { title: 17, link: 'https://www.seemescotland.org/' },
      { title: 18, link: 'https://www.who.int/campaigns/world-mental-health-day' },
    ],
  },
  {
    section: 19,
    links: [
      {
        title: 20,
        description: 21,
        link: 'https://www.nhs.uk/mental-health/self-help/tips-and-support/mindfulness/',
      },
      { title: 22, description: 23, link: 'https://medlineplus.gov/languages/languages.html' },
      { title: 24, description: 25, link: 'https://www.nhs.uk/every-mind-matters/' },
      { title: 26, link: 'https://medlineplus.gov/healthysleep.html' },
      { title: 27, link: 'https://www.who.int/health-topics/physical-activity' },
      { title: 28, description: 29, link: 'https://www.who.int/publications/i/item/9789240003927' },
      { title: 30, description: 31, link: 'https://www.beyondblue.org.au/' },
      {
        title: 32,
        description: 33,
        link: 'https://www.nimh.nih.gov/health/topics/caring-for-your-mental-health',
      },
      {
        title: 34,
        description: 35,
        link: 'https://www.uclahealth.org/programs/uclamindful/free-guided-meditations',
      },
    ],
  },
  {
    section: 36,
    links: [
      { title: 37, description: 38, link: 'https://medlineplus.gov/caregivers.html' },
      { title: 39, description: 40, link: 'https://www.unicef.org/parenting/mental-health' },
      { title: 41, description: 42, link: 'https://icallhelpline.org/' },
    ],
  },
];

/**
 * Ids are positions, so inserting or moving a row renumbers those after it. The section with text
 * 11 is third and gets sec_id 2; its first link, title 13 with description 14, gets link_id 0 and
 * a call address in place of a web page.
 */
export const externalLinksContent: ExternalLinkSection[] = sections.map(({ section, links }, sec_id) => ({
  sec_id,
  section: text(section),
  links: links.map(({ title, description, link }, link_id) => ({
    link_id,
    title: text(title),
    description: description ? text(description) : '',
    link,
  })),
}));

export const disclaimerContent = { title: text(43), description: text(44) };

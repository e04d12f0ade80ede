import type { WordSearchName } from '../../../src/backend/wordSearch';

interface Puzzle {
  words: readonly string[];
  /** Read when the last word is found. */
  solved: string;
}

export interface Wording extends Record<WordSearchName, Puzzle> {
  title: string;
  howTo: string;
  /**
   * What fills the cells between the words: letters that spell nothing rude, sad or frightening, in any direction.
   * Whoever changes them or a word reads the whole grid again.
   */
  filler: string;
}

export const wordings = {
  'en-in': {
    title: 'Word search',
    howTo: 'Slide over a word, or tap its first and last letter.',
    filler: 'WLRZKVNH',
    negative: {
      words: ['USELESS', 'BURDEN', 'CRAZY', 'WEAK', 'LAZY', 'MAD'],
      solved: 'All crossed out. None of them is you.',
    },
    positive: {
      words: ['CAPABLE', 'STRONG', 'HONEST', 'BRAVE', 'HUMAN', 'WISE'],
      solved: 'You found them all. These are yours to keep.',
    },
  },
  hi: {
    title: 'शब्द खोजें',
    howTo: 'शब्द पर उँगली फेरें, या उसके पहले और आख़िरी अक्षर पर टैप करें।',
    filler: 'चैनौकौयूथैघेथोठौवेढी',
    negative: {
      words: ['नाटकबाज़', 'कमज़ोर', 'पागल', 'आलसी', 'बेकार', 'बोझ'],
      solved: 'सब कट गए। इनमें से कोई आपकी पहचान नहीं।',
    },
    positive: {
      words: ['समझदार', 'हिम्मती', 'क़ाबिल', 'अनमोल', 'मज़बूत', 'इंसान'],
      solved: 'सारे मिल गए। ये शब्द आपके हैं।',
    },
  },
  kn: {
    title: 'ಪದ ಹುಡುಕಿ',
    howTo: 'ಪದದ ಮೇಲೆ ಬೆರಳು ಎಳೆಯಿರಿ, ಅಥವಾ ಮೊದಲ ಮತ್ತು ಕೊನೆಯ ಅಕ್ಷರ ಒತ್ತಿ.',
    filler: 'ಣೆಜೈಟೊಡೌಲೌಧುನೌಗೈಪೈಥಿ',
    negative: {
      words: ['ಅಪ್ರಯೋಜಕ', 'ದುರ್ಬಲ', 'ಸೋಮಾರಿ', 'ನಾಟಕ', 'ಹುಚ್ಚು', 'ಹೊರೆ'],
      solved: 'ಎಲ್ಲವನ್ನೂ ಹೊಡೆದುಹಾಕಿದಿರಿ. ಇವು ಯಾವುವೂ ನೀವಲ್ಲ.',
    },
    positive: {
      words: ['ಚೇತರಿಕೆ', 'ಭರವಸೆ', 'ಸಾಮರ್ಥ್ಯ', 'ವಿವೇಕ', 'ಗೌರವ', 'ಧೈರ್ಯ'],
      solved: 'ಎಲ್ಲವೂ ಸಿಕ್ಕವು. ಈ ಪದಗಳು ನಿಮ್ಮವು.',
    },
  },
} satisfies Record<string, Wording>;

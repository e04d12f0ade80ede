import { openOutside } from '../openOutside';
import { Inline } from './AppText';
import { HELPLINE, callAddress } from './callNumbers';

/** Words inside a text whose helpline numbers call when they are tapped: nobody in danger should have to dial. */
export const Callable = ({ children }: { children: string }) =>
  children.split(HELPLINE).map((words, at) =>
    at % 2 ? (
      <Inline
        key={at}
        role="link"
        style={{ textDecorationLine: 'underline' }}
        onPress={() => void openOutside(callAddress(words))}
      >
        {words}
      </Inline>
    ) : (
      words
    ),
  );

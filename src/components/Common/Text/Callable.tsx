import { openOutside } from '../openOutside';
import { Inline } from './AppText';
import { splitAtNumbers } from './callNumbers';

/** Words inside a text whose helpline numbers call when they are tapped: nobody in danger should have to dial. */
export const Callable = ({ children }: { children: string }) =>
  splitAtNumbers(children).map(({ text: words, call }, at) =>
    call ? (
      <Inline key={at} role="link" style={{ textDecorationLine: 'underline' }} onPress={() => void openOutside(call)}>
        {words}
      </Inline>
    ) : (
      words
    ),
  );

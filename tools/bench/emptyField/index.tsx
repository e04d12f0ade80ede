import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { TextInput } from 'react-native';

/** What typing costs in any app of this make. It is one of its own, so that the empty app stays empty. */
registerRootComponent(() => {
  const [typed, type] = useState('');
  return <TextInput multiline value={typed} onChangeText={type} />;
});

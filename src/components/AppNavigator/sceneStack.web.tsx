import { StackRouter, createNavigatorFactory, useNavigationBuilder } from '@react-navigation/native';
import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

type Phone = ReturnType<typeof createNativeStackNavigator>['Navigator'];

/** In a browser the scenes lie one over the other, and only the newest shows. The phone's own stack is much to load. */
const SceneStack = (props: ComponentProps<Phone>) => {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(
    <>
      {state.routes.map(({ key }, at) => (
        <View key={key} style={[StyleSheet.absoluteFill, at < state.index && styles.covered]}>
          {descriptors[key]?.render()}
        </View>
      ))}
    </>,
  );
};

export const createSceneStack = createNavigatorFactory(SceneStack) as typeof createNativeStackNavigator;

const styles = StyleSheet.create({ covered: { display: 'none' } });

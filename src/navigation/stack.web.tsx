import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { createNativeStackNavigator, NativeStackNavigatorProps } from '@react-navigation/native-stack';
import { Layers } from './Layers';

const Stack = (props: NativeStackNavigatorProps) => {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(<Layers state={state} descriptors={descriptors} />);
};

export const createStack = createNavigatorFactory(Stack) as typeof createNativeStackNavigator;

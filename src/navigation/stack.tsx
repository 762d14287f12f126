import { createNativeStackNavigator } from '@react-navigation/native-stack';

/** Pages on top of one another, of which the last is shown. */
export const createStack = createNativeStackNavigator;

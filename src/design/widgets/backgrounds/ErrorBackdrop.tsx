import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

/** Night sky for error pages. */
export const ErrorBackdrop = () => (
  <LinearGradient colors={['#2A2F45', '#1E1E1E', '#121212']} locations={[0, 0.45, 1]} style={StyleSheet.absoluteFill} />
);

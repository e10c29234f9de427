import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** What a view looks like now, as a PNG in base64. The code for it is loaded with the first one. */
export function captureView(view: ComponentRef<typeof View>): Promise<string>;

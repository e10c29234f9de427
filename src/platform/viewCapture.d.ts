import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** Screenshot of a view as a base64 PNG. The code loads on first use. */
export function captureView(view: ComponentRef<typeof View>): Promise<string>;

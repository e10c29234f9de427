/** The panel under a scene is dark whatever the theme is. */
export const panelColor = '#202124';
export const panelFade = ['transparent', 'rgba(18, 18, 18, 0.33)'] as const;

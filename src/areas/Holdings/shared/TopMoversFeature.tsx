/** The holdings that gained and lost most today. */
export const TopMoversFeature = (_props: { withBottomDivider?: boolean }) => null;

/** The borders of builds that are not the real thing. */
export const frameColors = { dev: '#BB1111', sand: '#28B973' };

/** Removes the e-mail verification token from a link, for events and logs. */
export const redactLink = (link: string) => link.replace(/([?&]token=)[^&#]*/gi, '$1***sanitized***');

/** A link as events and logs may hold it: without the token that verifies an e-mail address. */
export const linkForReports = (link: string) => link.replace(/([?&]token=)[^&#]*/gi, '$1***sanitized***');

export const stringUtils = {
  truncate: (text: string, maxLength: number, ellipsis = '...') =>
    text.length <= maxLength ? text : text.slice(0, Math.max(0, maxLength - ellipsis.length)) + ellipsis,

  isEmpty: (text: string) => text.trim() === '',

  capitalizeFirstLetter: (text: string) => text.charAt(0).toUpperCase() + text.slice(1),

  lowercaseFirstLetter: (text: string) => text.charAt(0).toLocaleLowerCase() + text.slice(1),
};

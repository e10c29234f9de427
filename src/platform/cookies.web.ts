// A web page can only access cookies of its own host, which the local service shares.

export const setWebViewCookie = async (url: string, name: string, value: string) => {
  const secure = url.startsWith('https:') ? '; Secure' : '';
  document.cookie = `${name}=${encodeURIComponent(value)}; Path=/; SameSite=Lax${secure}`;
};

export const clearWebViewCookie = async (_url: string, name: string) => {
  document.cookie = `${name}=; Path=/; Max-Age=0`;
};

export const getServiceCookie = async (_url: string, name: string): Promise<string | undefined> => {
  const found = document.cookie.split('; ').find((cookie) => cookie.startsWith(`${name}=`));
  return found && decodeURIComponent(found.slice(name.length + 1));
};

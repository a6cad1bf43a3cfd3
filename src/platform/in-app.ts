/** Whether a messenger shows this page in a window of its own: such browsers neither download nor install. */
export function isInAppBrowser(): boolean {
  return /MQQBrowser|QQ\/|MicroMessenger/i.test(navigator.userAgent);
}

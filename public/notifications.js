/** Shows the notifications of the browser build. A tap leads to the app, which may have been closed. */
const open = async ({ data }) => {
  const [page] = await self.clients.matchAll({ type: 'window', includeUncontrolled: true });
  if (!page) {
    await self.clients.openWindow(`/?message=${encodeURIComponent(JSON.stringify(data))}`);
    return;
  }
  page.postMessage({ data });
  await page.focus();
};

self.addEventListener('notificationclick', (event) => {
  event.notification.close();
  event.waitUntil(open(event.notification));
});

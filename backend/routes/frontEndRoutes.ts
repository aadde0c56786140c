import { Hono } from 'hono';
import { html } from 'hono/html';

const titleOf = (path: string): string =>
  path
    .split('/')
    .filter(Boolean)
    .slice(1)
    .join(' ')
    .replace(/[^\w]+/g, ' ')
    .replace(/^\w/, (letter) => letter.toUpperCase()) || 'Front end';

/** Stands in for the pages of the web front end, such as the terms, which the app shows in a web view. */
export const frontEndRoutes = () =>
  new Hono().get('/web/*', (c) => {
    const title = titleOf(c.req.path);
    return c.html(html`<!doctype html>
      <html lang="en">
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          body {
            font: 16px/1.6 Inter, sans-serif;
            margin: 20px;
            color: #334155;
          }
        </style>
        <h1>${title}</h1>
        <p>This page of the web front end isn't part of the development backend.</p>
        <p><a href="/web/privacy-policy">Privacy policy</a></p>
        <p><a href="mailto:support@moxlet.example">Write to us</a></p>
      </html>`);
  });

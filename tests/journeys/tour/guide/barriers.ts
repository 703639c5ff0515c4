import type { Page } from '@playwright/test';
import type Axe from 'axe-core';
import { readFileSync } from 'node:fs';

/**
 * What a screen reader needs of a screen. Axe's other rules are off:
 * - contrast, links told by colour, size of targets: colours and measures are given;
 * - landmarks, order of headings, title, language, zoom, skip links: they are about a page, and a phone has screens;
 * - the keyboard's way (`tabindex`, scrolling regions): a finger needs none, and what is hidden is looked at below;
 * - `aria-allowed-role`: react-native-web chooses the element for a role;
 * - captions and sound of videos: they come from their authors;
 * - tables, image maps and other HTML that no component makes.
 */
const RULES = `
  button-name link-name aria-command-name label select-name aria-input-field-name aria-toggle-field-name
  aria-tab-name aria-dialog-name aria-tooltip-name frame-title aria-progressbar-name aria-meter-name empty-heading
  image-alt role-img-alt svg-img-alt
  aria-roles aria-valid-attr aria-valid-attr-value aria-required-attr aria-allowed-attr aria-prohibited-attr
  aria-required-parent aria-required-children list listitem
  nested-interactive`
  .trim()
  .split(/\s+/);

const AXE = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** What keeps somebody who listens to the screen in front from using it. */
export async function barriers(page: Page) {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(`${AXE};0`);
  // A modal is given its role only once it has faded in.
  const pending = page.locator('[aria-modal]').last().and(page.locator(':not([role])'));
  await pending.waitFor({ state: 'detached' });
  return page.evaluate(findBarriers, RULES);
}

// Runs in the page, so it stands alone.
async function findBarriers(rules: string[]) {
  const CONTROL = `a[href], button, input, select, textarea, video, iframe, [role=button], [role=link], [role=tab],
    [role=checkbox], [role=radio], [role=switch], [role=slider], [role=menuitem], [role=option],
    :has(> input[role=switch])`;
  const shows = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true, opacityProperty: true }) &&
    !element.closest('[aria-hidden=true], [inert], [aria-modal]:not([role])');
  const describe = (element: Element) => {
    const told = [...element.attributes].filter(({ name }) => /^(role|aria-|src|data-testid)/.test(name));
    const tag = [element.localName, ...told.map(({ name, value }) => `${name}="${value.slice(-40)}"`)];
    let worded = element;
    while (!worded.textContent && worded.parentElement) worded = worded.parentElement;
    return `<${tag.join(' ')}> ${worded === element ? 'with' : 'near'} "${worded.textContent.slice(0, 40)}"`;
  };

  const { axe } = window as unknown as { axe: typeof Axe };
  const { violations } = await axe.run(document.body, {
    runOnly: rules,
    resultTypes: ['violations'],
    elementRef: true,
    selectors: false,
    iframes: false,
    preload: false,
  });
  const broken = violations.flatMap(({ id, nodes }) =>
    nodes.flatMap(({ element, any, all, none }) => {
      if (!element || !shows(element)) return [];
      const cause = [...any, ...all, ...none].flatMap(({ relatedNodes = [] }) => relatedNodes)[0]?.element;
      return `${id}: ${describe(element)}${cause ? `, for ${describe(cause)}` : ''}`;
    }),
  );

  // To axe a Pressable without a role is a plain box. It gives itself away by taking the focus, or by its pointer.
  // What says "none" is meant for fingers only, as `TouchArea` is.
  const points = (element: Element | null) => element && getComputedStyle(element).cursor === 'pointer';
  const roleless = [...document.body.querySelectorAll<HTMLElement>('div, span, h1, h2, h3, li, article')]
    .filter((box) => !box.matches(CONTROL) && box.role !== 'presentation' && shows(box))
    .filter((box) => box.tabIndex >= 0 || (points(box) && !points(box.parentElement)))
    .map((box) => `can be pressed, but has no role for it: ${describe(box)}`);

  // Slides of a carousel may lie aside: Tab brings them to the front.
  const REACHED = 'a[href], button, input, select, textarea, iframe, [tabindex="0"]';
  const PASSED = ':disabled, [tabindex="-1"], [inert] *, [data-testid^=__CAROUSEL_ITEM] *';
  const lost = [...document.querySelectorAll(`[aria-hidden=true] :is(${REACHED}):not(${PASSED})`)]
    .filter((element) => element.checkVisibility({ visibilityProperty: true }))
    .map((element) => `is hidden, but Tab leads there: ${describe(element)}`);

  return [...broken, ...roleless, ...lost];
}

/*
 * Lays the browser's own select, with transparent text, over whatever shows the choice, and passes
 * each pick to `onChange`. A value that is none of the choices selects the hidden empty option,
 * since the browser would otherwise take the first choice as selected.
 */
import type { ChoiceMenuProps } from './choiceMenu';

/**
 * Options can inherit the select's transparent color, which would leave their texts unseen in the
 * open list.
 */
const OPTION = { color: '#334155' };

export const ChoiceMenu = (menu: ChoiceMenuProps) => (
  <select
    aria-describedby={menu.error ? menu.messageId : undefined}
    aria-invalid={Boolean(menu.error)}
    aria-label={menu.label}
    aria-required={menu.isRequired}
    disabled={menu.isDisabled}
    onBlur={menu.onBlur}
    onChange={(event) => menu.onChange(event.target.value)}
    onFocus={menu.onFocus}
    ref={menu.ref}
    style={{
      position: 'absolute',
      inset: 0,
      width: '100%',
      height: '100%',
      // What it covers shows the choice; its own frame shows the focus.
      appearance: 'none',
      border: 0,
      background: 'none',
      color: 'transparent',
      cursor: 'pointer',
      font: '16px Inter, sans-serif',
    }}
    value={menu.choices.some(({ value }) => value === menu.value) ? menu.value : ''}
  >
    <option disabled hidden value="">
      {menu.placeholder}
    </option>
    {menu.choices.map((choice) => (
      <option key={choice.value} style={OPTION} value={choice.value}>
        {choice.label}
      </option>
    ))}
  </select>
);

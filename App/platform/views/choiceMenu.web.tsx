import type { ChoiceMenuProps } from './choiceMenu';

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
      opacity: 0,
      cursor: 'pointer',
      font: '16px Inter, sans-serif',
    }}
    value={menu.value}
  >
    {menu.placeholder !== undefined && <option value="">{menu.placeholder}</option>}
    {menu.choices.map((choice) => (
      <option key={choice.value} value={choice.value}>
        {choice.label}
      </option>
    ))}
  </select>
);

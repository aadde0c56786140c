const shadow = {
  shadowOpacity: 1,
  shadowOffset: { width: 0, height: 3 },
  shadowRadius: 6,
  elevation: 2,
};

export const boxShadow = { ...shadow, shadowColor: 'rgba(0, 0, 0, 0.12)' };

/** Android lightens the colour itself and knows no opacity. */
export const newBoxShadow = { ...shadow, shadowColor: 'rgb(16, 24, 40)', shadowOpacity: 0.12 };

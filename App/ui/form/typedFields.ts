import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';

/** Adds what is typed in a field to its list, or says why it can't be. */
type Take = () => string;
type TypedFields = Set<Take>;

/**
 * Fields whose text counts only once it is added: people forget the button beside them. So whoever
 * saves or applies the form takes what is typed there along, and stays where that can't be.
 */
export const TypedFieldsContext = createContext<TypedFields>(new Set());

export const useTypedFields = (): TypedFields => useState(() => new Set<Take>())[0];

/** Adds what is typed in all fields of a form; tells the first reason why something can't be. */
export const takeTyped = (fields: TypedFields): string =>
  [...fields].map((take) => take()).find(Boolean) ?? '';

/** Makes a field one of its form. */
export const useTypedField = (take: Take): void => {
  const fields = useContext(TypedFieldsContext);
  const latest = useEffectEvent(take);
  useEffect(() => {
    const own = () => latest();
    fields.add(own);
    return () => {
      fields.delete(own);
    };
  }, [fields]);
};

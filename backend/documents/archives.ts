/** More documents than this take a while to pack. */
const READY_AT_ONCE = 4;
/** More than this are packed at night. */
const READY_SOON = 7;
/** The packing goes on while the user asks for the archive again and again. */
const ASKED_UNTIL_READY = 3;

type ArchiveState = 'READY' | 'PENDING' | 'ACCEPTED';

/** How far the archives are, by record. */
export const createArchives = () => {
  const asked = new Map<string, number>();
  return (id: string, documents: number): ArchiveState => {
    if (documents <= READY_AT_ONCE) return 'READY';
    if (documents > READY_SOON) return 'ACCEPTED';
    const times = (asked.get(id) ?? 0) + 1;
    asked.set(id, times);
    return times < ASKED_UNTIL_READY ? 'PENDING' : 'READY';
  };
};

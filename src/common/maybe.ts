/** A value that the back end may leave out or send as null. */
export type Maybe<Value> = Value | null | undefined;

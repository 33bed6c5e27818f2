/** What the game club's request asks for. */
export enum GameCircleType {
  Info,
  /** A like; the host reports those, the client never does. */
  Link,
  NewReward,
  /** A milestone's `ceq`. */
  SignIn,
}

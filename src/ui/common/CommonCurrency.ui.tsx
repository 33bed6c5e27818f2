import { Component, Countdown, Image, Loader, SignButton, Text } from '#uic';

/** How much the player has of something. */
export const CurrencyShow = () => (
  <Component kind="label" width={190} height={52} opaque>
    <Image skin="purse" x={14} right={0} y={4} height={44} />
    <Loader name="icon" size={60} x={-6} y={-4} fill="none" pivot={[0.5, 0.5]} />
    <Text name="title" style="light" x={52} right={12} y={6} height={40} align="center" fit="shrink" single />
    <SignButton name="BtnAdd" sign="plus" width={44} height={44} right={-6} y={4} hidden />
    <Countdown name="TimeShow" width={150} x={28} y={50} />
  </Component>
);

/** The player's level and the way to the next one. */
export const ExpShow = () => (
  <Component kind="progress" width={210} height={52} progress={{ title: 'none' }} touch={false}>
    <Image skin="trough" x={26} right={0} y={11} height={30} />
    <Image name="bar" skin="barBlue" x={30} right={4} y={15} height={22} />
    <Image src="CommonCurrency/DengJi" size={52} x={0} y={0} />
    <Text name="LevelShow" style="level" x={4} y={8} width={44} height={34} align="center" fit="shrink" single />
  </Component>
);

import { Component } from '#uic';

/** A point at which code shows a skeletal animation. */
export const UISpineShow = () => <Component width={0} height={0} />;

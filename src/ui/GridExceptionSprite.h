/*
 * Declares a plain struct that is not a component.
 */
#pragma once

struct GridExceptionSprite {
  DESCRIBED(GridExceptionSprite)
};

/*
 * Declares two kinds of hero that add no fields to Hero.
 */
#pragma once

#include "battle/units/Hero.h"

class Guanyu : public Hero {
 public:
  DESCRIBED(Guanyu)
};

class Liubei : public Hero {
 public:
  DESCRIBED(Liubei)
};

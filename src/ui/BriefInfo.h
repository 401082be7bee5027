/*
 * Declares three sibling classes on QELObjectUI, none of which derives from another.
 */
#pragma once

#include "game/QELObjectUI.h"

class BriefInfo : public QELObjectUI {
 public:
  DESCRIBED(BriefInfo)
};

class HeroName : public QELObjectUI {
 public:
  DESCRIBED(HeroName)
};

class TargetArrow : public QELObjectUI {
 public:
  DESCRIBED(TargetArrow)
};

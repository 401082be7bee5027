/*
 * Declares the challenge card as a described UIDisabled2.
 */
#pragma once

#include "ui/UIDisabled.h"

class EmpireChallengeCard : public UIDisabled2 {
 public:
  DESCRIBED(EmpireChallengeCard)
};

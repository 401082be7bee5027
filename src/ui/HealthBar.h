/*
 * Declares the health bar and its settings type.
 */
#pragma once

#include "game/QELObjectUI.h"

/* Needed before the class, whose BarConf alias refers to it. */
struct HealthBar_BarConf;

class HealthBar : public QELObjectUI {
 public:
  using BarConf = HealthBar_BarConf;
  DESCRIBED(HealthBar)
};

struct HealthBar_BarConf {
  DESCRIBED(HealthBar_BarConf)
};

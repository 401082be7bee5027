/*
 * Declares the window and, outside it, the settings type that the window offers under the shorter
 * name ArmyIgnoreConf.
 */
#pragma once

#include "ui/NewBaseUI.h"

/* Declared ahead because the alias in the class below uses the name before the struct is defined. */
struct HoroscopeUIRoot_ArmyIgnoreConf;

class HoroscopeUIRoot : public NewBaseUI {
 public:
  enum class ModelType : int {};
  using ArmyIgnoreConf = HoroscopeUIRoot_ArmyIgnoreConf;
  DESCRIBED(HoroscopeUIRoot)
};

struct HoroscopeUIRoot_ArmyIgnoreConf {
  DESCRIBED(HoroscopeUIRoot_ArmyIgnoreConf)
};

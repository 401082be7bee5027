/*
 * Declares the war window and its Page type, which is stored as an int.
 */
#pragma once

#include "ui/QuvUIBase.h"

class EmpireWarUI : public QuvUIBase {
 public:
  enum class Page : int {};
  DESCRIBED(EmpireWarUI)
};

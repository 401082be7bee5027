/*
 * Declares the prompt box and the small types used with it.
 */
#pragma once

#include "ui/QuvUIBase.h"

/* Declared ahead of the class so that the aliases inside it can name them; the full definitions
   follow below. */
struct GemPromptBox_ExchangeResConf;
struct GemPromptBox_IConfirmUseDiamond;

class GemPromptBox : public QuvUIBase {
 public:
  using ExchangeResConf = GemPromptBox_ExchangeResConf;
  using IConfirmUseDiamond = GemPromptBox_IConfirmUseDiamond;
  DESCRIBED(GemPromptBox)
};

struct GemPromptBox_ExchangeResConf {
  DESCRIBED(GemPromptBox_ExchangeResConf)
};

/* Meant to be implemented elsewhere, so the virtual destructor lets an implementation be deleted
   through this type. */
struct GemPromptBox_IConfirmUseDiamond {
  virtual ~GemPromptBox_IConfirmUseDiamond() = default;
  DESCRIBED(GemPromptBox_IConfirmUseDiamond)
};

struct PayByServerInterface {
  DESCRIBED(PayByServerInterface)
};

/*
 * Declares the dialog screen together with the two handler types its opening calls take.
 */
#pragma once

#include "ui/QuvUIBase.h"

class DialogUI : public QuvUIBase {
 public:
  struct deResult {
    DESCRIBED(deResult)
  };
  /* A type of its own, so a submit handler cannot be passed by mistake where a result handler is
     due. */
  struct deSubmit {
    DESCRIBED(deSubmit)
  };
  DESCRIBED(DialogUI)
};

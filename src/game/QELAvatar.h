/*
 * Declares the avatar object with two nested records and a third one defined after the class.
 */
#pragma once

#include "game/QELObject.h"

/* Declared ahead because the alias inside QELAvatar names it before its definition. */
struct QELAvatar_TakeoffConf;

class QELAvatar : public QELObject {
 public:
  struct QelConstraints {
    DESCRIBED(QelConstraints)
  };
  using TakeoffConf = QELAvatar_TakeoffConf;
  struct TakeoffDef {
    DESCRIBED(TakeoffDef)
  };
  DESCRIBED(QELAvatar)
};

struct QELAvatar_TakeoffConf {
  DESCRIBED(QELAvatar_TakeoffConf)
};

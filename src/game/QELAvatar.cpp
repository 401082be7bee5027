#include "game/QELAvatar.h"

DESCRIBE(QELAvatar, QELObject) {}

DESCRIBE(QELAvatar::QelConstraints) {}

DESCRIBE(QELAvatar::TakeoffDef) {}

DESCRIBE(QELAvatar_TakeoffConf) {}

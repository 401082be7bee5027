#include "tutorial/QelTutorialConfManager.h"

namespace QelTut {

DESCRIBE_ENUM(TutCategory) { MEMBERS(); }

DESCRIBE_ENUM(TutorialType) { MEMBERS(); }

DESCRIBE(QelTutIntroConf, Conf::ATutConf) {}

DESCRIBE(QelTutorialConf) {}

DESCRIBE(QelTutorialConfManager, Conf::AConf) {}

}  // namespace QelTut

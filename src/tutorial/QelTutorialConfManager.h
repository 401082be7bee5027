#pragma once

#include "config/core/BaseConf.h"
#include "config/modes/ATutConf.h"

namespace QelTut {

enum class TutCategory : int {};

enum class TutorialType : int {};

struct QelTutIntroConf : Conf::ATutConf {
  DESCRIBED(QelTutIntroConf)
};

struct QelTutorialConf {
  DESCRIBED(QelTutorialConf)
};

struct QelTutorialConfManager : Conf::BaseConf<QelTutorialConfManager> {
  DESCRIBED(QelTutorialConfManager)
};

}  // namespace QelTut

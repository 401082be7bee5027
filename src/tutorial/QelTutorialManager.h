#pragma once

namespace QelTut {

struct QelTutorialManager {
  DESCRIBED(QelTutorialManager)
};

}  // namespace QelTut

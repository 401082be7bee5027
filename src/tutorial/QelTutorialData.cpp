#include "tutorial/QelTutorialData.h"

namespace QelTut {

DESCRIBE(IMissionDataObserver) {}

DESCRIBE(QelMissionData) {}

DESCRIBE(QelTutorialData) {}

}  // namespace QelTut

#include "tutorial/QelTutorialManager.h"

namespace QelTut {

DESCRIBE(QelTutorialManager) {}

}  // namespace QelTut

#include "alliance/QelJoinUnionManager.h"

namespace QelTut {

DESCRIBE(QelJoinUnionManager) {}

DESCRIBE(QelJoinUnionManager_NewbieConf) {}

}  // namespace QelTut

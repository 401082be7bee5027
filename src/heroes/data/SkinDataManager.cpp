#include "heroes/data/SkinDataManager.h"

namespace QuvData {

DESCRIBE(SkinDataManager) {}

}  // namespace QuvData

#include "core/AgreeSettingData.h"

namespace ZVTools {

DESCRIBE(AgreeSettingData) {}

}  // namespace ZVTools

#include "channels/TessaroDataManager.h"

namespace Tessaro {

DESCRIBE(AdData) {}

DESCRIBE(FinishedTessaroVideo, ZVSnsEvent) {}

DESCRIBE(GetTessaroSetting, ZVSnsEvent) {}

DESCRIBE(ResData) {}

DESCRIBE(TessaroData) {}

DESCRIBE(TessaroDataManager, Component) {}

DESCRIBE(TessaroRecievedData) {}

DESCRIBE(TessaroReward) {}

}  // namespace Tessaro

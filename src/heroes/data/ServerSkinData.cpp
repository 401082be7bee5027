#include "heroes/data/ServerSkinData.h"

namespace QuvData {

DESCRIBE(PlayerSkinData) {}

DESCRIBE(ServerSkinData, Sns::BaseServerData) {}

}  // namespace QuvData

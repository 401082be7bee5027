#include "heroes/data/BOViewSkin.h"

namespace QuvData {

DESCRIBE_ENUM(cSkinView) { MEMBERS(); }

}  // namespace QuvData

namespace QuvUI {

DESCRIBE(BOViewSkin, BuildingOperate) {}

}  // namespace QuvUI

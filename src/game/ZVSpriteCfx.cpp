#include "game/ZVSpriteCfx.h"

namespace QuvUI {

DESCRIBE(ZVSpriteCfx, Component) {}

}  // namespace QuvUI

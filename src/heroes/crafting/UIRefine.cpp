#include "heroes/crafting/UIRefine.h"

namespace QuvUI {

DESCRIBE(UIRefine, Component) {}

DESCRIBE(UIRefine_RefineItemConf) {}

}  // namespace QuvUI

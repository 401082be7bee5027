#include "scripting/BuiltInAtlasHelper.h"

namespace QuvLua {

DESCRIBE(BuiltInAtlasHelper, Component) {}

}  // namespace QuvLua

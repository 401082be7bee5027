#include "scripting/BuiltInAtlasHelper.h"

namespace QuvLua {

DESCRIBE(BuiltInAtlasHelper, Component) {
  FUNCTION(ReplaceBuiltAtlas, void());
  FUNCTIONS(ClearBuiltAtlas);
}

void BuiltInAtlasHelper::ReplaceBuiltAtlas() { NOT_BUILT(); }

void BuiltInAtlasHelper::ReplaceBuiltAtlas(Node* /*go*/) { NOT_BUILT(); }

void BuiltInAtlasHelper::ClearBuiltAtlas() { NOT_BUILT(); }

}  // namespace QuvLua

// Exchanges the atlases and fonts that a screen was made with for newer ones from bundles.
#pragma once

#include "engine/object/Component.h"

namespace QuvLua {

class BuiltInAtlasHelper : public Component {
 public:
  void ReplaceBuiltAtlas();  // below its own node, hidden widgets included
  static void ReplaceBuiltAtlas(Node* go);
  void ClearBuiltAtlas();  // the widgets let go of them
  DESCRIBED(BuiltInAtlasHelper)
};

}  // namespace QuvLua

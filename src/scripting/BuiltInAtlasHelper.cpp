/*
 * Walks the widgets below a node and gives them the atlases and fonts that PrefabAssets has under
 * their atlasName. Where it has none, the widget keeps what it had. ClearBuiltAtlas sets the
 * references to null but does not touch the names by which ReplaceBuiltAtlas looks them up.
 */
#include "scripting/BuiltInAtlasHelper.h"

#include "engine/object/Node.h"
#include "engine/widgets/Widgets.h"
#include "ui/windows/PrefabAssets.h"

namespace QuvLua {

DESCRIBE(BuiltInAtlasHelper, Component) {
  FUNCTION(ReplaceBuiltAtlas, void());
  FUNCTIONS(ClearBuiltAtlas);
}

void BuiltInAtlasHelper::ReplaceBuiltAtlas() { ReplaceBuiltAtlas(&node()); }

void BuiltInAtlasHelper::ReplaceBuiltAtlas(Node* go) {
  PrefabAssets* const assets = PrefabAssets::Instance();
  if (!go || !assets) return;
  for (Widget* const widget : go->allBelow<Widget>(true)) {
    if (widget->atlasName.empty()) continue;
    if (auto* const image = dynamic_cast<Image*>(widget)) {
      if (const auto newer = assets->GetSpriteAtlas(widget->atlasName)) image->atlas = newer;
    } else if (auto* const label = dynamic_cast<Label*>(widget)) {
      if (const auto newer = assets->GetFontAtlas(widget->atlasName)) label->font = newer;
    }
  }
  for (PopupList* const list : go->allBelow<PopupList>(true)) {
    if (const auto newer = assets->GetSpriteAtlas(list->atlasName)) list->atlas = newer;
    // Comes after the loop over the widgets, so a label below the same node passes on its
    // exchanged font, not the old one.
    if (!list->font && list->label) list->font = list->label->font;
  }
}

void BuiltInAtlasHelper::ClearBuiltAtlas() {
  for (Image* const image : node().allBelow<Image>(true)) image->atlas = nullptr;
  for (Label* const label : node().allBelow<Label>(true)) label->font = nullptr;
}

}  // namespace QuvLua

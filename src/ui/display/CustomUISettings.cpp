/*
 * Applies prepared layouts to the parts of a screen. The first class picks a place and scale for
 * each part by number; the second picks a whole layout by name, which can also show or hide parts.
 */
#include "ui/display/CustomUISettings.h"

#include "engine/object/Node.h"

namespace QuvUI {

DESCRIBE(CustomUISettings, Component) { PARTS(uiElements); }

void CustomUISettings::SetUIIndex(int index) {
  for (const UIUnitDataRef& unit : uiElements) {
    // Checked for each part, as their lists may differ in length: with 2 and 3 settings, index 2
    // moves only the second part.
    if (index < 0 || index >= static_cast<int>(unit.settings.size())) continue;
    unit.uiRoot->localPosition(unit.settings[index].position);
    unit.uiRoot->localScale(unit.settings[index].scale);
  }
}

void NewCustomUISettings::SetUIIndex(const std::string& name) {
  for (const UIUnitDataRef& unit : uiLayouts) {
    if (unit.name != name) continue;
    for (const UISettings& setting : unit.settings) {
      setting.go->active(setting.bActive);
      // Without this flag the part is only shown or hidden and keeps its place and scale.
      if (!setting.bPosition) continue;
      setting.go->localPosition(setting.position);
      setting.go->localScale(setting.scale);
    }
    // The first layout of that name wins; an unknown name changes nothing.
    return;
  }
}

DESCRIBE(CustomUISettings::UISettings) { FIELDS(position, scale); }

DESCRIBE(CustomUISettings::UIUnitDataRef) { FIELDS(uiRoot, settings); }

DESCRIBE(NewCustomUISettings, Component) { PARTS(uiLayouts); }

DESCRIBE(NewCustomUISettings::UISettings) { FIELDS(bActive, go, bPosition, position, scale); }

DESCRIBE(NewCustomUISettings::UIUnitDataRef) { FIELDS(name, settings); }

}  // namespace QuvUI

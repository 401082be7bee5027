/*
 * Describes two components for sets of layout settings, each with a settings type and a unit type
 * nested in it. CustomUISettings picks by an int, NewCustomUISettings by a string.
 */
#include "ui/CustomUISettings.h"

namespace QuvUI {

DESCRIBE(CustomUISettings, Component) { PARTS(uiElements); }

void CustomUISettings::SetUIIndex(int /*index*/) { NOT_BUILT(); }

DESCRIBE(CustomUISettings::UISettings) { FIELDS(position, scale); }

DESCRIBE(CustomUISettings::UIUnitDataRef) { FIELDS(uiRoot, settings); }

DESCRIBE(NewCustomUISettings, Component) { PARTS(uiLayouts); }

void NewCustomUISettings::SetUIIndex(const std::string& /*name*/) { NOT_BUILT(); }

// Holds position and scale like the settings type of CustomUISettings, and adds flags that are
// stored with each entry.
DESCRIBE(NewCustomUISettings::UISettings) { FIELDS(bActive, go, bPosition, position, scale); }

DESCRIBE(NewCustomUISettings::UIUnitDataRef) { FIELDS(name, settings); }

}  // namespace QuvUI

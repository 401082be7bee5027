#include "ui/LoadResourceUI.h"

DESCRIBE(LoadResourceUI, Component) {}

DESCRIBE_ENUM(LoadResourceUI::ResType) { MEMBERS(Built, Streaming); }

DESCRIBE(LoadResourceUI::TextureRef) {}

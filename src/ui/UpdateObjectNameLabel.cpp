/*
 * Describes two components that both keep a level and list OnUpdateLanguage as handler;
 * UpdateObjectNameLabel keeps a name as well.
 */
#include "ui/UpdateObjectNameLabel.h"

DESCRIBE(UpdateObjectNameLabel, Component) {
  PARTS(level, name);
  HANDLERS(OnUpdateLanguage);
}

void UpdateObjectNameLabel::OnUpdateLanguage() { NOT_BUILT(); }

DESCRIBE(UpdateObjectLevelLabel, Component) {
  PARTS(level);
  HANDLERS(OnUpdateLanguage);
}

void UpdateObjectLevelLabel::OnUpdateLanguage() { NOT_BUILT(); }

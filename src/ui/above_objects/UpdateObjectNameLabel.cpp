/*
 * Composes label texts in the current language, either a name with its level or the level alone,
 * each time OnUpdateLanguage runs.
 */
#include "ui/above_objects/UpdateObjectNameLabel.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"

DESCRIBE(UpdateObjectNameLabel, Component) {
  PARTS(level, name);
  HANDLERS(OnUpdateLanguage);
}

static std::string levelText(int level) {
  return Conf::LangMappingKeys::IBI_LEVEL() + " " + std::to_string(level);
}

void UpdateObjectNameLabel::OnUpdateLanguage() {
  const std::string shown = name.empty() ? "" : Conf::LangMappingKeys::GetString(name);
  // Level 3 adds the level text in brackets, and a level below 1 adds nothing. An empty name gives
  // an empty label at any level.
  Ref(get<Label>())
      ->text(name.empty() || level < 1 ? shown : shown + " (" + levelText(level) + ")");
}

void UpdateObjectLevelLabel::OnUpdateLanguage() {
  Ref(get<Label>())->text(level < 1 ? "" : levelText(level));
}

DESCRIBE(UpdateObjectLevelLabel, Component) {
  PARTS(level);
  HANDLERS(OnUpdateLanguage);
}

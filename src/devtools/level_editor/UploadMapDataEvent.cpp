/*
 * Fills the request with the name of the call and each building of the layout; without a layout,
 * the name goes alone.
 */
#include "devtools/level_editor/UploadMapDataEvent.h"

#include "game/layouts/QELDataManager.h"

DESCRIBE(UploadMapDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void UploadMapDataEvent::setData() {
  addJsonData("api_name", api_name);
  const auto layout = QELDataManager::instance()->SaveToString(true, true);
  if (!layout) return;
  const JsonValue map = layout->get("map");
  for (const JsonValue& building : *map.list()) addJsonDataArray("map", building);
}

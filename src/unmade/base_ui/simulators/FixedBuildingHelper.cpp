/*
 * Draws a window with a text area and, when Fixed is pressed, writes the typed levels into the
 * buildings of the home scene. Fix goes through mTxts line by line; the text stays as it is, so it
 * can be corrected and applied again.
 */
#include "unmade/base_ui/simulators/FixedBuildingHelper.h"

#include "base/scene/BuildSceneManager.h"
#include "engine/draw/Display.h"
#include "engine/widgets/DebugGui.h"
#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"
#include "game/scenes/QELCamera.h"

namespace ZVTools {

DESCRIBE(FixedBuildingHelper, Component) { PARTS(mTxts, winRect, mScrollBar); }

void FixedBuildingHelper::onFrame() {
  // Follows the display each frame and leaves 100 free, so the height set in the header does not
  // last.
  winRect.height = Display::size().y - 100;
  DebugGui::panel(*this, [this] {
    DebugGui::window(0, winRect, "FixedBuildings", [this] {
      DebugGui::label("for example {level, uid}: 16 250");
      DebugGui::scrollArea(mScrollBar, {winRect.width - 20, winRect.height - 160}, [this] {
        mTxts = DebugGui::textArea(mTxts, {150, 0});
      });
      if (DebugGui::button("Fixed")) Fix();
      if (DebugGui::button("Close")) destroy();
    });
  });
}

void FixedBuildingHelper::Fix() {
  const Ref<BuildSceneManager> home = QELCamera::instance()->buildSceneManager();
  // Tabs count as blanks: 16, a tab and 250 set level 16 on building 250.
  for (const std::string& line : text::split(text::replace(mTxts, "\t", " "), '\n')) {
    std::vector<std::string> words = text::split(line, ' ');
    std::erase(words, "");
    int level = 0, uid = 0;
    // Lines with fewer than two words or without two numbers are skipped silently; a third word is
    // ignored.
    const bool given =
        words.size() >= 2 && text::parse(words[0], level) && text::parse(words[1], uid);
    if (!given) continue;
    for (const Ref<QELBuilding>& building : home->GetBuildingList()) {
      if (building->BuildingData()->uniqueID != uid) continue;
      building->BuildingData()->level = level;
      building->Dirty(true);
    }
  }
}

}  // namespace ZVTools

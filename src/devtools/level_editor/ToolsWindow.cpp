/*
 * Draws the tools window anew in each frame and prompts the tools that visit bases. A button call
 * draws the button and also reports the click, so the actions stand right inside the drawing code.
 * What must outlast a frame, such as typed texts, toggles and talent lines, lives in the members;
 * typed numbers are parsed only when their button is pressed.
 */
#include "devtools/level_editor/ToolsWindow.h"

#include "base/scene/BuildSceneManager.h"
#include "config/buildings/BuildingConfManager.h"
#include "devtools/level_editor/MapSearchTest.h"
#include "devtools/npc/ArmoyTalentDebug.h"
#include "devtools/npc/ConvertNpcHeroPos.h"
#include "devtools/npc/MakeNpcPics.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/store/Files.h"
#include "engine/widgets/DebugGui.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(ToolsWindow, Component) { PARTS(editor); }

static constexpr const char* home = "2dtest";
static constexpr const char* viewer = "AnimationTest";

// Starts from 0, which is the result if the parser stores nothing.
static int number(const std::string& typed) {
  int value = 0;
  text::parse(typed, value);
  return value;
}

void ToolsWindow::onFrame() {
  const bool onMap = Scene::name() == home;
  // The home scene can be up with a manager of another kind; the editor then stays hidden.
  editor->active(onMap && QELCamera::ActiveScene<BuildSceneManager>());
  // Stands outside the drawing, so the tools are prompted with the window closed too.
  if (onMap) TellOfBase();
  DebugGui::panel(*this, [&] {
    DebugGui::at({600, 4, 80, 26});
    if (!onMap) {
      if (Scene::name() == viewer && DebugGui::button("Map")) Scene::load(home);
      return;
    }
    if (DebugGui::button("Tools")) open = !open;
    if (open) DebugGui::window(1, place, "Tools", [this] { ShowMenu(); });
  });
}

void ToolsWindow::TellOfBase() {
  const Action& convert = ConvertNpcHeroPos::instance()->convertPosDelegate;
  const Action& takePicture = MakeNpcPics::instance()->takeScreenShotDelegate;
  if (!convert && !takePicture) return;
  // Calls a copy, so the tool may clear or replace its delegate while it runs. If both are set,
  // the converter goes first. During a visit nothing is called, and a later frame tries again.
  if (!NpcUidService::visiting()) Action(convert ? convert : takePicture)();
}

void ToolsWindow::ShowMenu() {
  ShowConverter();
  DebugGui::space(8);
  ShowPictures();
  DebugGui::space(8);
  ShowTalents();
  DebugGui::space(8);
  DebugGui::row([] {
    if (DebugGui::button("Units")) Scene::load(viewer);
    if (DebugGui::button("Log the map search")) ZVTest::MapSearchTest::Test();
  });
}

void ToolsWindow::ShowConverter() {
  ConvertNpcHeroPos& tool = *ConvertNpcHeroPos::instance();
  DebugGui::label("Garrisons for the bases of the computer");
  DebugGui::row([this] {
    DebugGui::label("Town centers");
    firstTown = DebugGui::textField(firstTown, 40);
    DebugGui::label("to");
    lastTown = DebugGui::textField(lastTown, 40);
    castles = DebugGui::toggle(castles, "Castle");
    heroes = DebugGui::toggle(heroes, "Heroes");
  });
  DebugGui::row([&] {
    if (DebugGui::button("Convert")) {
      tool.ConvertPos(ServerPlatform::V2DEV, number(firstTown), number(lastTown), heroes, castles);
    }
    DebugGui::label(fmt::format("town {}: {}, {:.0f}% empty, {} giants", tool.curTownLevel,
                                tool.getProgress(), tool.getNoReinforceRate() * 100,
                                tool.getAngelOrTitanNum()));
  });
}

void ToolsWindow::ShowPictures() {
  DebugGui::label("Pictures of the bases of the computer");
  DebugGui::row([this] {
    DebugGui::label("Walls may lag by");
    wallGap = DebugGui::textField(wallGap, 40);
    if (!DebugGui::button("Take them")) return;
    const int towns = Conf::BuildingConfManager::Instance()->GetMaxLevel(BID_TownCenter);
    // Town levels count from 1: a highest level of 3 gives Town1, Town2 and Town3. The folders are
    // made before the pictures are started.
    for (int town = 1; town <= towns; ++town) {
      Files::makeFolder(fmt::format("{}/Town{}", MakeNpcPics::folder(), town));
    }
    MakeNpcPics::instance()->SetWallGap(number(wallGap));
    MakeNpcPics::instance()->MakePics();
  });
}

void ToolsWindow::ShowTalents() {
  if (DebugGui::button("Talent points of this base")) {
    SceneManager* const scene = QELCamera::ActiveScene();
    // The three calls below append to the same list, so without this a second press would add to
    // the old report. Their sums can be dropped because the lines contain them.
    talents.clear();
    ArmoyTalentDebug::CulculateDefenceBuildingPoint(scene, talents);
    ArmoyTalentDebug::CulculateDefenceHeroPoint(scene, talents);
    ArmoyTalentDebug::CulculateArmyPoint(scene, talents);
  }
  if (talents.empty()) return;
  DebugGui::scrollArea(scrolled, {380, 200}, [this] {
    for (const std::string& line : talents) DebugGui::label(line);
  });
}

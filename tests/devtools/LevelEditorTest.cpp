// The makers of maps at work: a map is changed, saved and opened again, and the bases of the
// computer get garrisons and pictures, all against the server program.
#include "base/buildings/EmpireCastle.h"
#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "battle/units/ArmyData.h"
#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "devtools/npc/ArmoyTalentDebug.h"
#include "devtools/npc/ConvertNpcHeroPos.h"
#include "devtools/npc/MakeNpcPics.h"
#include "engine/input/Input.h"
#include "engine/store/Json.h"
#include "game/layouts/QELDataManager.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "tests/boot/PlayedGame.h"
#include "tests/engine/store/Logged.h"

namespace {

// Drives the map editor with clicks, keys and text, and checks the result in the scene, in the
// saved layout and in the files the server keeps. Each test starts in edit mode with the editor's
// scene open. The helpers act on whatever is selected or shown at the moment, so a map must be
// opened before a building is selected, and a building selected before its fields are written.
struct LevelEditor : PlayedGame {
  void SetUp() override {
    serve();
    start();
    ASSERT_TRUE(reaches("Login"));
    // Has to be set while the login is still shown, because the way from there leads to the
    // editor's scene.
    SnsGlobal::instance()->isEditMode = true;
    ASSERT_TRUE(reaches("2dtest"));
    Driver::wait(2);
  }

  static BuildSceneManager& home() { return *QELCamera::instance()->buildSceneManager(); }
  static void open(const std::string& map) {
    Driver::click("m_MapList");
    Driver::click(map);
    Driver::click("Open");
    Driver::wait(0.5f);
  }
  static void select(const QELObject& object) {
    // Lets go of the last building first, so that keys and panels act on the new one alone.
    home().UnSelect();
    home().Select(&object.node());
  }
  static void write(const std::string& field, const std::string& text) {
    Driver::click(field);
    // Twenty backspaces empty the field first; the start of a longer text would remain.
    Driver::type(std::string(20, '\b') + text);
  }
  static void press(Key key) {
    // The key stays down for a while and then up for a while, so that frames run in both states
    // and the game can notice each change.
    Input::feedKey(key, true);
    Driver::wait(0.1f);
    Input::feedKey(key, false);
    Driver::wait(0.1f);
  }
  static void answer() {
    Driver::click("btnOK");
    Driver::wait(0.5f);
  }
  // The records of all buildings, by their ids.
  static std::map<int, std::string> layout() {
    // Sorted by id, so two layouts compare equal whatever the order of their buildings in the
    // saved list.
    std::map<int, std::string> records;
    const JsonValue map = QELDataManager::instance()->SaveToString(true, true)->get("map");
    for (const JsonValue& one : *map.list())
      records[one.map()->get("build_id").as<int>()] = VqJson::RuntimeJSON::jsonEncode(one);
    return records;
  }
};

TEST_F(LevelEditor, OpensAMapAgainAsItWasSaved) {
  open("S1M4");
  picture("editor map");
  // The numbers depend on the map, so the checks below are relative to these.
  const int huts = home().GetBuildingCount(BID_Hut), mines = home().GetBuildingCount(BID_GoldMine);
  select(*home().GetBuilding(BID_Hut).front());
  press(Key::Delete);
  answer();
  EXPECT_EQ(home().GetBuildingCount(BID_Hut), huts - 1);
  Driver::click("Gold mine");
  Driver::wait(0.5f);
  // The new mine counts once its place is confirmed.
  Driver::click("Confirm");
  EXPECT_EQ(home().GetBuildingCount(BID_GoldMine), mines + 1);

  select(*home().GetBuilding(BID_TownCenter).front());
  write("panelEdit/level", "6");
  write("iptMapName", "Hilltop");
  Driver::click("Apply");

  const auto castle = home().empireCastle();
  ASSERT_TRUE(castle);
  select(*castle);
  Driver::click("Get");
  Driver::click("Add");
  Driver::wait(0.2f);
  write("lblNum", "12");
  Driver::click("soldierMain/OK");
  picture("editor castle");

  Driver::click("Save");
  ASSERT_TRUE(tells("Save Complete!"));
  answer();
  // Taken before another map is opened. That map must differ, which proves that the scene was
  // really replaced and that the equal layout afterwards was loaded again, not just left standing.
  const auto saved = layout();
  open("S0M1");
  EXPECT_NE(layout(), saved);
  open("S1M4");
  EXPECT_EQ(layout(), saved);
  EXPECT_EQ(home().townCenter()->level(), 6);
  // One kind of troops was added, twelve of it, so one entry with the number 12 must come back.
  ASSERT_EQ(home().empireCastle()->militaryList().size(), 1u);
  EXPECT_EQ(home().empireCastle()->militaryList()[0]->num(), 12);
}

// Those of the sample maps with town center 5 and 2.
TEST_F(LevelEditor, ArmsAndPicturesTheBasesOfTheComputer) {
  const Provoked errors({"Error:SaveScreenshot=>"});
  // Gives an empty value as long as the server has no file for this base, so it can be polled
  // while the game works.
  const auto kept = [](const std::string& uid) {
    const auto file = Files::read(Files::data() + "/backend/computers/" + uid + ".json");
    return file ? json::read(*file, uid) : Value();
  };
  const auto begin = [] {
    ConvertNpcHeroPos::instance()->ConvertPos(ServerPlatform::V2DEV, 5, 5, true, true);
  };
  begin();
  // The lock shows that the first run is under way; the second call has to come in the middle of
  // it.
  ASSERT_TRUE(FrameLoop::runUntil([] { return SnsGameManager::instance()->isLock; }, 10));
  begin();  // on the way to the first base, which is the first of the new run, too
  ASSERT_TRUE(FrameLoop::runUntil([&] { return kept("900055").map(); }, 60));  // the last one
  // This base comes before 900055 in the run, so its file is complete by now.
  const Value garrison = kept("900005").map()->get("castle_soldiers");
  ASSERT_TRUE(garrison.list());
  int troops = 0;
  // Adds up the garrison over its entries. It must not be empty, and must not exceed the room in
  // the castle.
  for (const Value& entry : *garrison.list()) {
    troops += entry.map()->get("num").as<int>();
    EXPECT_LE(entry.map()->get("level").as<int>(), 2);
  }
  const auto castle = QELCamera::ActiveScene()->empireCastle();
  EXPECT_GT(troops, 0);
  EXPECT_LE(troops, castle->housingSpace());

  // The pictures are sorted into folders by town level, and this one is for level 2.
  Files::makeFolder(MakeNpcPics::folder() + "/Town2");
  ZVTools::ZVGdb::IsDebug(true);
  MakeNpcPics::instance()->MakePics();
  const auto picture = [] { return Files::list(MakeNpcPics::folder()); };
  ASSERT_TRUE(FrameLoop::runUntil([&] { return !picture().empty(); }, 60));
  ZVTools::ZVGdb::IsDebug(false);
  const auto name = picture().front();
  // The middle of the name is left open; its start must tell town level 2 and its end the id of
  // the base.
  EXPECT_TRUE(name.starts_with("Town2/Npc_Tlv2_Plv") && name.ends_with("_900002.png")) << name;
  const Ref<Texture> shown = Texture::load(MakeNpcPics::folder() + "/" + name);
  EXPECT_EQ(shown->width, 768);
  EXPECT_EQ(shown->height, 480);
  // Its walls had level 1.
  ASSERT_TRUE(FrameLoop::runUntil([&] { return kept("900002").map(); }, 60));
  const Value buildings = kept("900002").map()->get("buildings");
  // Buildings are kept by id. Just the walls are looked at, which must have gone from level 1 to
  // 2.
  for (const auto& [id, building] : *buildings.map()) {
    if (building.map()->get("build_type").as<int>() == BID_Wall) {
      EXPECT_EQ(building.map()->get("level").as<int>(), 2);
    }
  }
}

// One ballista tower of level 1, and a new player's nine kinds of troops.
TEST_F(LevelEditor, AddsUpTalents) {
  open("S0M1");
  std::vector<std::string> lines;
  // The three sums write into the same list of lines. The single tower gives 10 points, and its
  // line must be there exactly once after all three.
  EXPECT_EQ(ArmoyTalentDebug::CulculateDefenceBuildingPoint(&home(), lines), 10);
  EXPECT_EQ(ArmoyTalentDebug::CulculateDefenceHeroPoint(&home(), lines), 0);
  // One term for each of the nine kinds of troops, 76 together.
  EXPECT_EQ(ArmoyTalentDebug::CulculateArmyPoint(&home(), lines),
            1 + 1 + 1 + 5 + 5 + 4 + 14 + 20 + 25);
  EXPECT_EQ(std::ranges::count(lines, "Level:1 , Talent:10 , "), 1);
}

}  // namespace

/*
 * Opens the computer bases one after another, raises walls that lag behind, and writes a picture
 * of each base to disk. MakePics drops an earlier run and starts getNpcUids, which fetches the
 * uids and opens the first base. After that the outside caller of takeScreenShotDelegate keeps the
 * loop going: TakeScreenshot handles the open base and GetNextUid asks for the next. An error at
 * one base is logged and does not end the run.
 */
#include "devtools/npc/MakeNpcPics.h"

#include "api/base/SetAndDeleteBuildDatas.h"
#include "base/walls_and_items/Wall.h"
#include "core/logs/ZVGdb.h"
#include "devtools/npc/NpcUidService.h"
#include "engine/camera/Camera.h"
#include "engine/camera/Layers.h"
#include "engine/draw/PictureTarget.h"
#include "engine/object/Node.h"
#include "engine/store/Files.h"
#include "engine/time/Routine.h"
#include "engine/web/WebRequest.h"
#include "game/QELUtility.h"
#include "game/buildings/BuildingData.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "net/requests/AskBackend.h"
#include "ui/windows/UISingletonManager.h"

using ZVTools::ZVGdb;

DESCRIBE(MakeNpcPics, Component) {}

static int townLevel() {
  const SceneManager::Objects towns = QELCamera::ActiveScene()->GetBuilding(BID_TownCenter);
  // Both the wall levels and the file name depend on this level, so such a base is given up;
  // TakeScreenshot catches the error.
  if (towns.empty()) throw std::runtime_error("a base without town center");
  return towns.front()->level();
}

Ref<MakeNpcPics> MakeNpcPics::instance() {
  return UISingletonManager::Instance()->Singleton<MakeNpcPics>();
}

std::string MakeNpcPics::folder() { return Files::data() + "/NpcPictures"; }

void MakeNpcPics::MakePics() {
  stopRoutines("getNpcUids");
  uidList.clear();
  takeScreenShotDelegate = nullptr;
  run(getNpcUids().named("getNpcUids"));
}

Routine MakeNpcPics::getNpcUids() {
  // No query is added, so one list covers the bases of all town levels.
  const auto web = NpcUidService::ask(ServerPlatform::QELCN2);
  co_await web->finished();
  if (web->failed()) {
    ZVGdb::L("www.error;" + web->error());
    co_return;
  }
  uidList = NpcUidService::uidsIn(*web);
  listIndex = 0;
  co_await NpcUidService::visitEnds();  // that of a run that was broken off
  // The delegate stays empty until the earlier visit is over, or a base from that run would be
  // saved under the wrong uid.
  takeScreenShotDelegate = {this, &MakeNpcPics::TakeScreenshot};
  GetNextUid();
}

void MakeNpcPics::GetNextUid() {
  if (listIndex < static_cast<int>(uidList.size())) {
    curUid = uidList[listIndex++];
    NpcUidService::visit(curUid);
  } else {
    takeScreenShotDelegate = nullptr;
  }
}

void MakeNpcPics::TakeScreenshot() {
  try {
    if (NpcUidService::visited(curUid)) {
      // The walls come before the picture, so that it is taken with their new levels.
      FixedWallLevels();
      SaveScreenshot();
    }
  } catch (const std::exception& error) {
    ZVGdb::E(std::string("Error:SaveScreenshot=>") + error.what());
  }
  // Stands outside the try block, so that the run also goes on after a base that failed.
  GetNextUid();
}

void MakeNpcPics::FixedWallLevels() {
  const int town = townLevel();
  const Ref<SceneManager> base = QELCamera::ActiveScene();
  for (const Ref<QELBuilding>& building : base->GetBuildingList()) {
    const int level = building->level();
    // With a town of level 7 and a gap of 2, a wall of level 5 stays, while one of level 4 or less
    // is raised to 5.
    if (!dynamic_cast<const Wall*>(building.get()) || town - level <= mGapOfWall) continue;
    const int raised = std::min(town, town - mGapOfWall);
    building->level(raised);
    // The building and its data record each hold a level, so both are set to keep them in step.
    building->BuildingData()->level = raised;
    building->SetLevelUp();
    building->Dirty(true);
  }
  const auto upload = std::make_shared<SetAndDeleteBuildDatas>();
  if (upload->setData(false)) askInBackground(upload);
}

void MakeNpcPics::SaveScreenshot() {
  constexpr int width = 768, height = 480;
  constexpr float wholeBase = 16;
  const Ref<PictureTarget> target = PictureTarget::create("Base", width, height);
  // The container owns the capture camera, so both go away at the end of the method, also when an
  // error is thrown.
  const std::unique_ptr<Node> container = Node::createTemplate("__ScreenshotCameraContainer");
  auto* const capture = container->add<Camera>();
  capture->target = target;
  const unsigned layers = Layers::mask({"Ground", "Obstacles", "Pop"});
  for (Camera* camera : Camera::all()) {
    if (!(camera->layerMask & layers)) continue;
    // The camera is widened just long enough for its settings to be copied, then gets its own size
    // back before anything is drawn, so the player's view does not change.
    const float size = std::exchange(camera->size, wholeBase);
    capture->copySettings(*camera);
    camera->size = size;
    capture->layerMask &= ~Layers::mask(Layers::Chat);  // it waits beside the usual view
    // The matching cameras draw in turn into the same target, which is why it is read only after
    // the loop.
    capture->drawOnce();
  }
  const std::string png = target->read({0, 0, width, height})->png();

  const int town = townLevel();
  const int player = QELUtility::PlayerExp2Level(PlayerManager::instance()->Opponent->GetExp());
  const std::string place = fmt::format("{}/Town{}", folder(), town);
  const std::string name = fmt::format("Npc_Tlv{}_Plv{}_{}.png", town, player, curUid);
  // The uid becomes part of the file name, where a slash would be read as a folder.
  if (curUid.find('/') != std::string::npos) throw std::runtime_error(name + " is no file name");
  if (!Files::folderExists(place)) throw std::runtime_error("there is no folder " + place);
  if (png.empty() || !Files::write(place + "/" + name, png)) {
    throw std::runtime_error("cannot write " + name);
  }
}

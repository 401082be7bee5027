// The mode itself: how the home base is made, entered and left, and what it does each frame.
#include "base/scene/BuildSceneManager.h"

#include "base/buildings/Hut.h"
#include "base/buildings/LuaGiftBuilding.h"
#include "base/buildings/TownCenter.h"
#include "base/nature/BuildTombstoneDecorator.h"
#include "base/nature/NaturalManager.h"
#include "base/nature/QELNatural.h"
#include "base/resources/ResourceGarage.h"
#include "base/scene/BoughtBuilding.h"
#include "base/scene/HomeBase.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "base/training/IntegratedTrainingData.h"
#include "base/training/MilitaryCamp.h"
#include "base/walls_and_items/Wall.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/simulators/BuildOverlapHelper.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "base_ui/simulators/WallRuneSimulator.h"
#include "battle/hero_posts/RallyPoint.h"
#include "battle/hero_posts/RallyPointData.h"
#include "battle/units/ArmyData.h"
#include "battle/units/Hero.h"
#include "channels/aggregation/TorviProxy.h"
#include "channels/aggregation/YijieAdapter.h"
#include "channels/platform/ZVSdkAdapter.h"
#include "channels/stores/UCProxy.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/BuildingData.h"
#include "game/buildings/BuildingTemplates.h"
#include "game/effects_and_sound/ZVCustomEffectUtils.h"
#include "game/map/AStarPath.h"
#include "game/map/BuildingAreaManager.h"
#include "game/map/MapManager.h"
#include "game/objects/AccelerateData.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroSoulManager.h"
#include "heroes/screens/HeroFashionManager.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/player_challenges/ChallengeManager.h"
#include "net/commands/Scmd10000.h"
#include "net/link/OnCommand.h"
#include "net/session/CmdCallEvent.h"
#include "net/session/DataAsyncHelper.h"
#include "net/session/EndOfSession.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/PetUidGenerator.h"
#include "pets/fighting/UIQelPet.h"
#include "scripting/AssetbundleManager.h"
#include "scripting/QelCsProxy.h"
#include "shop/vip/VipManager.h"
#include "tutorial/QelTutorialManager.h"
#include "tutorial/QelTutorialSkeletonUI.h"
#include "tutorial/TutRoot.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/hud/BuildUI.h"
#include "ui/hud/CommomUI.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"
#include "ui/windows/UICustomQueueManager.h"
#include "ui/windows/UISplashAndTitle.h"

using Conf::LangMappingKeys;

DESCRIBE(BuildSceneManager, LowLimitSceneManager) {
  PARTS(MaxCreateFrames);
  STATICS(sAddictionCmd);
  FUNCTIONS(UpdateHeroFashion, ChangeVaultCapacity, GetVaultCapacity);
}

DESCRIBE(BuildSceneManager_WarningConf) { FIELDS(warningTime); }

namespace {

int constant(const std::string& key) {
  return Conf::GameplayConfManager::Instance()->GetConfField(key);
}

// The shared queue, when the barracks have one.
std::shared_ptr<QuvData::IntegratedTrainingData> sharedTraining() {
  return IntegratedTrainingManager::IsOn() ? IntegratedTrainingManager::Instance()->Data()
                                           : nullptr;
}

CommomUI& hud() { return *QuvGameManager::instance()->commomUI; }

// Some stores want to know who plays.
void tellStore() {
  PlayerData& player = ::player();
  const int site = player.SITE_ID;
  const auto tell = [&](YijieSdkBase* store) {
    store->setRoleData(player.GetNickName(), std::to_string(player.GetLevel()),
                       std::to_string(player.SERVER_ID), player.SERVER_NAME);
  };
  if (site == 300 && QuvUIUtility::sUseYijieSdkForTorvi) tell(TorviProxy::Instance());
  if (site == 502) tell(UCProxy::Instance());
  if (site != 41 && site != 501 && site != 504) return;
  const auto store = QuvSP::IPlatform::Current();
  if (auto* yijie = dynamic_cast<QuvSP::YijieAdapter*>(store.get())) {
    yijie->QuvSetRoleData();
    yijie->QuvEnterServer();
  } else if (auto* sdk = dynamic_cast<QuvSP::ZVSdkAdapter*>(store.get())) {
    sdk->QuvEnterServer();
  }
}

}  // namespace

Ref<Node> BuildSceneManager::Selected() const { return SceneManager::Selected(); }

void BuildSceneManager::Selected(Node* object) {
  // What was selected before is released while mSelected still names it. Selecting the same object
  // again does not release it.
  if (mSelected != object) UnSelect();
  SceneManager::Selected(object);
}

// Whether the tables tell what each storage holds: rows may be missing.
static bool knowsStorages(BuildSceneManager& base) {
  const Ref<TownCenter> town = base.townCenter();
  if (town->maxStoredGold() < 1 || town->maxStoredFood() < 1) return false;
  for (const QELObjectID kind : {BID_TownCenter, BID_GoldStorage, BID_Barn, BID_IronStorage}) {
    const int highest = Conf::BuildingConfManager::Instance()->GetMaxLevel(kind);
    for (const Ref<QELObject>& building : base.GetBuilding(kind)) {
      const auto* const storage = dynamic_cast<const ResourceGarage*>(building.get());
      if (building->level() > highest) return false;
      if (storage && building->level() > 0 && storage->totalStorageCapacity() < 1) return false;
    }
  }
  return true;
}

// The order of the steps matters. The buildings come first and then the huts, so that the limits
// are measured over all of them. What the player owns is cut to those limits, and only then is it
// spread over the storages.
void BuildSceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) {
  // Huts are bought. One may have come to the server alone, when the game had ended.
  auto all = records;
  // Null records count as no hut and stay in front, so createBought, which reads its record at
  // once, gets none. The order within both groups is kept.
  const auto huts = std::stable_partition(all.begin(), all.end(), [](const auto& record) {
    return !record || record->objectID != BID_Hut;
  });
  SceneManager::OnCreate({all.begin(), huts});
  // By now the other buildings have been created, so createBought can see which cells are taken. A
  // hut that fails does not stop the next.
  for (const auto& hut : std::ranges::subrange(huts, all.end()))
    guarded("creating a hut", [&] { createBought(*this, hut); });
  PlayerData& player = *mPlayerData;
  player.UpdateExp();
  player.InitLevel();
  const bool damaged = player.BuildData && player.BuildData->contains("damaged");
  // The entry is read as a building id. refUID_Building keeps the highest id met, here as in
  // Enter, so it has to reach this one too.
  if (damaged)
    refUID_Building = std::max(refUID_Building, player.BuildData->get("damaged").as<int>());
  // When this is false FitResources only measures, so incomplete data takes nothing from the
  // player.
  mKnowsRoom = townCenter() && !damaged && knowsStorages(*this);
  if (townCenter()) FitResources();
  AssignResources();
  for (const auto& [uid, object] : mDictHut) {
    if (auto* hut = dynamic_cast<Hut*>(object.get())) hut->CheckWork();
  }
  UpdateWorkerNum();
  InitMilitaryCampHint();
  if (!SnsGlobal::instance()->isEditMode) {
    if (const auto naturals = NaturalManager::instance()) {
      naturals->RespawnNatural(mDictNatural.size());
    }
  }
  mCachedLetterCount = 0;
  for (const auto& [uid, object] : mDictDecoration) {
    if (object && QELUtility::IsLetterDecoration(object->objectID)) ++mCachedLetterCount;
  }
  CheckVipShipVisable();
  tellStore();
}

void BuildSceneManager::MeasureStorages() {
  mPlayerData->InitGoldMax(GetResourceNumMax(RESOURCE_Gold));
  mPlayerData->InitFoodMax(GetResourceNumMax(RESOURCE_Food));
  mPlayerData->InitIronMax(GetResourceNumMax(RESOURCE_Iron));
}

void BuildSceneManager::FitResources() {
  PlayerData& player = *mPlayerData;
  MeasureStorages();
  if (!mKnowsRoom) return;
  bool isTooMuch = false;
  const auto fit = [&](int amount, int most, void (PlayerData::*set)(int)) {
    // With 1200 gold and a limit of 1000 the player is set to 1000 and the notice follows. A
    // negative amount is raised to 0 without a notice, as fitting is then the larger one. The
    // inner max keeps the range valid if a limit is below zero.
    const int fitting = num::clamp(amount, 0, std::max(most, 0));
    if (fitting != amount) (player.*set)(fitting);
    isTooMuch = isTooMuch || fitting < amount;
  };
  fit(player.GetGold(), player.GetGoldMax(), &PlayerData::SetGold);
  fit(player.GetFood(), player.GetFoodMax(), &PlayerData::SetFood);
  fit(player.GetIron(), player.GetIronMax(), &PlayerData::SetIron);
  // Told once, even when several resources were cut.
  if (isTooMuch) Purse::tellNoRoom();
}

void BuildSceneManager::AssignResources() {
  AssignResourceToStorages(RESOURCE_Gold, mPlayerData->GetGold(), true);
  AssignResourceToStorages(RESOURCE_Food, mPlayerData->GetFood(), true);
  AssignResourceToStorages(RESOURCE_Iron, mPlayerData->GetIron(), true);
}

// Many services wait for the base. One that fails keeps no other from being told.
void BuildSceneManager::LateOnCreate() {
  // Upgrades that have ended by now let waiting soldiers in: who is there already must count.
  guarded("filling the camps", [] {
    if (const auto training = sharedTraining()) training->InitRuntimeDatas();
  });
  SceneManager::LateOnCreate();
  guarded("reading the VIP data", [] { VipManager::Instance()->ReadVipData(); });
  guarded("closing the title", QuvUI::UISplashAndTitle::Close);
  guarded("telling the scripts", [] { QuvLua::QelCsProxy::Instance()->CreateBuildScene(); });
  guarded("opening the link", [] { SnsGlobal::instance()->CreateRequestSocket(); });
  guarded("starting the training", [] {
    if (const auto training = sharedTraining()) {
      training->InitTrainingSettings();
      IntegratedTrainingManager::Instance()->SetBarracksAccData();
      IntegratedTrainingManager::Instance()->IntegratedTrainOffline();
    }
  });
  guarded("showing the missions", [this] { ShowMissions(); });
  if (constant(CmdCallEvent::cOverlapKey) > 0) {
    guarded("checking the map", [] { ZVTools::BuildOverlapHelper::Instance()->InitMapFlags(); });
  }
  guarded("placing the pets", [this] { CreateDefensePets(true); });
  guarded("watching the uploads", [] { ZVTools::DataAsyncHelper::Instance()->Init(); });
  QuvData::BuildTombstoneDecorator::Instance()->SetScene(this);
  ZVTools::AssetbundleManager::Instance()->LoadAssetBundleImmediate(
      QuvUI::ZVCustomEffectUtils::sAbCommonEffectName);
  guarded("emptying the queue of screens",
          [] { QuvUI::UICustomQueueManager::Instance()->Clear(); });
  if (const auto templates = PrefabAssets::Instance()) templates->SetRuntimeAtlasDelegate();
  guarded("looking for hero souls", [] {
    auto* souls = QuvData::HeroSoulManager::Instance();
    const Delegate<void(const std::shared_ptr<Inv::Item>&)> changed{
        souls, &QuvData::HeroSoulManager::OnItemDataChanged};
    auto& event = ItemDataManager::Instance()->onItemChanged;
    // Taken off before it is put on, so the handler is there once, however often the base is made.
    event -= changed;
    event += changed;
    // Souls that are already owned cause no change event, so they are looked at once here.
    souls->CheckHeroCompounds();
  });
  guarded("dressing the heroes", [] {
    auto* const fashions = QuvData::HeroFashionManager::Instance();
    fashions->LoadFashionData({fashions, &QuvData::HeroFashionManager::WearChosenLooks});
  });
}

void BuildSceneManager::ShowMissions() {
  const Ref<Node> tip = QuvGameManager::instance()->buildUI->achievementTip->parent();
  auto* tutorials = QelTut::QelTutorialManager::Instance();
  // The tip and the skeleton screen take turns. Until the tutorials are released the tip shows and
  // nothing below runs; afterwards it is hidden and the screen opens under the same parent.
  tip->active(!tutorials->IsReleased());
  if (!tutorials->IsReleased()) return;
  tutorials->SetActiveMissions();  // soldiers who got ready may have asked for them too early
  tutorials->InitTutorials();
  QelTut::QelTutorialSkeletonUI::Open<QelTut::QelTutorialSkeletonUI>(
      tutorials->Data(), "QelTutorialSkeletonUI", tip->parent());
}

// Takes up again what Exit put down. The root goes active before the buildings are reset, and the
// resources are spread after that, over storages that have been reset. ReplacedBuildings does
// something only when a layout is waiting, and its routine may go on for several frames after this
// method has returned.
void BuildSceneManager::Enter() {
  SceneManager::Enter();
  QelPet::PetUidGenerator::Instance()->Reset();
  root->active(true);
  CheckVipShipVisable();
  for (const Ref<QELBuilding>& building : GetBuildingList()) {
    if (!building) continue;  // one before it has taken it away
    const bool ordinary = !dynamic_cast<QuvLua::LuaGiftBuilding*>(building.get());
    // Read before Reset, as the building may be gone after it. The ids of gifts are left out.
    if (ordinary) refUID_Building = std::max(refUID_Building, building->uID);
    building->Reset();  // may take it away
  }
  if (!SnsGlobal::instance()->isEditMode) AssignResources();
  InitMilitaryCampHint();
  for (const auto& [uid, npc] : mDictNpc) {
    if (!npc || npc->objectID != AID_Farmer) continue;
    MessageRouter::instance()->SendNpcSetStateMessage(STATE_Seek, npc->uID, npc->uID, 0);
  }
  CloudFadeUI::instance()->FadeOut();
  QuvLua::QelCsProxy::Instance()->EnterBuildMode();
  PlayAccelerateEffects();
  if (sharedTraining()) {
    IntegratedTrainingManager::Instance()->IntegratedTrainOffline();
    IntegratedTrainingManager::Instance()->SetBarracksAccData();
  }
  ReplacedBuildings();
  ResumeControls();
  ResetWallRuneAnim();
  ClearGodPets();
  guarded("placing the pets", [this] { CreateDefensePets(true); });
  QuvData::ZVGlobalDataManager::Instance()->SetReplay(false);
}

// Exit switches cldGoldRoot off and hides the iron bar; both come back here. Drag and zoom are set
// too, whatever another scene has left them at.
void BuildSceneManager::ResumeControls() {
  hud().cldGoldRoot->enabled(true);
  MessageRouter::instance()->ClearCachedMessages();
  const auto camera = QELCamera::instance();
  camera->useDrag = camera->useZoom = true;
  camera->SetPetEffectCamera(false);
  SetIronBar(true);
  const auto game = QuvGameManager::instance();
  game->SetHomeMap();
  game->ShowFriendBuildInfo();
  game->ShowFriendCampArmy();
  game->ShowFriendExp();
}

// Unfinished placing, moving and selecting is undone first, while the objects and the map are
// still there. Then the buildings are cleared, the hero posts are noted in mHeroes, and the units
// are cleared. The map, the paths and the messages are emptied after that, and the root is hidden
// until Enter shows it again.
void BuildSceneManager::Exit() {
  // Stopped halfway, the routine leaves mIsLoadedLocalMap set, so the next Enter places all
  // buildings from the start.
  stopRoutines("ReplaceBuildings");
  hud().cldGoldRoot->enabled(false);
  CancelBuild();
  if (isSelectVol()) {
    // The selection may end only after the walls have gone back, since its list names them.
    for (const Ref<QELBuilding>& wall : Buildings(mSelectVolList)) wall->CancelMove();
    EndVolSelect();
    UpdateBuildingOperate();
  }
  if (mSelected) mSelected->send("CancelMove");
  UnSelect();
  mHeroes.clear();
  for (const Ref<QELBuilding>& building : GetBuildingList()) {
    building->Clear();
    // Each post gets a record of its own here because mDictRallyPoint is cleared below.
    if (const auto* rally = dynamic_cast<const RallyPoint*>(building.get())) {
      mHeroes.push_back(std::make_shared<RallyData>(*rally->BuildingData(), rally->heroID()));
    }
  }
  for (ObjectDict* dict : {&mDictArmy, &mDictEnemyArmy, &mDictRallyPoint}) ClearHelper(*dict);
  AStarPath::instance()->Clear();
  MapManager::instance()->Clear();
  MessageRouter::instance()->Clear();
  BuildingAreaManager::instance()->Clear();
  root->active(false);
  QELUtility::FreeArmyMat();
  if (const auto naturals = NaturalManager::instance()) naturals->Clear();
  SetIronBar(false);
  ResetWallRuneAnim();
  QelPet::PetUidGenerator::Instance()->Reset();
}

void BuildSceneManager::AddBuildToDict(QELBuilding* building) {
  // Keyed by the id in the record, so the building must have its data by now. A second one with
  // the same id takes the place of the first.
  mDictOther[building->BuildingData()->uniqueID] = building;
}

void BuildSceneManager::AttachHomeStateMachine(QELObject* object) { AttachStateMachine(object); }

void BuildSceneManager::onFrame() {
  // Nothing below runs while another scene is active, so a notice for CheckAddiction waits until
  // the player is home.
  if (*SnsGlobal::isInResetMode || QELCamera::ActiveScene() != this) return;
  checkUnlockArch();
  CheckAddiction();
  if (sharedTraining()) IntegratedTrainingManager::Instance()->UpdateTraining();
}

// The scene has the place in the harbour. The ship is made of the tables, as all buildings are.
void BuildSceneManager::CheckVipShipVisable() {
  if (!vipShip) return;
  vipShip->active(PlayerManager::instance()->IsVipShipOnline());
  // This is called on creation and again on each entry. A ship made earlier is found as a child,
  // so no second one is added.
  if (!vipShip->active() || !vipShip->children().empty()) return;
  if (const Ref<QELObject> ship = BuildingTemplates::of(BID_VipShip)) {
    Node::instantiate(&ship->node(), vipShip)->localPosition({});
  }
}

// The room of all camps is one sum, so they share one flag: as long as one of two camps has a
// place free, neither shows as full.
void BuildSceneManager::InitMilitaryCampHint() {
  const bool full = MilitaryCamp::SpaceOfAll().left() == 0;
  for (const Ref<MilitaryCamp>& camp : militaryCampList()) camp->full(full);
}

void BuildSceneManager::PlayAccelerateEffects() {
  for (const Ref<QELBuilding>& building : GetBuildingList()) {
    if (const auto boost = building->AccData()) boost->Notify();
  }
}

// Only marks the layout as waiting; ReplacedBuildings does the work. With 95 buildings and
// MaxCreateFrames at 10 a batch is 9. With fewer buildings than batches it is 0, and the routine
// then pauses after each building. The lower bound of 1 avoids a division by zero.
void BuildSceneManager::ApplyLocalMap() {
  mIsLoadedLocalMap = true;
  const int batches = std::max(MaxCreateFrames, 1);
  mPerFrameNum = static_cast<int>(GetBuildingList().size()) / batches;
}

void BuildSceneManager::ReplacedBuildings() {
  if (!mIsLoadedLocalMap) return;
  // All leave the map before one is placed. Otherwise a new cell could still be held by a
  // neighbour that is about to move away itself.
  for (const Ref<QELBuilding>& building : GetBuildingList()) building->LeaveMap();
  run(AynscSetBuildingPosition(0.03f).named("ReplaceBuildings"));
}

// Buildings take their recorded places first; what grows by itself, and gifts, get what is left.
Routine BuildSceneManager::AynscSetBuildingPosition(float delay) {
  const auto buildings = GetBuildingList();
  // Kept far above the map until its turn comes, so that it does not stand at its old place
  // meanwhile.
  for (const Ref<QELBuilding>& building : buildings) building->node().position({0, 10000, 0});
  int placed = 0;
  for (const bool yields : {false, true}) {
    for (const Ref<QELBuilding>& building : buildings) {
      // The list was made before the pauses, so an entry may be gone by now.
      if (!building || Yields(*building) != yields) continue;
      // The second pass begins when all of the first have their places, so FindRoom sees which
      // cells are left. A building that it has destroyed must not be placed.
      if (yields && !FindRoom(*building)) continue;
      building->ReplacedBuildPosition();
      // With batches of 9 the pause comes after the 9th building, the 18th and so on. The count
      // runs on from the first pass into the second.
      if (++placed < mPerFrameNum) continue;
      placed = 0;
      co_await seconds(delay);
    }
  }
  // Waits until the last wall stands at its new place.
  AdjustWallDirections();
  mIsLoadedLocalMap = false;
}

bool BuildSceneManager::Yields(const QELBuilding& building) {
  return dynamic_cast<const QELNatural*>(&building) ||
         dynamic_cast<const QuvLua::LuaGiftBuilding*>(&building);
}

// False when there is none: then it is gone.
bool BuildSceneManager::FindRoom(QELBuilding& building) {
  const MapRect rect = building.BuildingRect();
  const auto map = MapManager::instance();
  // ReplacedBuildings has taken the building off the map, so its own old cells do not count as
  // taken here.
  if (!map->IsOccupancy(rect)) return true;
  const MapPos cell = map->FindEmptyPos(rect.leftTop, rect.width, rect.height);
  auto* gift = dynamic_cast<QuvLua::LuaGiftBuilding*>(&building);
  if (cell.x < 0 && cell.y < 0) {
    // Yields lets only naturals and gifts come here, so what is no gift must be a natural. The
    // static_cast relies on that.
    gift ? gift->ForceDestroy() : static_cast<QELNatural&>(building).ForceDestroy();
    return false;
  }
  // The new cell goes into the record because ReplacedBuildPosition, which is called next, places
  // the building from there.
  building.BuildingData()->leftTopPos = QELUtility::TwoDimenToOneDimen(cell, OT_Building);
  if (!gift) building.Dirty(true);  // gifts are no part of the layout
  return true;
}

void BuildSceneManager::AdjustWallDirections() {
  for (const auto& [uid, object] : mDictWall) {
    if (auto* wall = dynamic_cast<Wall*>(object.get())) wall->InitWallDirect();
  }
}

void BuildSceneManager::SetIronBar(bool show) {
  // With the setting below 1, or without the text, the bar stays as it is, for show and hide
  // alike.
  if (constant(cHideIronKey) >= 1 && hud().IronNumTxt) {
    hud().IronNumTxt->node().parent()->active(show);
  }
}

void BuildSceneManager::ResetWallRuneAnim() {
  using ZVTools::WallRuneSimulator;
  if (const auto runes = ZVTools::SimulatorManager::Instance()->GetSimulator<WallRuneSimulator>()) {
    runes->ResetSimulator();
  }
}

void BuildSceneManager::ClearGodPets() {
  for (const auto& [id, hero] : player().heroDict) hero->GodPet(nullptr);
}

void BuildSceneManager::NewGodPets() {
  for (const auto& [id, hero] : player().heroDict) hero->NewGodPet();
}

void BuildSceneManager::ClearDefensePet(const std::shared_ptr<QelPet::DefensePet>& post) {
  if (!post) return;
  for (const Ref<QELAvatar>& unit : GetArmyList()) {
    auto* pet = dynamic_cast<QelPet::UIQelPet*>(unit.get());
    // Passes over ordinary pets and those with another pet_id. The first match is destroyed and
    // the search ends, so the list is not walked on with an object gone.
    if (!pet || !pet->IsDefensePet() || pet->Data()->item->pet_id != post->pet_id) continue;
    DestroyObject(pet);
    return;
  }
}

// Heroes are matched by objectID, so each unit of that kind on the field gets its new look, not
// just one.
void BuildSceneManager::UpdateHeroFashion(const std::shared_ptr<HeroData>& changed) {
  for (const auto& [uid, unit] : RealArmyDict()) {
    auto* hero = dynamic_cast<Hero*>(unit.get());
    if (hero && hero->objectID == changed->objectID) hero->SetHeroTextures();
  }
}

Ref<QELObject> BuildSceneManager::GetCustomPrefab(int objectID) { return GetPrefab(objectID, 1); }

void BuildSceneManager::ClearInEditMode() {
  CancelSelect();  // also what is just being placed
  Clear();
}

// Asked in each frame, so the cheap tests come first. The hint waits until its entry is at the
// front of popUis. While the town level or the war points fall short the entry stays there and is
// tried again in the next frame.
void BuildSceneManager::checkUnlockArch() {
  using PopSk = SnsGameManager::PopSk;
  if (hasShowUnlockArchTip) return;
  auto& waiting = SnsGameManager::instance()->popUis;
  if (waiting.empty() || waiting.front() != PopSk::Arch) return;
  if (GetBuildingCount(BID_Arch) > 0) {
    hasShowUnlockArchTip = true;
    return;
  }
  const PlayerData& player = *mPlayerData;
  // The row for level 0 gives the price of building it; without that row no hint is given.
  const auto price = Conf::BuildingConfManager::Instance()->GetUpgradeData(BID_Arch, 0);
  if (!townCenter() || townCenter()->level() < player.UnlockWorldWarLevel() || !price ||
      player.GetWarPoints() < price->buildCost) {
    return;
  }
  hasShowUnlockArchTip = true;
  if (TutRoot* const lessons = TutRoot::sInstance()) lessons->StartUnlockArcEnd();
  // Taken out so that the next entry of the queue gets its turn.
  std::erase(waiting, PopSk::Arch);
}

// The handler only stores the notice, as it can arrive while another scene is active. One that
// comes before the last was taken up replaces it.
static const OnCommand<protocol::s2c::Scmd10008> Scmd10008Handler([](const auto& told) {
  *BuildSceneManager::sAddictionCmd = told;
});

void BuildSceneManager::CheckAddiction() {
  // Emptied as it is read, so that a notice is acted on once although this runs in each frame.
  const auto notice = std::exchange(*sAddictionCmd, nullptr);
  if (!notice) return;
  endPlay();
  if (const auto challenges = Pvp::ChallengeManager::Instance()) challenges->Clear();
  const auto conf = Conf::GameSettingsConfManager::Instance()->GetConfig<WarningConf>();
  tellPlayer({this, &BuildSceneManager::ForceCloseGame},
             text::format(LangMappingKeys::WM_AddictionHint(),
                          {QELUtility::ConvertToString(notice->a_restTime)}),
             LangMappingKeys::DC_Message(), LangMappingKeys::DC_OK());
  // The timer closes the game even if the player leaves the message open. Without a configuration
  // the time is 0, so hardly any time is left to read it.
  run(DelayClose(conf ? conf->warningTime : 0));
}

Routine BuildSceneManager::DelayClose(float time) {
  co_await seconds(time);
  ForceCloseGame(true);
}

// Called with the answer to the message and with true by DelayClose. On false nothing happens
// here, and the timer goes on.
void BuildSceneManager::ForceCloseGame(bool immediate) {
  if (immediate) SnsGlobal::GameQuit(true);
}

void BuildSceneManager::lastestBuilding(QELBuilding* building) { mLastestBuilding = building; }

/*
 * Shows the map's player and the selected building in text fields and labels, and writes changed
 * values back. SetBuildInfo sets the building that the other methods work on. OnClickApply stores
 * the name and the resources first and then the level, either for the selected building or for a
 * whole group of walls; ApplyLevel ends by showing the building again.
 */
#include "devtools/level_editor/PanelEdit.h"

#include "base/buildings/TownCenter.h"
#include "base/resources/ResourceGarage.h"
#include "base/scene/BuildSceneManager.h"
#include "base/walls_and_items/Wall.h"
#include "battle/defences/Defence.h"
#include "battle/units/AttackComponent.h"
#include "config/buildings/BuildingConfManager.h"
#include "engine/input/Input.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/TextInput.h"
#include "game/AtHand.h"
#include "game/buildings/BuildingData.h"
#include "game/map/AStarPath.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"

using Conf::LangMappingKeys;

DESCRIBE(PanelEdit, Component) {
  PARTS(iptMapName, iptMapGood, iptMapFood, lblMapName, level, goldMax, goldStorage, foodMax,
        foodStorage, ironMax, ironStorage, objectID, hp, attack, range, attackType, attackAreaRange,
        info);
  HANDLERS(OnClickApply, OnClickDelete, SelectVol);
}

namespace {

constexpr const char* nothing = "Null";

void show(const Ref<Label>& label, int value) { label->text(std::to_string(value)); }

// Nothing instead of 0 for text that is no number, so callers can leave the old value alone.
std::optional<int> numberIn(const Ref<TextInput>& input) {
  int number = 0;
  return text::parse(input->text(), number) ? std::optional(number) : std::nullopt;
}

}  // namespace

void PanelEdit::onStart() { ShowPlayer(); }

void PanelEdit::onFrame() {
  if (!mData || !Input::keyPressed(Key::Delete)) return;
  for (const Ref<TextInput>& input : {iptMapName, iptMapGood, iptMapFood, level}) {
    // While a field is being edited the key belongs to its text, not to the building.
    if (input->selected()) return;
  }
  askPlayer({this, &PanelEdit::OnClickDelete}, "Delete building?");
}

void PanelEdit::ShowPlayer() {
  iptMapName->text(player().GetNickName());
  lblMapName->text(LangMappingKeys::GetString(player().GetNickName()));
  iptMapGood->text(std::to_string(player().GetGold()));
  iptMapFood->text(std::to_string(player().GetFood()));
}

void PanelEdit::SetMapInfo() {
  for (const Resource resource : {RESOURCE_Gold, RESOURCE_Food, RESOURCE_Iron}) {
    QELCamera::ActiveScene()->InitResourceStorages(resource);
  }
  // Reads the values back from the player, so a corrected entry shows: a typed -5 turns into 0.
  ShowPlayer();
  QELCamera::ActiveScene()->AssignResourceToStorages(RESOURCE_Gold, player().GetGold(), true);
  QELCamera::ActiveScene()->AssignResourceToStorages(RESOURCE_Food, player().GetFood(), true);
  QELCamera::ActiveScene()->AssignResourceToStorages(RESOURCE_Iron, player().GetIron(), true);
}

void PanelEdit::SetBuildInfo(QELBuilding* data) {
  mData = data;
  // With null the labels keep their last text, but neither the Delete key nor a typed level
  // reaches that building any more.
  if (!data) return;
  objectID->text(enumText(data->objectID));
  level->text(std::to_string(data->level()));
  show(hp, data->totalHP());
  for (const Ref<Label>& label :
       {goldMax, goldStorage, foodMax, foodStorage, attack, range, attackType, attackAreaRange}) {
    // Put in first because the code below fills in only what the building has: a barracks, for
    // instance, keeps this text for its attack.
    label->text(nothing);
  }
  ShowStores(*data);
  if (!dynamic_cast<const Defence*>(data)) return;
  const AttackComponent& weapon = *data->attackComponent();
  show(attack, weapon.damage());
  range->text(text::shown(weapon.range()));
  attackType->text(weapon.damageType() == DAMAGE_Single ? "Single" : "Area");
  attackAreaRange->text(text::shown(weapon.areaRange()));
}

void PanelEdit::ShowStores(const QELBuilding& building) {
  // The town center comes first because it holds gold and food together, each with its own
  // getters; another store has one resource, which decides the pair of labels to fill.
  if (const auto* centre = dynamic_cast<const TownCenter*>(&building)) {
    show(goldMax, centre->maxStoredGold());
    show(goldStorage, centre->curStoredGold());
    show(foodMax, centre->maxStoredFood());
    show(foodStorage, centre->curStoredFood());
    return;
  }
  const auto* store = dynamic_cast<const ResourceGarage*>(&building);
  if (!store) return;
  const auto fill = [store](const Ref<Label>& most, const Ref<Label>& held) {
    show(most, store->totalStorageCapacity());
    show(held, store->curStorageCapacity());
  };
  if (store->storageResource() == RESOURCE_Gold) fill(goldMax, goldStorage);
  if (store->storageResource() == RESOURCE_Food) fill(foodMax, foodStorage);
  if (store->storageResource() == RESOURCE_Iron) fill(ironMax, ironStorage);
}

void PanelEdit::OnClickApply() {
  info->text("......");
  const std::string name = iptMapName->text();
  if (name.empty()) {
    info->text("Please input map name!");
    return;
  }
  const SnsGlobal& global = *SnsGlobal::instance();
  // A name that would have to be altered is refused, not shortened, and the return comes before
  // anything is stored.
  if (global.ConstrainPlayerName(name) != name) {
    showRedTip(LangMappingKeys::WM_LongName());
    return;
  }
  player().SetNickName(name);
  // Unreadable text keeps the player's amount, and a negative number is raised to 0.
  if (const auto gold = numberIn(iptMapGood)) player().InitGold(std::max(0, *gold));
  if (const auto food = numberIn(iptMapFood)) player().InitFood(std::max(0, *food));
  SetMapInfo();

  const std::optional<int> typed = numberIn(level);
  const Ref<BuildSceneManager> home = QELCamera::instance()->buildSceneManager();
  if (!home->isSelectVol()) {
    // A single building is initialised anew even without a readable level, whereas a group is left
    // alone in that case.
    if (mData) ApplyLevel(*mData, typed);
  } else if (typed) {
    // Loops over a copy, so a change of the selection on the way cannot disturb the loop.
    for (const Ref<QELBuilding>& wall : BuildSceneManager::Buildings(home->selectVolList())) {
      ApplyLevel(*wall, typed);
    }
  }
}

void PanelEdit::ApplyLevel(QELBuilding& building, std::optional<int> typed) {
  if (typed) {
    const int highest = Conf::BuildingConfManager::Instance()->GetMaxLevel(building.objectID);
    // If the highest level is 10, a typed 14 becomes 10 and a typed -3 becomes 0; both bring up
    // the message.
    const int level = std::clamp(*typed, 0, highest);
    if (level != *typed) info->text(fmt::format("Levels go from 0 to {}", highest));
    building.level(level);
    // The level is kept in the building and in its data; the two have to agree before the building
    // is initialised again below.
    building.BuildingData()->level = level;
  }
  building.InitWithPredefinedData();
  building.SetLevelUp();
  building.Dirty(true);
  // This also makes the building the selected one, so after a group the panel shows its last wall.
  SetBuildInfo(&building);
}

void PanelEdit::OnClickDelete(int ret) {
  if (ret == 0) return;
  const Ref<BuildSceneManager> home = QELCamera::instance()->buildSceneManager();
  if (home->isSelectVol()) {
    // Copied before EndVolSelect ends the selection, since the walls are still needed for the
    // loop.
    const BuildSceneManager::Buildings walls = home->selectVolList();
    home->EndVolSelect();
    for (const Ref<QELBuilding>& wall : walls) QELCamera::ActiveScene()->DestroyObject(wall);
  } else if (mData) {
    QELCamera::ActiveScene()->DestroyObject(mData);
  }
  mData = nullptr;
}

void PanelEdit::SelectVol() {
  const auto home = QELCamera::ActiveScene<BuildSceneManager>();
  const Ref<Node> selected = home ? home->Selected() : nullptr;
  // Only a selected wall can start a group; in a scene of another kind home is null and nothing
  // happens.
  if (auto* wall = selected ? selected->get<Wall>() : nullptr) home->SelectVolBuilding(wall);
}

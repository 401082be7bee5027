// Whom the equip window can bless: the list, and the one that is chosen with its two blessings.
#include "base/scene/BuildSceneManager.h"
#include "base/training/TrainingBuilding.h"
#include "battle/units/ArmyViewPrefab.h"
#include "battle/units/Hero.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/camera/Collider.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Grid.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/buildings/BuildingData.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"
#include "inventory/blessing_equipment/BlessEquipmentSpace.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"
#include "inventory/blessing_equipment/HoroscopeSelect.h"
#include "inventory/blessing_equipment/HoroscopeUIRoot.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/EquipInfo.h"
#include "ui/events/HoroscopeItemEvent.h"
#include "ui/texts_and_pictures/BuildingPicture.h"

using ItemPlace = BlessingItemManager::ItemPlace;

namespace {

// The longest list of troops that a building of that kind offers.
std::vector<QELObjectID> troopsOf(int buildingKind) {
  // Stays empty without a city or a building that trains. With two buildings offering 3 and 5
  // troops the list of 5 wins; on a tie the first one found is kept.
  std::vector<QELObjectID> longest;
  const Ref<BuildSceneManager> base = ownCity();
  if (!base) return longest;
  for (const auto& object : base->GetBuilding(buildingKind)) {
    const auto* const trainer = dynamic_cast<const TrainingBuilding*>(object.get());
    if (trainer && trainer->availableList().size() > longest.size()) {
      longest = trainer->availableList();
    }
  }
  return longest;
}

}  // namespace

// Fills the list for the current kind: one building alone, or all heroes followed by the troops.
// It resets the number but does not call select, so model and slots are not renewed here.
void HoroscopeUIRoot::listTargets() {
  clearSybom(listSelects);
  currSelectNumber = 0;
  if (currModelType == ModelType::Building) {
    if (currBuilding) addTarget(ModelType::Building, currBuilding->BuildingData());
  } else {
    for (const auto& [id, hero] : player().heroDict) {
      addTarget(ModelType::Hero, std::make_shared<ObjectData>(id, hero->level));
    }
    addTroops(BID_Barracks);
    addTroops(BID_DarkOilFactory);
  }
  if (auto* const grid = SelectPanel->get<Grid>()) grid->layout();
}

void HoroscopeUIRoot::addTroops(int buildingKind) {
  // Loaded on first use and kept. While it is missing no troop is ignored, and the next call tries
  // again.
  if (!mIgnoreCnf) {
    mIgnoreCnf = Conf::GameSettingsConfManager::Instance()->GetConfig<ArmyIgnoreConf>();
  }
  for (const QELObjectID id : troopsOf(buildingKind)) {
    const bool ignored = mIgnoreCnf && std::ranges::count(mIgnoreCnf->BarrackIds(), id) > 0;
    if (ignored) continue;
    addTarget(ModelType::Army, std::make_shared<ObjectData>(id, player().GetSoldierLevel(id)));
  }
}

void HoroscopeUIRoot::addTarget(ModelType type, const std::shared_ptr<ObjectData>& data) {
  auto* const entry = Node::instantiate(SelectPrefab.get(), SelectPanel)->get<HoroscopeSelect>();
  entry->node().localScale(Vec3::one());
  entry->node().localPosition({});
  entry->init(type, data);
  entry->AddEventListener(HoroscopeSelectEvent::CLICK,
                          {this, &HoroscopeUIRoot::OnClickSelectHandler});
  // The order of this list is what currSelectNumber counts in, so entries must be added in the
  // order they are shown.
  listSelects.push_back(entry);
}

HoroscopeSelect* HoroscopeUIRoot::selected() const {
  // A negative number turns into a huge one here, so the single comparison below covers -1, a
  // number past the end and an empty list.
  const auto number = static_cast<std::size_t>(currSelectNumber);
  return number < listSelects.size() ? listSelects[number].get() : nullptr;
}

// Makes the numbered entry the target and redraws all that depends on it. A number without an
// entry clears the model and marks no entry.
void HoroscopeUIRoot::select(int number) {
  currSelectNumber = number;
  const HoroscopeSelect* const target = selected();
  // Must be set before the two calls below: showModel chooses the kind of picture by it, and
  // targetPlace the list that showSlots reads.
  if (target) currModelType = target->Kind();
  showModel();
  showSlots();
  for (const Ref<HoroscopeSelect>& entry : listSelects) entry->SetClick(entry.get() == target);
}

// Buildings go by their unique id, since several can share one object id; heroes and troops go by
// object id. It has to match target_id in the records, or showSlots finds nothing.
std::string HoroscopeUIRoot::targetId() const {
  const HoroscopeSelect* const target = selected();
  if (!target) return "";
  return std::to_string(target->Kind() == ModelType::Building ? target->Data()->uniqueID
                                                              : target->CurrObjectId());
}

ItemPlace HoroscopeUIRoot::targetPlace() const {
  if (currModelType == ModelType::None) return ItemPlace::InBag;
  // Relies on ModelType and ItemPlace listing hero, army and building in the same order, one
  // number apart. Reordering either enum would look in the wrong list.
  return ItemPlace(static_cast<int>(currModelType) + 1);
}

void HoroscopeUIRoot::showModel() {
  // The reference is emptied before the node is destroyed, so the early returns below leave
  // nothing pointing at a dead node.
  if (const Ref<Node> old = std::exchange(modelTrans, {})) old->destroy();
  const HoroscopeSelect* const target = selected();
  if (!target) return;
  const int id = target->CurrObjectId();
  // Buildings leave before the panel is moved; the height of -200 is for heroes and troops.
  if (currModelType == ModelType::Building) return showBuilding(id);
  const Vec3 place = ViewPanel->localPosition();
  ViewPanel->localPosition({place.x, -200, place.z});
  if (currModelType == ModelType::Hero) return showHero(id);
  auto* const portrait = Node::instantiate(ArmyPrefab.get(), ViewPanel)->get<ArmyViewPrefab>();
  portrait->node().localPosition({});
  portrait->node().localScale(Vec3::one());
  portrait->init(id);
  modelTrans = &portrait->node();
}

void HoroscopeUIRoot::showHero(int heroId) {
  modelTrans = QELCamera::ActiveScene()->OnCreate(heroId, 1);
  // If no model can be made, modelTrans stays empty and the panel shows nothing.
  if (!modelTrans) return;
  modelTrans->parent(ViewPanel, false);
  modelTrans->localPosition({0, 40, 0});
  modelTrans->localScale(Vec3::one() * 180);
  modelTrans->localAngles({});
  for (Sprite2D* const picture : modelTrans->allBelow<Sprite2D>(true)) {
    picture->node().rotation(ViewPanel->rotation());  // faces the window, not the field's camera
  }
  auto* const anim = modelTrans->firstBelow<AnimControl>(true);
  if (anim) anim->DirectChange(1, 0, -1);  // towards the player
  auto* const hero = modelTrans->get<Hero>();
  // The player's own textures are applied just for a hero the player has data for.
  if (hero && player().GetHeroData(heroId)) hero->SetHeroTextures();
}

void HoroscopeUIRoot::showBuilding(int objectId) {
  modelTrans = showBuildingPicture(*ViewPanel, QELObjectID(objectId), {200, 200});
  for (BoxCollider* const box : modelTrans->allBelow<BoxCollider>(true)) box->destroy();
}

void HoroscopeUIRoot::showSlots() {
  // An empty slot passes null here, so removeView has to accept it.
  for (BlessEquipmentSpace* const slot : slots()) removeView(slot->GetEquipmentItem().get());
  // Gives an empty list while blessings are switched off, and then both slots stay empty.
  const auto worn = BlessingItemManager::Instance()->GetItemDatas(targetId(), targetPlace(), true);
  for (const ItemPtr& item : worn) {
    // Guards the index into the two slots: a record with the default position of -1 gets no view.
    if (item->position == 0 || item->position == 1) createView(item, *slots()[item->position]);
  }
  showInfos();
}

// Hands over plain pointers to the worn records, with null for an empty slot. The views keep those
// records alive during the call.
void HoroscopeUIRoot::showInfos() {
  const auto shown = [](const BlessEquipmentSpace& slot) {
    const Ref<HoroscopeItem> view = slot.GetEquipmentItem();
    return view ? view->Data().get() : nullptr;
  };
  info_1->SetInfos(shown(*Space_1), shown(*Space_2));
}

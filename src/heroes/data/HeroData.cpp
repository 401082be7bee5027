/*
 * Holds the state of one hero and passes changes on in three separate ways: to the units in
 * mObservers, to the proxy behind Notify, and to one script function. Follow relations are not
 * stored here but asked of the finder that SetRelationships or SetIFindFollowHero hands in.
 * HeroState, at the end, works out recovery from its end time and the server clock, so nothing has
 * to count down.
 */
#include "heroes/data/HeroData.h"

#include "base/scene/BuildSceneManager.h"
#include "battle/hero_posts/DefensePost.h"
#include "battle/units/Hero.h"
#include "config/items/EquipmentConf.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "config/units/HeroItemConfManager.h"
#include "core/json/ServerNameAttribute.h"
#include "core/patterns/QelObserverProxy.h"
#include "engine/object/Node.h"
#include "engine/script/ScriptFunction.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "heroes/data/HeroDataDecorator.h"
#include "heroes/data/PlayerDataExtra.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/items/Equipment.h"
#include "net/session/SnsGlobal.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/fighting/PetData.h"

using QelPet::PetManager;
using QuvData::EmFollowKey;

DESCRIBE(HeroData, AvatarData) {
  FIELDS(star, slotIndex, hp, exp, recoverEndTime, defencePos, extra_slot, hero_id, equipment_list,
         fashion_index);
  MARK(slotIndex, ServerNameAttribute{"slot_index"});
  // The server's name speaks of a start, but IsHealth treats the value as the end of recovery.
  MARK(recoverEndTime, ServerNameAttribute{"recover_start_time"});
  MARK(defencePos, ServerNameAttribute{"position"});
}

// The copy gets a fresh enable_shared_from_this, so it needs a shared_ptr of its own. Observers,
// pets, decorator, finder and mBasicHp are left at their defaults and have to be set again where
// they are needed.
HeroData::HeroData(const HeroData& other)
    : AvatarData(other),
      std::enable_shared_from_this<HeroData>(),
      slotIndex(other.slotIndex),
      hp(other.hp),
      exp(other.exp),
      recoverEndTime(other.recoverEndTime),
      defencePos(other.defencePos),
      equipment_list(other.equipment_list),
      isDirty(other.isDirty) {
  CheckEquipmentValid();
}

// A unit already in the list is not added twice, so it redoes its effects once for each change.
void HeroData::AddObserver(Hero* hero) {
  if (std::ranges::find(mObservers, hero, &Ref<Hero>::get) == mObservers.end())
    mObservers.push_back(hero);
}

void HeroData::RemoveObserver(Hero* hero) {
  std::erase_if(mObservers, [&](const Ref<Hero>& unit) { return unit == hero; });
}

void HeroData::ClearObservers() { mObservers.clear(); }

void HeroData::OnDataChanged() {
  // Walks a copy, so that a unit which adds or removes an observer while it answers does not upset
  // the loop.
  const std::vector<Ref<Hero>> units = mObservers;
  for (auto unit = units.rbegin(); unit != units.rend(); ++unit) {
    if (*unit) (*unit)->OnArtifactChanged();
  }
  // The rows looked up earlier are dropped after the units have been told; DecoratorData gives
  // none until another is set.
  DecoratorData(nullptr);
}

const std::shared_ptr<Gof::QelObserverProxy>& HeroData::Observer() {
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

// Reaches those registered with the proxy, such as HeroDataDecorator, and not the units in
// mObservers, which OnDataChanged tells.
void HeroData::Notify() { Observer()->OnDataChanged(); }

void HeroData::SetLuaObserver(const std::shared_ptr<ScriptFunction>& observer) {
  mLuaFunc = observer;
}

void HeroData::CallLuaObserver(Node* unit) {
  // shared_from_this throws unless a shared_ptr already holds this record.
  if (mLuaFunc) mLuaFunc->call({Value::from(unit), Value::from(shared_from_this())});
}

// In a battle and its replay by the steps, so that the same heroes defend.
bool HeroData::IsHealth() const {
  return SnsGlobal::instance()->GetIntServerTimeEx(true) >= recoverEndTime;
}

// Looks only at the defense posts of the player's own city; without that city the answer is false.
bool HeroData::IsPostHero() const {
  const Ref<BuildSceneManager> home = ownCity();
  if (!home) return false;
  return std::ranges::any_of(home->GetObjectsFromType(BID_DefensePost, true), [&](const auto& one) {
    const auto* const post = dynamic_cast<const DefensePost*>(one.get());
    return post && post->PostHeroId() == objectID;
  });
}

bool HeroData::IsFollow() const { return MasterHero() != nullptr; }

std::shared_ptr<QuvData::FollowHeroData> HeroData::FollowHero() const {
  return GetFollowData(EmFollowKey::Master, objectID);
}

std::shared_ptr<QuvData::FollowHeroData> HeroData::MasterHero() const {
  return GetFollowData(EmFollowKey::Follow, objectID);
}

// Without a finder there are no relations, so IsFollow is false until one has been set.
std::shared_ptr<QuvData::FollowHeroData> HeroData::GetFollowData(EmFollowKey key,
                                                                 int heroId) const {
  return mIFind ? mIFind->GetFollowData(key, heroId) : nullptr;
}

void HeroData::SetIFindFollowHero(const std::shared_ptr<QuvData::IFindFollowHero>& finder) {
  mIFind = finder;
}

// Reaches only the items that are in the list now; empty places are skipped.
void HeroData::SetRelationships(const std::shared_ptr<IFindSmithData>& smithData,
                                const std::shared_ptr<QuvData::IFindFollowHero>& finder) {
  mIFind = finder;
  for (const std::shared_ptr<Inv::Item>& item : *equipment_list) {
    if (item) item->SetISmithData(smithData);
  }
}

// The parameter hides the member star, so the row is that of the star asked for, not of the hero's
// own.
std::shared_ptr<Conf::HeroStarUpConf> HeroData::GetStarUpConf(int star) const {
  const auto row = Conf::HeroItemConfManager::Instance()->GetStarConf(objectID);
  return row ? row->GetUpConf(star) : nullptr;
}

int HeroData::GetUpStarNum(int star) const {
  const auto row = GetStarUpConf(star);
  return row ? row->item_stack_1 : -1;
}

// Has to run again when the level or the list changes, because equipmentSum counts only items
// whose IsValid holds.
void HeroData::CheckEquipmentValid() {
  for (const std::shared_ptr<Inv::Item>& item : *equipment_list) {
    if (const auto worn = std::dynamic_pointer_cast<Inv::Equipment>(item)) worn->SetValid(*this);
  }
}

// BasicHp returns this stored number without looking at the table, so it stays that of the old
// level until this runs.
void HeroData::ReInitProperties() { mBasicHp = TotalHp(); }

std::shared_ptr<Inv::Equipment> HeroData::FindSkinData(EConfig::Parts part, bool friendly) const {
  auto* const skins = QuvData::SkinDataManager::Instance();
  if (skins->NewSkinSystem()) return skins->FindSkinDataByHero(objectID, part, friendly);
  return FindLegacySkinData(part);
}

// The first worn item made for this part wins. Empty places and items without an equipment row
// fail the casts and are passed over.
std::shared_ptr<Inv::Equipment> HeroData::FindLegacySkinData(EConfig::Parts part) const {
  for (const std::shared_ptr<Inv::Item>& item : *equipment_list) {
    const auto worn = std::dynamic_pointer_cast<Inv::Equipment>(item);
    const auto row = worn ? std::dynamic_pointer_cast<Conf::EquipmentConf>(worn->ItCf()) : nullptr;
    if (row && row->part == part) return worn;
  }
  return nullptr;
}

std::shared_ptr<QelPet::PetItem> HeroData::PItem() const {
  return PetManager::Instance()->GetPetItemByHero(friend_, objectID);
}

std::shared_ptr<QelPet::PetData> HeroData::NewGodPet() {
  // Cleared first, so that a hero without a divine pet does not keep the one from an earlier call.
  mGodPet = nullptr;
  const auto item = PItem();
  if (!item || !item->IsMoshen()) return nullptr;
  mGodPet = std::make_shared<QelPet::PetData>(item);
  mGodPet->friend_ = friend_;
  mGodPet->IsFollow(false);
  mGodPet->Role(QelPet::PetData::PetRoleSk::GodOfWar);
  if (const auto worn = PetManager::Instance()->GetEquipPetByHero(objectID)) {
    mGodPet->is_master = worn->is_master;
    // With is_master 0 the pet uses its skill by itself, with 1 it does not.
    mGodPet->autoSkill = worn->is_master < 1;
  }
  return mGodPet;
}

// Takes the old decorator off the proxy but does not register the new one;
// HeroDataDecorator::SetHero does that.
void HeroData::DecoratorData(const std::shared_ptr<QuvData::HeroDataDecorator>& decorator) {
  if (mDctData) Observer()->RemoveObserver(mDctData.get());
  mDctData = decorator;
}

DESCRIBE(HeroState) { FIELDS(totalHp, recoverPercent, recoverEndTime, isInRecover); }

bool HeroState::isHealth() const { return recoverTime() == 0; }

int HeroState::recoverTime() const { return std::max(recoverEndTime - serverNow(), 0); }

// The missing hit points are rounded up to whole ones. With totalHp 101, recoverPercent 0.25 and 2
// seconds left, 50.5 are missing, which becomes 51, so the ratio is 50 / 101, about 0.495. The
// check for 0 avoids a division by zero.
float HeroState::ratio() const {
  if (totalHp <= 0) return 0;
  const float total = float(totalHp);
  return (total - std::ceil(recoverPercent * float(recoverTime()) * total)) / total;
}

DESCRIBE(HeroArtifactSkillLevel) { FIELDS(hero_id, skill_level, item_level); }

DESCRIBE(LieMingData) {}

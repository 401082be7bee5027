#include "heroes/data/HeroData.h"

#include "core/ServerNameAttribute.h"

DESCRIBE(HeroData, AvatarData) {
  FIELDS(star, slotIndex, hp, exp, recoverEndTime, defencePos, extra_slot, hero_id, equipment_list,
         fashion_index);
  MARK(slotIndex, ServerNameAttribute{"slot_index"});
  MARK(recoverEndTime, ServerNameAttribute{"recover_start_time"});
  MARK(defencePos, ServerNameAttribute{"defence"});
}

HeroData::HeroData(const HeroData& other)
    : AvatarData(other),
      slotIndex(other.slotIndex),
      hp(other.hp),
      exp(other.exp),
      recoverEndTime(other.recoverEndTime),
      defencePos(other.defencePos),
      equipment_list(other.equipment_list),
      isDirty(other.isDirty) {
  CheckEquipmentValid();
}

void HeroData::AddObserver(Hero* /*hero*/) { NOT_BUILT(); }

void HeroData::RemoveObserver(Hero* /*hero*/) { NOT_BUILT(); }

void HeroData::ClearObservers() { NOT_BUILT(); }

void HeroData::OnDataChanged() { NOT_BUILT(); }

const std::shared_ptr<Gof::QelObserverProxy>& HeroData::Observer() { NOT_BUILT(); }

void HeroData::Notify() { NOT_BUILT(); }

void HeroData::SetLuaObserver(const std::shared_ptr<ScriptFunction>& /*observer*/) { NOT_BUILT(); }

void HeroData::CallLuaObserver(Node* /*unit*/) { NOT_BUILT(); }

int HeroData::BaseHp() const { NOT_BUILT(); }

int HeroData::BaseAtk() const { NOT_BUILT(); }

int HeroData::EquipHp() const { NOT_BUILT(); }

int HeroData::EquipAtk() const { NOT_BUILT(); }

int HeroData::PetHp() const { NOT_BUILT(); }

int HeroData::PetAtk() const { NOT_BUILT(); }

int HeroData::BlessHp() const { NOT_BUILT(); }

int HeroData::BlessAtk() const { NOT_BUILT(); }

int HeroData::StarHp() const { NOT_BUILT(); }

int HeroData::StarAtk() const { NOT_BUILT(); }

int HeroData::BattleHp() const { NOT_BUILT(); }

int HeroData::BattleAtk() const { NOT_BUILT(); }

int HeroData::TotalHp() const { NOT_BUILT(); }

int HeroData::UpgradeExp() const { NOT_BUILT(); }

int HeroData::SkillLevel() const { NOT_BUILT(); }

int HeroData::SkillItemLevel() const { NOT_BUILT(); }

bool HeroData::IsManualSkill() const { NOT_BUILT(); }

int HeroData::SkillSupportVal() const { NOT_BUILT(); }

int HeroData::BaseSupportHpVal() const { NOT_BUILT(); }

int HeroData::BaseSupportAtkVal() const { NOT_BUILT(); }

bool HeroData::IsHealth() const { NOT_BUILT(); }

bool HeroData::IsPostHero() const { NOT_BUILT(); }

bool HeroData::IsFollow() const { NOT_BUILT(); }

std::shared_ptr<QuvData::FollowHeroData> HeroData::FollowHero() const { NOT_BUILT(); }

std::shared_ptr<QuvData::FollowHeroData> HeroData::MasterHero() const { NOT_BUILT(); }

std::shared_ptr<QuvData::FollowHeroData> HeroData::GetFollowData(QuvData::EmFollowKey /*key*/,
                                                                 int /*heroId*/) const {
  NOT_BUILT();
}

void HeroData::SetIFindFollowHero(const std::shared_ptr<QuvData::IFindFollowHero>& /*finder*/) {
  NOT_BUILT();
}

void HeroData::SetRelationships(IFindSmithData* /*smithData*/,
                                const std::shared_ptr<QuvData::IFindFollowHero>& /*finder*/) {
  NOT_BUILT();
}

std::shared_ptr<Conf::HeroStarUpConf> HeroData::GetStarUpConf(int /*star*/) const { NOT_BUILT(); }

int HeroData::GetUpStarNum(int /*star*/) const { NOT_BUILT(); }

void HeroData::CheckEquipmentValid() { NOT_BUILT(); }

void HeroData::ReInitProperties() { NOT_BUILT(); }

std::shared_ptr<Inv::Equipment> HeroData::FindSkinData(EConfig_Parts /*part*/,
                                                       bool /*friendly*/) const {
  NOT_BUILT();
}

std::shared_ptr<Inv::Equipment> HeroData::FindLegacySkinData(EConfig_Parts /*part*/) const {
  NOT_BUILT();
}

std::shared_ptr<QelPet::PetItem> HeroData::PItem() const { NOT_BUILT(); }

std::shared_ptr<QelPet::PetData> HeroData::NewGodPet() { NOT_BUILT(); }

void HeroData::DecoratorData(const std::shared_ptr<QuvData::HeroDataDecorator>& /*decorator*/) {
  NOT_BUILT();
}

DESCRIBE(HeroState) { FIELDS(totalHp, recoverPercent, recoverEndTime, isInRecover); }

bool HeroState::isHealth() const { NOT_BUILT(); }

int HeroState::recoverTime() const { NOT_BUILT(); }

float HeroState::ratio() const { NOT_BUILT(); }

DESCRIBE(HeroArtifactSkillLevel) { FIELDS(hero_id, skill_level, item_level); }

DESCRIBE(LieMingData) {}

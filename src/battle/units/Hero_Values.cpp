// What a hero's battle values are made of: its table row, then everything that its record and its
// side add.
#include "base/buildings/Arch.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "battle/magic/QELSkill.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/Hero.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/items/SkinArmyConf.h"
#include "config/modes/DungeonConfManager.h"
#include "config/modes/StageConf.h"
#include "config/modes/UnrealConfManager.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "engine/object/Node.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/FriendSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroFollowCmd.h"
#include "heroes/data/PlayerDataExtra.h"
#include "heroes/data/RuntimeBenefitData.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/SmithData.h"
#include "net/session/SnsGameManager.h"
#include "pets/collection/PetItem.h"

// The lookup and its check come before the first assignment, so a hero that the table doesn't know
// fails here with its name instead of entering battle half filled. The values set here are bare
// table values, and the other methods add to them.
void Hero::InitWithPredefinedData() {
  const auto conf = Conf::HeroConfManager::Instance()->GetConf(objectID);
  if (!conf || conf->upgradeData.empty()) {
    throw std::runtime_error(enumText(objectID) + " has no row in the table of heroes");
  }
  const auto& row = *conf->upgradeData.level(mLevel);
  const int highest = Conf::AvatarConfManager::Instance()->GetMaxLevel(objectID);
  mUIYOffset = conf->uiYOffset;
  SetHitPoints(row.hitPoints);
  // The record is told the table's hit points only. Equipment, stars and skins come later and
  // don't change this number.
  if (mHeroData) mHeroData->BasicHp(row.hitPoints);
  mMovementSpeed = conf->movementSpeed;
  mArmyType = conf->armyType;
  mArmorValue = row.armorValue;
  mAttackComponent->favoriteTarget(conf->favoriteTarget);
  mAttackComponent->targets(conf->targets);
  mAttackComponent->damageType(conf->damageType);
  mAttackComponent->range(conf->attackRange);
  mAttackComponent->areaRange(conf->areaAttackRange);
  mAttackComponent->interval(conf->attackInterval);
  mAttackComponent->damage(row.attackValue);
  // The upper damage comes from the row one above the highest level, so it can differ from the
  // damage itself. That gap lasts until SetDamage makes both values equal.
  mAttackComponent->damageMax(conf->upgradeData.level(highest + 1)->attackValue);
  mAttackComponent->additionalEffect(conf->additionalEffect);
  mAttackComponent->shakeCamera(conf->shakeCamera > 0);
}

// The order decides the result: flat gains from equipment, side and stars come first, then those
// from the record. Data that isn't HeroData leaves mHeroData null, and such a hero keeps just its
// table row and what its side gives.
void Hero::Init(const std::shared_ptr<ObjectData>& data) {
  // Stored before Army::Init so that overridden methods reached from there can already read the
  // record.
  mHeroData = std::dynamic_pointer_cast<HeroData>(data);
  hasSetDefPos = false;
  Army::Init(data);
  AddEquipment();
  AddSideBonus();
  if (mHeroData) {
    SetHitPoints(mCurHP + mHeroData->StarHp());
    SetDamage(mAttackComponent->damage() + mHeroData->StarAtk());
  }
  mSkill = get<QELSkill>();
  // The skill meets the hero before pet, skins and the follower's share are counted, so values
  // that it reads here aren't the final ones.
  if (mSkill) mSkill->Init(this);
  if (mHeroData) AddRecord();
}

// Needs a record, which Init checks. Skins must be added before the challenge limits cut the sum,
// and the follower's percentage comes after both so that it covers them.
void Hero::AddRecord() {
  mHeroData->AddObserver(this);
  if (const auto pet = mHeroData->PItem(); pet && pet->UpCnf()) {
    Strengthen({pet->HeroHitPoints(), pet->HeroAttakVal(), pet->HeroArmorVal(), 0});
  }
  const QuvData::RuntimeBenefitData skins =
      QuvData::SkinDataManager::Instance()->CalculateSkinBenefits(objectID, mFriend);
  Strengthen(skins);
  if (IsSkinChallenge()) LimitToChallenge(skins);
  OnArtifactChanged();
  if (mHeroData->InHeroDungeon()) {
    // The place has to be set before the switch, because IdleHeroState copies it when it is
    // constructed and strolls around that copy.
    mBirthPos = node().position();
    SetNewState(NewStateSk::Idle);
  }
  SetHeroDecorations();
  BringGodPet();
  SetHeroTextures();
  if (mHeroData->MasterHero()) WeakenFollower();
  const bool recorded = QELCamera::ActiveScene<ReplaySceneManager>();  // with who follows
  if (!recorded && !IsSkinChallenge() && mFriend) {
    QuvData::HeroFollowCmd(mHeroData).Exe();
  }
}

// Current and total become the same number, so a call for a wounded hero would also heal it.
void Hero::SetHitPoints(int value) { mCurHP = mTotalHP = value; }

void Hero::SetDamage(int value) {
  mAttackComponent->damage(value);
  mAttackComponent->damageMax(value);
}

// Current and total hit points grow by the same amount, so a wound stays as deep as it was: 80 of
// 100 with 20 more becomes 100 of 120. Damage and its upper value keep their distance in the same
// way.
void Hero::Strengthen(const QuvData::RuntimeBenefitData& more) {
  mCurHP += more.hp;
  mTotalHP += more.hp;
  mAttackComponent->damage(mAttackComponent->damage() + more.hit);
  mAttackComponent->damageMax(mAttackComponent->damageMax() + more.hit);
  mArmorValue += more.defense;
  mMovementSpeed += more.speed;
}

// Each value becomes a whole number before it is added, so fractions of different items are not
// pooled. Speed is added as it comes, and attributes without a case are ignored.
static void addTo(QuvData::RuntimeBenefitData& sum, EConfig::Attrs attribute, float value) {
  switch (attribute) {
    case EConfig::Attrs::hp:
      sum.hp += num::toInt(value);
      break;
    case EConfig::Attrs::hit:
      sum.hit += num::toInt(value);
      break;
    case EConfig::Attrs::defense:
      sum.defense += num::toInt(value);
      break;
    case EConfig::Attrs::speed:
      sum.speed += value;
      break;
    default:
      break;
  }
}

void Hero::AddEquipment() {
  if (!mHeroData || !Conf::GameSettingsConfManager::Instance()->hasItemSystem()) return;
  QuvData::RuntimeBenefitData sum;
  for (const auto& item : *mHeroData->equipment_list) {
    const auto worn = std::dynamic_pointer_cast<Inv::Equipment>(item);
    if (!worn || !worn->IsValid()) continue;
    for (const auto& benefit : worn->Benefits()) addTo(sum, benefit->att, benefit->TVal());
  }
  // The sum goes in once, then both pairs are levelled. With damage 50, an upper value of 70 and
  // 10 from equipment, Strengthen gives 60 and 80, and SetDamage then leaves 60 and 60.
  Strengthen(sum);
  SetHitPoints(mCurHP);
  SetDamage(mAttackComponent->damage());
}

// Adds to whatever the hero has now and remembers nothing, so a second call with the same data
// counts twice.
void Hero::CalculateSmithData(const std::shared_ptr<Inv::SmithData>& data) {
  if (!data) return;
  const EConfig::Attrs attribute = data->SmithAttr();
  QuvData::RuntimeBenefitData sum;
  addTo(sum, attribute, static_cast<float>(data->GetSmAttVal(attribute)));
  Strengthen(sum);
}

// What the base gives to all its heroes, and the computer's heroes beyond that.
void Hero::AddSideBonus() {
  // On a visit only the first arch counts, and the method ends here, with or without one.
  if (const auto visit = QELCamera::ActiveScene<FriendSceneManager>()) {
    const auto arches = visit->GetBuilding(BID_Arch);
    const auto* arch = arches.empty() ? nullptr : dynamic_cast<const Arch*>(arches[0].get());
    if (arch) Strengthen({arch->heroHpBonus(), 0, 0, 0});
    return;
  }
  constexpr int firstComputerGroup = 101;
  const auto players = PlayerManager::instance();
  const auto& opponent = players->Opponent;
  const bool recorded = mFriend && QuvData::ZVGlobalDataManager::Instance()->InReplay();
  // In a replay the hero's own side takes the number stored with the battle, since the player's
  // present one may have changed. The other side is read from the opponent in both cases.
  Strengthen({recorded ? players->battleData->HeroExtraHpAttack
                       : (mFriend ? players->Player : opponent)->GetHeroExtraHp(),
              0, 0, 0});
  if (mFriend || opponent->groupId < firstComputerGroup) return;
  const auto plus =
      Conf::UnrealConfManager::Instance()->GetHeroPropPlus(opponent->GetTownCenterLevel());
  // Leaving before the draw keeps the hero's chance untouched when there is no row.
  if (!plus) return;
  // By the hero's own chance, so that a replay repeats it.
  const float share = static_cast<float>(RandomManager::instance()->Get(uID).Rand(1001)) / 1000;
  // The share runs from 0 to 1, which spreads the factor evenly around 1. With hpVar 0.2 and
  // hpPlus 500, a share of 0 gives 400 hit points, 0.5 gives 500 and 1 gives 600.
  const float factor = 1 - plus->hpVar + 2 * plus->hpVar * share;
  const int hitPoints = num::toInt(factor * static_cast<float>(plus->hpPlus));
  Strengthen({hitPoints, plus->attackPlus, plus->armorPlus, 0});
}

// The values already hold the skins once when they are cut, and the multiple is added on top of
// the limit. With a limit of 3000, skins worth 300 and a multiple of 2, a hero of 5000 falls to
// 3000 and ends at 3600, while one of 2000 isn't cut and ends at 2600.
void Hero::LimitToChallenge(const QuvData::RuntimeBenefitData& skins) {
  const auto limits = Conf::DungeonConfManager::Instance()->GetSkinArmyConf(
      SnsGameManager::instance()->nChallengeCfg->challenge_id);
  if (!limits) return;
  if (limits->d_hero_hp < mCurHP) SetHitPoints(limits->d_hero_hp);
  if (limits->d_hero_atk < mAttackComponent->damage()) SetDamage(limits->d_hero_atk);
  mArmorValue = std::min(mArmorValue, limits->d_hero_armor);
  const int times = limits->d_skin_multiple;
  if (times < 1) return;
  SetHitPoints(mCurHP + times * skins.hp);
  SetDamage(mAttackComponent->damage() + times * skins.hit);
  mArmorValue += times * skins.defense;
}

// Who follows another hero has only a share of its own strength, in percent.
void Hero::WeakenFollower() {
  const int hitPoints = mHeroData->BaseSupportHpVal(), attack = mHeroData->BaseSupportAtkVal();
  // Multiplying before dividing keeps precision in whole numbers: 35 percent of 1250 gives 437,
  // whereas dividing first would give 420.
  if (hitPoints != 100) SetHitPoints(hitPoints * mCurHP / 100);
  if (attack != 100) SetDamage(attack * mAttackComponent->damage() / 100);
  // Added after the percentage, so it counts in full: 40 percent of 200 plus 15 makes 95.
  SetDamage(mAttackComponent->damage() + mHeroData->SkillSupportVal());
}

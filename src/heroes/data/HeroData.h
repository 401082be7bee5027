// What is known of one hero: level, stars, place in the shrine, hit points, equipment, looks. Its
// battle values are worked out from the tables, its items, its pet, its stars and the blessings.
// Screens, the base, battles and replays all read heroes here. Records are held by object id, and
// every change is marked with IsDirty so that the next upload brings it.
#pragma once

#include "game/objects/AvatarData.h"

class Hero;
class Node;
class ScriptFunction;
enum class EConfig_Parts : int;
struct IFindSmithData;
namespace Conf {
struct HeroStarUpConf;
}
namespace Gof {
class QelObserverProxy;
}
namespace Inv {
struct Equipment;
struct Item;
}  // namespace Inv
namespace QelPet {
struct PetData;
struct PetItem;
}  // namespace QelPet
namespace QuvData {
enum class EmFollowKey : int;
struct FollowHeroData;
struct HeroDataDecorator;
struct IFindFollowHero;
}  // namespace QuvData

struct HeroData : AvatarData, std::enable_shared_from_this<HeroData> {
  using ItemList = std::vector<std::shared_ptr<Inv::Item>>;

  int star = 0;
  int slotIndex = 0;       // in the shrine, from 1; 0 without a place
  int hp = 0;              // kept between battles
  int exp = 0;             // within the level
  int recoverEndTime = 0;  // server time at which it is healthy again
  int defencePos = -1;     // cell of its rally point; -1 for none
  int extra_slot = 0;      // above 0 with the extra place for equipment
  int hero_id = -1;        // as replies spell it; belongs into objectID
  // Never none; copies of the record share it.
  std::shared_ptr<ItemList> equipment_list = std::make_shared<ItemList>();
  int fashion_index = 0;  // 0 for the usual look

  HeroData() = default;
  HeroData(const HeroData& other);  // what a battle records; star and looks are not copied
  HeroData& operator=(const HeroData&) = default;

  bool IsDirty() const { return isDirty; }  // changed since the last upload
  void IsDirty(bool dirty) { isDirty = dirty; }
  bool InHeroDungeon() const { return mInDungeon; }
  void InHeroDungeon(bool inside) { mInDungeon = inside; }
  int BasicHp() const { return mBasicHp; }  // the most of its level, once ReInitProperties has run
  void BasicHp(int hitPoints) { mBasicHp = hitPoints; }

  // Units that show this hero, and others who follow its changes.
  void AddObserver(Hero* hero);
  void RemoveObserver(Hero* hero);
  void ClearObservers();
  void OnDataChanged();  // items or pet have changed: the units redo their effects
  const std::shared_ptr<Gof::QelObserverProxy>& Observer();
  void Notify();
  void SetLuaObserver(const std::shared_ptr<ScriptFunction>& observer);
  void CallLuaObserver(Node* unit);

  // Hit points and attack by source. They add up to the battle values.
  int BaseHp() const;
  int BaseAtk() const;
  int EquipHp() const;
  int EquipAtk() const;
  int PetHp() const;
  int PetAtk() const;
  int BlessHp() const;
  int BlessAtk() const;
  int StarHp() const;
  int StarAtk() const;
  int BattleHp() const;
  int BattleAtk() const;
  int TotalHp() const;     // of the level alone
  int UpgradeExp() const;  // that completes the level

  // The skill of its first artifact that grants one, and that artifact's own level; 0 without.
  int SkillLevel() const;
  int SkillItemLevel() const;
  bool IsManualSkill() const;

  // What it gives as a follower: a flat value, and its hit points and attack in percent.
  int SkillSupportVal() const;
  int BaseSupportHpVal() const;
  int BaseSupportAtkVal() const;

  bool IsHealth() const;  // in a replay by the replay's time
  bool IsPostHero() const;

  // Following. None when there is no such relation.
  bool IsFollow() const;
  std::shared_ptr<QuvData::FollowHeroData> FollowHero() const;  // in which it leads
  std::shared_ptr<QuvData::FollowHeroData> MasterHero() const;  // in which it follows
  std::shared_ptr<QuvData::FollowHeroData> GetFollowData(QuvData::EmFollowKey key,
                                                         int heroId) const;
  void SetIFindFollowHero(const std::shared_ptr<QuvData::IFindFollowHero>& finder);
  void SetRelationships(const std::shared_ptr<IFindSmithData>& smithData,
                        const std::shared_ptr<QuvData::IFindFollowHero>& finder);

  std::shared_ptr<Conf::HeroStarUpConf> GetStarUpConf(int star) const;
  int GetUpStarNum(int star) const;  // souls for the next star; -1 when there is none

  void CheckEquipmentValid();  // items that ask for a higher level do not count
  void ReInitProperties();     // after a change of level

  std::shared_ptr<Inv::Equipment> FindSkinData(EConfig_Parts part, bool friendly) const;
  std::shared_ptr<Inv::Equipment> FindLegacySkinData(EConfig_Parts part) const;

  std::shared_ptr<QelPet::PetItem> PItem() const;  // the pet that it wears
  const std::shared_ptr<QelPet::PetData>& PetData() const { return mPetData; }  // in battle
  void PetData(const std::shared_ptr<QelPet::PetData>& pet) { mPetData = pet; }
  const std::shared_ptr<QelPet::PetData>& GodPet() const { return mGodPet; }
  void GodPet(const std::shared_ptr<QelPet::PetData>& pet) { mGodPet = pet; }
  std::shared_ptr<QelPet::PetData> NewGodPet();  // none when the pet is not divine

  // Rows that its unit needs at every step.
  const std::shared_ptr<QuvData::HeroDataDecorator>& DecoratorData() const { return mDctData; }
  void DecoratorData(const std::shared_ptr<QuvData::HeroDataDecorator>& decorator);

 private:
  bool isDirty = false;
  bool mInDungeon = false;
  int mBasicHp = 0;
  std::shared_ptr<ScriptFunction> mLuaFunc;
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  std::vector<Ref<Hero>> mObservers;
  std::shared_ptr<QelPet::PetData> mPetData, mGodPet;
  std::shared_ptr<QuvData::HeroDataDecorator> mDctData;
  std::shared_ptr<QuvData::IFindFollowHero> mIFind;
  DESCRIBED(HeroData)
};

// How far a hero has recovered at home. The shrine keeps one for each hero.
struct HeroState {
  int totalHp = 0;           // with what the shrine adds
  float recoverPercent = 1;  // share of it that comes back each second
  int recoverEndTime = 0;    // server time
  bool isInRecover = false;

  bool isHealth() const;
  int recoverTime() const;  // seconds left
  float ratio() const;      // share of the hit points that are there now
  const std::shared_ptr<HeroData>& Data() const { return mData; }
  void Data(const std::shared_ptr<HeroData>& hero) { mData = hero; }

 private:
  std::shared_ptr<HeroData> mData;
  DESCRIBED(HeroState)
};

// As a battle record keeps it for each hero.
struct HeroArtifactSkillLevel {
  int hero_id = 0;
  int skill_level = 0;
  int item_level = 0;
  DESCRIBED(HeroArtifactSkillLevel)
};

struct LieMingData {
  DESCRIBED(LieMingData)
};

// The HUD of pet battles: cards of pets and troops, skills, the boss's hit points, the time.
#pragma once

#include "base_ui/army/SoldierCard_Camp.h"
#include "engine/object/Component.h"
#include "pet_modes/battle/PetDungeonScenemanager.h"
#include "pet_modes/cards/UIPetCard.h"

class ClipPlayer;
class Label;
class Slider;

namespace QelPet {
class UIPetSkillCard;
enum class PetItem_EmbattleMode : int;
struct PetData;
}  // namespace QelPet

namespace QelPet {

// The screen passes itself to its cards and to the scene, and the overrides below are how they
// report back. Open, Close and ClearCards work on the one live instance.
class UIPetBattleManager : public Component,
                           public IPetCardLister,
                           public SoldierCard_Camp_ISoldierCardSelect,
                           public PetDungeonScenemanager_IArmyDispatch {
 public:
  Ref<Node> UIRaidProgress;
  // A slider in spite of its prefix; it takes the share of hit points that onFrame works out.
  Ref<Slider> txtRaidBossHp;
  Ref<Label> txtBossRate, txtLeftTime;
  Ref<ClipPlayer> mAnimShake;
  // Path below the screen's node. If nothing is found there, no skill cards are collected.
  std::string cPetCardRoot = "BR/L0-PetGrid";
  std::string cBossSe = "Pets/jingzhong_01";
  // One frame serves all army cards and is moved to the card that was taken.
  Ref<Node> selCardBox;
  // Its place matters as well: new cards go under its parent, and SetBackAndArmyList climbs from
  // it.
  Ref<SoldierCard_Camp> pfbSoldier;
  Ref<ClipPlayer> mAnim;

  static Ref<UIPetBattleManager> Instance();
  static Ref<UIPetBattleManager> Open();
  static void Close();
  static void ClearCards();
  void onFrame() override;

  void OnPetCardClick(UIPetCard* card) override;
  void OnSoldierCardSelected(SoldierCard_Camp* card, Vec3 position) override;
  void OnArmyDispatch(int id, int count) override;
  // Called by id; the count plays no part.
  void OnArmyDestroy(int id, int count) override;

  void InitArmyCards();
  void InitPetSkillCards();
  void SetArmyDispatchEvent();
  void SetPetSkillCard(const std::shared_ptr<PetData>& pet);
  void UnSelect();
  void InitUIRaid(const std::shared_ptr<PetData>& boss);
  void UpdateBattleElapseTime(int seconds);
  void PlayBossHint();
  void SetBackAndArmyList(bool show);
  void SetRequiredArmyId(int id) { mRequiredAid = id; }  // only this card can be taken; -1: all
  std::shared_ptr<PetData> GetPetData(PetItem_EmbattleMode slot) const;
  std::shared_ptr<PetData> GetPetDataById(const std::string& petId) const;
  Ref<UIPetSkillCard> GetCard(const PetData* pet) const;
  Ref<SoldierCard_Camp> GetPetCardByEmbattle(PetItem_EmbattleMode slot) const;
  void ShowTut();
  void CompleteTut();
  void OnAccClick(Node* button);
  // Needs no live screen: parent, template, tap receiver and dictionary all come from the caller.
  static Ref<SoldierCard_Camp> FillSoldierCards(Node* root, SoldierCard_Camp* pfb,
                                                SoldierCard_Camp_ISoldierCardSelect* selector,
                                                Dictionary<int, Ref<SoldierCard_Camp>>& cards);

 private:
  void DropArmyCards();

  // Set only in raids; while it is null, onFrame does nothing.
  std::shared_ptr<PetData> mRaidBoss;
  // The -1 means that nothing has been shown yet, so the first real value gets written.
  int mLastHp = -1, mLastTime = -1;  // as shown
  // Collected once from the layout and then refilled, with each pet going to the card of its mode.
  std::vector<Ref<UIPetSkillCard>> mCards;
  // By unit id. DropArmyCards destroys the cards and empties it before each refill.
  Dictionary<int, Ref<SoldierCard_Camp>> soldierDict;
  int mRequiredAid = -1;
  DESCRIBED(UIPetBattleManager)
};

}  // namespace QelPet

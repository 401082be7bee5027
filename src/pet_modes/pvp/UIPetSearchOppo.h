// Looks for opponents whose pets to fight, and sells things for what such battles pay.
#pragma once

#include "engine/object/Component.h"

class Label;

namespace QelPet {
class UIPetCard;
class UIPetPlayerCard;
class UIPetShopItemCard;
struct PetPvpStatusData;
struct PlayerPetPvpData;
}  // namespace QelPet

namespace ZVTools {
class InfiniteScrollView;
}  // namespace ZVTools

namespace QelPet {

class UIPetSearchOppo : public Component {
 public:
  static constexpr const char* UIResName = "UIPetSearchOppo";

  std::vector<Ref<UIPetCard>> playerPets, oppoPets;
  Ref<Label> txtRank, txtMyName, txtOppoName, txtChallengeTimes, txtPetCoin;
  Ref<Node> goEmbattleRoot, goShopRoot;
  Ref<UIPetPlayerCard> pfbPlayerCard;
  Ref<UIPetShopItemCard> pfbShopCard;

  static Ref<UIPetSearchOppo> Open();
  void OnChangeOpposClick();
  void OnChallegeClick();
  void OnShopClick();
  void OnShopCloseClick();
  void OnShopCardBuyClick(Node* button);
  void OnRankClick();
  void OnInfoClick();
  void OnInfoClose();
  void OnCloseClick();

 protected:
  void onEnable() override;  // what is picked and bought in the next screen shows here, too

 private:
  void LoadPetPvpStatus();
  void ShowOwnSide();
  void OnStatusReceived(const std::shared_ptr<PetPvpStatusData>& reply);
  void ShowOppos();
  Routine ShowNewOppos();
  float Fold(bool away);
  void UnfoldCovered();
  void Select(const std::shared_ptr<PlayerPetPvpData>& side);
  void Redraw(const std::shared_ptr<PlayerPetPvpData>& side);
  void OnPlayerCardClick(const std::shared_ptr<PlayerPetPvpData>& side);
  void ShowCoins();

  std::shared_ptr<PetPvpStatusData> mData;
  Ref<ZVTools::InfiniteScrollView> mOppoView, mShopView;
  Ref<Node> mInfoCovers;    // the page behind the rules
  bool mUiPending = false;  // new rows unfold
  DESCRIBED(UIPetSearchOppo)
};

}  // namespace QelPet

// A challenge of the pet dungeon: what it gives, and the ways to get it: fight, or sweep once it
// has been won.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class ZVSnsEvent;

namespace Inv {
struct Item;
}  // namespace Inv

namespace QelPet {
class UIPetSoulRef;
struct PetChallengeData;
}  // namespace QelPet

namespace QuvUI {
class ZVUIControlHelper;
}  // namespace QuvUI

namespace QelPet {

class UIPetDungeonDesc : public Component {
 public:
  static constexpr const char* UIResName = "UIPetDungeonDesc";

  Ref<Image> sprStageName, sprNumName;
  Ref<Label> txtScName;
  Ref<UIPetSoulRef> pfbCard, pfbSoul;
  std::string cTabDesc, cTabGift;
  Ref<QuvUI::ZVUIControlHelper> challengHelper;
  Ref<Label> txtLeftTime, txtBuyChallengeCost;
  Ref<QuvUI::ZVUIControlHelper> saodangHelper;
  Ref<Label> txtRainNum, txtBuyRainCost;

  static Ref<UIPetDungeonDesc> Open();
  static Ref<UIPetDungeonDesc> Open(const std::string& stageName, const std::string& numName);
  void OnCloseClick();
  void OnChallegeClick();
  void OnSweepClick();
  void OnSweepCloseClick();
  void OnInfoClick();
  void OnInfoCloseClick();
  void OnCultivateClick();
  static void ShowObtainItems(std::vector<Ref<UIPetSoulRef>>& icons,
                              const std::vector<std::shared_ptr<Inv::Item>>& items,
                              UIPetSoulRef* pfb);
  void RefreshUI();

 private:
  void InitObtainItems();
  void RefreshChallengeGroup();
  void AskForEnergy();
  void BuyEnergy();
  void OnSendBuyEnergyDungeonReceived(const std::shared_ptr<ZVSnsEvent>& answered);
  void SendRaidDungeonEvent();
  void BuySweep();
  void OnSendRaidDungeonReceived(const std::shared_ptr<ZVSnsEvent>& answered);
  void SetAndShowRainDungeonDatas(const PetChallengeData& reply);

  std::vector<Ref<UIPetSoulRef>> mMapItemCards, mUiSouls;
  bool noBuyRaidTips = false;  // sweeps are bought without a question
  DESCRIBED(UIPetDungeonDesc)
};

}  // namespace QelPet

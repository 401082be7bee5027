// The end of a championship battle between pets, as the server has judged it.
#pragma once

#include "engine/object/Component.h"
#include "pet_modes/battle_screens/UIPetPvpResult.h"

class Node;

namespace Championship {

struct PetChampionResultData;

class UIPetChampionshipResult : public Component {
 public:
  static constexpr const char* UIResName = "UIPetChampionshipResult";

  Ref<Node> uiVictory, uiDefeat;
  Ref<Label> txtVictoryScore, txtDefeatScore;
  Ref<Label> txtPetCoin;  // may be missing
  QelPet::UIPetPvpResult_UIPlayerInfoRef uiWinner, uiLoser;

  static Ref<UIPetChampionshipResult> Open(const std::shared_ptr<PetChampionResultData>& dt);
  void OnReturnHomeClick();
  void OnCloseClick();

 private:
  void OnResultReceived(const std::shared_ptr<PetChampionResultData>& dt);
  void InitView();

  std::shared_ptr<PetChampionResultData> mData;
  DESCRIBED(UIPetChampionshipResult)
};

}  // namespace Championship

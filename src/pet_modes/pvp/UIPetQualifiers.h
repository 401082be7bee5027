// The qualifiers of the pet championship: the list of players and the next battle.
#pragma once

#include "engine/object/Component.h"

class Label;

namespace Championship {
struct PetQualifierScoreBoardData;
}  // namespace Championship

namespace QelPet {
class UIPetPlayerCard;
}  // namespace QelPet

namespace ZVTools {
class InfiniteScrollView;
}  // namespace ZVTools

namespace QelPet {

class UIPetQualifiers : public Component {
 public:
  static constexpr const char* UIResName = "UIPetQualifiers";
  static constexpr const char* UICrossResName = "UIPetCrossQualifiers";

  Ref<Label> txtMyRank, txtMatchInfo;
  Ref<UIPetPlayerCard> mPfbCard;

  static Ref<UIPetQualifiers> Open(
      const std::shared_ptr<Championship::PetQualifierScoreBoardData>& board);
  static void Close();
  void OnMyBattleClick();
  void OnInfoClick();
  void OnCloseClick();

 private:
  void InitView();
  void SetTexts();

  std::shared_ptr<Championship::PetQualifierScoreBoardData> mData;
  Ref<ZVTools::InfiniteScrollView> mRankView;
  DESCRIBED(UIPetQualifiers)
};

}  // namespace QelPet

// The house of one member on the map of the war. It draws itself anew when the member's record
// changes.
#pragma once

#include "alliance/war/EWarMemberData.h"
#include "engine/object/Component.h"

class Image;
class Label;
class Node;

namespace EWar {

class EWarBlockHouse : public Component, public Gof::IObserver {
 public:
  static constexpr int sCompleteBrokenLevel = 3;  // stars
  static constexpr const char* sCompleteBrokenSprite = "GWarCityB";

  Ref<Node> root;
  Ref<Label> txtNickname;
  Ref<Image> sprTown;
  Ref<Node> goFx;                  // it burns
  std::vector<Ref<Node>> attacks;  // one for each attack that the member has left
  std::vector<Ref<Image>> stars;
  Ref<Label> txtStarMult;

  void InitData(const std::shared_ptr<EWarData::EWarMemberData>& dt, bool inOppo);
  const std::shared_ptr<EWarData::EWarMemberData>& Data() const { return mData; }
  void OnDataChanged(Gof::ASubject* dt) override;

  void onFrame() override;
  void onDestroy() override;

 private:
  std::shared_ptr<EWarData::EWarMemberData> mData;
  bool mInOppo = false;  // it is the opponent's
  bool mNeedUpdate = false;
  DESCRIBED(EWarBlockHouse)
};

}  // namespace EWar

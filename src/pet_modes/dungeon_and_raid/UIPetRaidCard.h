// A stage of the raid map: locked, fought now, or beaten.
#pragma once

#include "ui/lists/ScrollItem.h"

class Image;
class Label;
class Slider;

namespace Conf {
struct PetRaidConf;
}  // namespace Conf

namespace QelPet {

class UIPetRaidCard : public ZVTools::ScrollItem {
 public:
  Ref<Label> txtNum, txtPetLevel;
  Ref<Slider> sldProgress;  // what the boss has left
  Ref<Image> sprIcon;       // the lock
  Ref<Image> sprAlias, sprAlias02;
  Ref<Node> md3DRoot;

  void Init(const Value& data, int index) override;
  void RefreshUI();
  bool IsOnline() const;
  bool IsLocked() const;
  void OnClick();
  void Clear3dModel();

 private:
  void ShowBoss(bool locked);

  std::shared_ptr<Conf::PetRaidConf> mData;
  Ref<Node> mMdTsf;
  int mLastId = -1;
  DESCRIBED(UIPetRaidCard)
};

}  // namespace QelPet

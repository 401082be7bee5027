// A raid boss: who it is and what it gives.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;

namespace Conf {
struct PetConf;
struct PetRaidConf;
}  // namespace Conf

namespace QelPet {
class UIPetSoulRef;
}  // namespace QelPet

namespace QelPet {

class UIPetRaidDesc : public Component {
 public:
  static constexpr const char* UIResName = "UIPetRaidDesc";

  Ref<Image> sprStageName;
  Ref<Label> txtRaidBossDesc;
  Ref<UIPetSoulRef> pfbSoulRef;

  static Ref<UIPetRaidDesc> Open(const std::shared_ptr<Conf::PetRaidConf>& stage);
  static std::shared_ptr<Conf::PetConf> BossOf(const Conf::PetRaidConf& stage);
  void InitConf();
  void OnChallegeClick();
  void OnCloseClick();
  void OnInfoClick();

 private:
  std::shared_ptr<Conf::PetRaidConf> mData;
  std::vector<Ref<UIPetSoulRef>> mObtainItemCards;
  DESCRIBED(UIPetRaidDesc)
};

}  // namespace QelPet

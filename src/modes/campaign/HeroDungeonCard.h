// A hero in the list of hero dungeons. His dungeon is open to players who own him.
#pragma once

#include "engine/object/Component.h"

class Image;
class Node;
class Label;
enum QELObjectID : int;
struct HeroData;
namespace Conf {
struct StageConf;
}

namespace QuvUI {

class HeroDungeonCard : public Component {
 public:
  enum class HeroSK : int { None = 0, Unavailable = 1, Available = 2, Done = 3 };

  Ref<Node> lockRoot;
  Ref<Image> clipBox;  // the frame into which the icon fits, may be missing
  Ref<Image> heroIcon;
  Ref<Label> heroName;

  void SetCardData(const std::shared_ptr<HeroData>& h);
  void SetCardData(QELObjectID hid);  // a hero whom the player lacks
  void UpdateCardUI();
  void OnClick() {}
  bool IsAvailable() const { return mState == HeroSK::Available; }
  const std::shared_ptr<Conf::StageConf>& Stage() const { return mCfg; }

 private:
  std::shared_ptr<HeroData> mData;
  std::shared_ptr<Conf::StageConf> mCfg;
  HeroSK mState = HeroSK::None;
  DESCRIBED(HeroDungeonCard)
};

}  // namespace QuvUI

// Shows a hero that the player has just gained. One at a time.
#pragma once

#include "engine/object/Component.h"
#include "heroes/screens/HeroCategory.h"

class Image;
class Label;
class Node;
struct HeroData;

namespace QuvUI {

class UIHeroGainView : public Component {
 public:
  std::vector<HeroCategory> categories;
  Ref<Label> txtHint;
  Ref<Node> txtCompoundHint;  // for those made of souls
  Ref<Image> sprIcon;

  static void Open(const std::shared_ptr<HeroData>& hero, const std::string& eventName);
  static void Close();
  void InitView(const std::shared_ptr<HeroData>& hero, const std::string& eventName);
  void OnCloseClick();

  DESCRIBED(UIHeroGainView)
};

}  // namespace QuvUI

// Souls that are ready for use, and those that the player's level has unlocked. What further
// replies bring while it is open joins the list.
#pragma once

#include "engine/object/Component.h"

namespace QuvData {
struct ServerHeroSoulData;
}
namespace QuvUI {
class UIHeroSoulRef;
}

namespace QuvUI {

class UIHeroSoulHintView : public Component {
 public:
  Ref<UIHeroSoulRef> obtainHeroSoulRef, pfbHeroSoulRef;  // copied for each soul

  static void Open(const std::shared_ptr<QuvData::ServerHeroSoulData>& reply);
  void InitView(const std::shared_ptr<QuvData::ServerHeroSoulData>& reply);
  void OnCloseClick();

 private:
  std::vector<Ref<UIHeroSoulRef>> mObtainCards, mUnlockCards;
  std::shared_ptr<QuvData::ServerHeroSoulData> mData;
  DESCRIBED(UIHeroSoulHintView)
};

}  // namespace QuvUI

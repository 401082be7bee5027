// The souls that a battle has brought. One at a time.
#pragma once

#include "engine/object/Component.h"

namespace QuvData {
struct ServerHeroSoulData;
}
namespace QuvUI {
class UIHeroSoulRef;
}

namespace QuvUI {

class UIHeroSoulGifts : public Component {
 public:
  Ref<UIHeroSoulRef> obtainHeroSoulRef;  // the first; the others are copies

  static void Open(const std::shared_ptr<QuvData::ServerHeroSoulData>& reply);
  static void Close();
  void InitView(const std::shared_ptr<QuvData::ServerHeroSoulData>& reply);
  void OnCloseClick();

 private:
  std::vector<Ref<UIHeroSoulRef>> mObtainCards;
  DESCRIBED(UIHeroSoulGifts)
};

}  // namespace QuvUI

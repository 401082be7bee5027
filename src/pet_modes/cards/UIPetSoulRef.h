// The icon of a pet soul, with a badge for its kind.
#pragma once

#include "heroes/bag/UIItemRef.h"

class Image;

namespace Inv {
struct Item;
}  // namespace Inv

namespace QelPet {

class UIPetSoulRef : public UIItemRef {
 public:
  Ref<Image> sprSoulIcon;

  void refresh(int exNum = 0) override;
  void SetToPosition(Node* parent, Vec3 position) override;
  Ref<UIPetSoulRef> ClonePetSoulRef(const std::shared_ptr<Inv::Item>& soul);
  DESCRIBED(UIPetSoulRef)
};

}  // namespace QelPet

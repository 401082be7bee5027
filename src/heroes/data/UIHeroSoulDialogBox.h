// What a soul is good for: the hero's next star, which can be taken here. One at a time.
#pragma once

#include "engine/object/Component.h"
#include "ui/texts_and_pictures/ZVSerializableHint.h"

class Label;
class Node;
namespace Inv {
struct HeroSoul;
struct Item;
}  // namespace Inv
namespace QuvData {
struct ServerHeroSoulData;
}
namespace QuvUI {
class UIHeroSoulRef;
}

namespace QuvUI {

class UIHeroSoulDialogBox : public Component {
 public:
  using ItemDlg = Delegate<void(const std::shared_ptr<Inv::Item>& item)>;

  ZVSerializableHint uiHint;
  Ref<Label> txtName;
  Ref<UIHeroSoulRef> pfbSoulRef;
  Ref<Label> txtPropDesc, txtAtName, txtDtName, txtSkillName;
  Ref<Node> btnDiscard, btnUpStar, btnCompound;

  // False when the item is no soul.
  static bool Open(const std::shared_ptr<Inv::Item>& item, const ItemDlg& onDiscard);
  static void Close();

  void InitView(const std::shared_ptr<Inv::Item>& item);
  void RefreshUi();
  void OnUpStarClick();
  void OnDiscardClick();
  void OnCompoundClick();
  void OnHeroSoulInfoClick();
  void OnCloseClick();

 private:
  void SetDesc();
  void SetButtons();
  void OnUpStarReceived(const std::shared_ptr<QuvData::ServerHeroSoulData>& reply);

  ItemDlg mDestroyCall;
  std::shared_ptr<Inv::HeroSoul> mData;
  DESCRIBED(UIHeroSoulDialogBox)
};

}  // namespace QuvUI

// A magic of a pet, as a card.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "engine/object/Component.h"

class Image;
class Label;

namespace QelPet {
struct PetItem;
struct PetMagic;
}  // namespace QelPet

namespace QelPet {

class UIPetMagicCard : public Component, public Gof::IQelObserver {
 public:
  using ClickDlg = Delegate<void(UIPetMagicCard* card)>;

  // sprIcon must be bound; boxIcon is optional and only gives the size the icon is fitted to.
  Ref<Image> sprIcon, boxIcon;
  Ref<Label> txtLv;

  void SetData(const std::shared_ptr<PetItem>& pet, const std::string& magic_id,
               const ClickDlg& callback);
  std::string MagicId() const;
  // Null until SetData has found a magic.
  const std::shared_ptr<PetMagic>& MagicData() const { return mMagic; }
  void OnMagicClick();
  void OnDataChanged() override;

 private:
  void RefreshUI();

  // The pet this card is registered with as an observer; change it only through SetData, which
  // moves the registration along.
  std::shared_ptr<PetItem> mData;
  std::shared_ptr<PetMagic> mMagic;
  ClickDlg mDlg;
  DESCRIBED(UIPetMagicCard)
};

}  // namespace QelPet

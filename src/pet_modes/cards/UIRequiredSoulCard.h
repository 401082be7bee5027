// A soul that something needs, and how many of it are there or picked.
#pragma once

#include "engine/object/Component.h"

class Label;
class UIItemRef;

namespace EWarEvent {
struct Data;
}  // namespace EWarEvent

namespace Gof {
class QelObserverProxy;
}  // namespace Gof

namespace QelPet {
class UIPetSoulRef;
struct PetSoul;
}  // namespace QelPet

namespace QelPet {

struct UIRequiredSoulCard_RequiredSoulData {
  std::shared_ptr<PetSoul> item;
  int curNum = 0;

  int Exp() const;
  const std::shared_ptr<Gof::QelObserverProxy>& Observer();
  void Notify();

 private:
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  DESCRIBED(UIRequiredSoulCard_RequiredSoulData)
};

class UIRequiredSoulCard : public Component {
 public:
  using RequiredSoulData = UIRequiredSoulCard_RequiredSoulData;
  using CheckSoulExp = Delegate<bool(const std::shared_ptr<RequiredSoulData>&)>;  // one more?

  Ref<UIPetSoulRef> soulRef;
  Ref<Label> txtReq;

  void SetMode(bool selected) { mIsSelectedMode = selected; }
  void SetCheckObserver(const CheckSoulExp& callback) { mCkDlg = callback; }
  void SetRequiredData(const std::shared_ptr<RequiredSoulData>& data);
  const std::shared_ptr<RequiredSoulData>& Data() const { return mData; }
  void ClearData();
  void RefreshUI();
  void OnSoulRefClick(UIItemRef* icon);
  void OnRemoveClick();

 private:
  bool mIsSelectedMode = false;  // a click picks one
  std::shared_ptr<RequiredSoulData> mData;
  CheckSoulExp mCkDlg;
  DESCRIBED(UIRequiredSoulCard)
};

}  // namespace QelPet

// Asks the members of the alliance for troops, on the summary of the army. BORequestArmy is the
// same as a button of the alliance castle.
#pragma once

#include "engine/object/Component.h"

class EmpireCastle;
class Image;
class UILabelEx;

namespace QuvUI {

class RequestArmyCard : public Component {
 public:
  enum class State : int { Request = 0, Full = 1, InInterval = 2 };

  Ref<Image> bg;
  Ref<UILabelEx> lblInfo, lblNext, lblTime;

  void Init();
  void OnClick();
  void onFrame() override;

  void CastleFullEventHandler();
  void RequestIntervalOver();
  void NextRequest();
  void CastleFull();
  void CanRequest();

 private:
  State mState = State::Request;
  Ref<EmpireCastle> mCastle;
  DESCRIBED(RequestArmyCard)
};

}  // namespace QuvUI

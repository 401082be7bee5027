// Asks the members of the alliance for troops, on the summary of the army. BORequestArmy is the
// same as a button of the alliance castle.
#pragma once

#include "base_ui/army/TroopRequest.h"
#include "engine/object/Component.h"

class Image;
class UILabelEx;

namespace QuvUI {

class RequestArmyCard : public Component {
 public:
  using State = TroopRequest::State;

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
  TroopRequest mRequest;
  DESCRIBED(RequestArmyCard)
};

}  // namespace QuvUI

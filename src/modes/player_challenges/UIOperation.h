// The challenge button on a player's row of the leaderboard; on the player's own row, the
// challenges that are left.
#pragma once

#include "engine/object/Component.h"

class ClickListener;
class EmpireAndRankUI;
class Label;
class ZVSnsEvent;
struct PlayerRankData;

namespace Pvp {

class UIOperation : public Component {
 public:
  static inline Static<bool> HasPvp;  // the page offers challenges

  Ref<ClickListener> btnChallenge;
  Ref<Label> txtLeftTime;

  void Init(EmpireAndRankUI* receiver, const std::shared_ptr<PlayerRankData>& data);
  void AttachEvents();
  void DetachEvents();
  void SetLeftNumber();
  void OnButtonClick(Node* go);
  void PurchaseChallengeTime();
  void OnPurchaseConfirm(const std::string& result);  // the caption that a script tells
  void OnChallengeConfirm(const std::shared_ptr<ZVSnsEvent>& evt);

  void onStart() override;
  void onDestroy() override;

 private:
  void Challenge();

  std::shared_ptr<PlayerRankData> mData;
  Ref<EmpireAndRankUI> mMessageReceiver;
  DESCRIBED(UIOperation)
};

}  // namespace Pvp

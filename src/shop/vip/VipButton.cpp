/*
 * Shows the player's VIP level and keeps it current by listening to VipManager.
 */
#include "shop/vip/VipButton.h"

#include "engine/widgets/Label.h"
#include "net/session/SnsGlobal.h"
#include "shop/rewards/DailyGiftChooser.h"
#include "shop/vip/VipData.h"
#include "shop/vip/VipManager.h"

DESCRIBE(VipButton, Component) {
  PARTS(txtLv);
  HANDLERS(OnVipDataChanged, OnClick);
}

void VipButton::onStart() {
  if (SnsGlobal::instance()->isEditMode) return;
  VipManager::Instance()->AddListener({this, &VipButton::OnVipDataChanged});
  RefreshUI();
}

// Each day brings new privileges.
void VipButton::onFrame() {
  // mReadOn is 0 before the first frame, which only notes the day. A change from 20 to 21 then
  // reads the data once, as 21 is stored at the same time.
  const int today = DailyGiftChooser::Today(), before = std::exchange(mReadOn, today);
  if (before != 0 && before != today) VipManager::Instance()->ReadVipData();
}

void VipButton::onDestroy() {
  // Instance would create a manager just to remove a listener from it.
  if (VipManager::IsCreate()) {
    VipManager::Instance()->RemoveListener({this, &VipButton::OnVipDataChanged});
  }
}

void VipButton::RefreshUI() { txtLv->text(std::to_string(VipData::PlayerLevel())); }

void VipButton::OnVipDataChanged(const std::shared_ptr<ZVSnsEvent>& /*request*/) { RefreshUI(); }

void VipButton::OnClick() { evtVipChanged(); }

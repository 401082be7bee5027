#include "social/broadcast/UIGlobalMsgProxy.h"

DESCRIBE(BlockedPlayer) { FIELDS(playerUid, startBlockedTime); }

bool BlockedPlayer::IsBlocked() const { NOT_BUILT(); }

DESCRIBE(MsgTime) { FIELDS(type, mStartSendTime, mMaxTime); }

float MsgTime::LeftTime() const { NOT_BUILT(); }

DESCRIBE(PlayerMsgData) {
  FIELDS(mPlayerVip, mPlayerColor, mCommonBugles, mEmpireBugles, mColorfulBugles, mDynamicBugles,
         mSelType);
}

DESCRIBE(PredefinedMessage) { FIELDS(pfbCommon, pfbEmpire, pfbColorful, pfbDynamic); }

DESCRIBE(UIGlobalMsgProxy, Component) { PARTS(rootView, msgInput, preMessages, msgGrid); }

Ref<UIGlobalMsgProxy> UIGlobalMsgProxy::Instance() { NOT_BUILT(); }

void UIGlobalMsgProxy::onWake() { NOT_BUILT(); }

void UIGlobalMsgProxy::onStart() { NOT_BUILT(); }

void UIGlobalMsgProxy::onDestroy() { NOT_BUILT(); }

void UIGlobalMsgProxy::onMsgReceived(const std::shared_ptr<ZVMessage>& /*message*/) { NOT_BUILT(); }

void UIGlobalMsgProxy::sayMessage() { NOT_BUILT(); }

void UIGlobalMsgProxy::openMsgSetting() { NOT_BUILT(); }

void UIGlobalMsgProxy::closeMsgSetting() { NOT_BUILT(); }

void UIGlobalMsgProxy::onGlobalMsgTypeChanged(UIMsgSelector* /*selector*/) { NOT_BUILT(); }

void UIGlobalMsgProxy::onPlayerSettings() { NOT_BUILT(); }

void UIGlobalMsgProxy::onPlayerColorChanged(int /*index*/) { NOT_BUILT(); }

void UIGlobalMsgProxy::onMsgGlobalClick(MsgGlobal* /*widget*/) { NOT_BUILT(); }

void UIGlobalMsgProxy::onMsgDragging(MsgGlobal* /*widget*/) { NOT_BUILT(); }

void UIGlobalMsgProxy::onVisitPlayer() { NOT_BUILT(); }

void UIGlobalMsgProxy::onBlockPlayer() { NOT_BUILT(); }

void UIGlobalMsgProxy::onVisitEmpire() { NOT_BUILT(); }

void UIGlobalMsgProxy::onInvitePlayer() { NOT_BUILT(); }

void UIGlobalMsgProxy::onJoinGuild(MsgGlobal* /*widget*/) { NOT_BUILT(); }

void UIGlobalMsgProxy::enterShopUI() { NOT_BUILT(); }

void UIGlobalMsgProxy::onPurchaseBugles() { NOT_BUILT(); }

bool UIGlobalMsgProxy::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*reply*/) { NOT_BUILT(); }

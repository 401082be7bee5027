#include "social/chat/NewChatMessage.h"

DESCRIBE(NewChatMessage, Component, Gof::IQelObserver) {
  PARTS(SoldierPanel, RedpackPanel, lblPlayerName, lblPlayerTitle, lblEmpireName, lblTime, lblJob,
        lblMessage, ladderBg, ladderLv, empireIcon, SystemIcon, msgBG, SneerClder, AvatarPanel,
        NormalFrame, RedpackSysFrame, SpecialIcon, sprMsgIcon);
  HANDLERS(OnClick, OnInfoClick, OnUnionHelpClick);
}

void NewChatMessage::onStart() { NOT_BUILT(); }

void NewChatMessage::onDestroy() { NOT_BUILT(); }

void NewChatMessage::OnDataChanged() { NOT_BUILT(); }

void NewChatMessage::SetData(const Message& /*message*/, int /*index*/) { NOT_BUILT(); }

void NewChatMessage::SetData(const Message& /*message*/) { NOT_BUILT(); }

void NewChatMessage::UpdateTime() { NOT_BUILT(); }

void NewChatMessage::UpdateUvs() { NOT_BUILT(); }

void NewChatMessage::SetUIAlpha(float /*alpha*/) { NOT_BUILT(); }

void NewChatMessage::Clear() { NOT_BUILT(); }

bool NewChatMessage::IsOpenSneerClder() { NOT_BUILT(); }

void NewChatMessage::OnClick() { NOT_BUILT(); }

void NewChatMessage::OnInfoClick() { NOT_BUILT(); }

void NewChatMessage::OnUnionHelpClick() { NOT_BUILT(); }

void NewChatMessage::onSoldierClick(const std::shared_ptr<NewBaseEvent>& /*evt*/) { NOT_BUILT(); }

void NewChatMessage::onRedpackClick(const std::shared_ptr<NewBaseEvent>& /*evt*/) { NOT_BUILT(); }

#include "social/legacy_chat/ChatManager.h"

#include "engine/object/Scene.h"
#include "engine/time/Routine.h"

DESCRIBE(ChatManager, Component) {
  PARTS(msgGrid, pfbChat, pfbNotify, pfbSoldierRequest, ipMsg, ChatBGUp, ChatBGUCenter, ChatBGUDown,
        btnArrow, clipArea, GuildName, GuildLevel, BannerIcon, HasGuildObject, NoGuildObject,
        NoGuildInfo, SoldierSelect, VisitSelect, ChatTip, ChatTipNumber, txtActivePlayers);
  HANDLERS(OnClickSendMessage);
}

Ref<ChatManager> ChatManager::instance() {
  return Scene::first<ChatManager>();
}

void ChatManager::onWake() { NOT_BUILT(); }

void ChatManager::onStart() { NOT_BUILT(); }

void ChatManager::onFrame() { NOT_BUILT(); }

void ChatManager::SetGuildStatus(bool /*isOpen*/) { NOT_BUILT(); }

void ChatManager::AddMessage(const Message& /*message*/) { NOT_BUILT(); }

void ChatManager::AddMessage(const std::vector<Message>& /*chat*/,
                             const std::vector<Message>& /*notify*/,
                             const std::vector<Message>& /*army*/,
                             const std::vector<Message>& /*money*/) {
  NOT_BUILT();
}

Routine ChatManager::HandleParallelAllMessage(std::vector<Message> /*messages*/) { NOT_BUILT(); }

void ChatManager::RemoveMessage(MsgBase* /*widget*/) { NOT_BUILT(); }

void ChatManager::ClearMessage() { NOT_BUILT(); }

void ChatManager::UpdateMessageTips() { NOT_BUILT(); }

void ChatManager::CloseChat() { NOT_BUILT(); }

void ChatManager::VisitPlayerOpen(const std::string& /*name*/, const std::string& /*playerId*/,
                                  Vec3 /*position*/, const std::string& /*messageId*/) {
  NOT_BUILT();
}

void ChatManager::SelectSendSoldierPanel(const std::string& /*messageId*/,
                                         const std::string& /*playerId*/, Vec3 /*position*/,
                                         float /*height*/, float /*offset*/) {
  NOT_BUILT();
}

void ChatManager::CloseSendSolider(const std::string& /*messageId*/) { NOT_BUILT(); }

void ChatManager::SendSoldier(int /*armyId*/) { NOT_BUILT(); }

void ChatManager::SCMRecieveSoldier(const std::string& /*name*/, int /*armyId*/, int /*level*/) {
  NOT_BUILT();
}

void ChatManager::updateActivePlayers(const protocol::s2c::Scmd11114& /*command*/) { NOT_BUILT(); }

void ChatManager::infoClick() { NOT_BUILT(); }

void ChatManager::OnClickSendMessage() { NOT_BUILT(); }

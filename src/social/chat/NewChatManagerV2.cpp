#include "social/chat/NewChatManagerV2.h"

#include "engine/object/Scene.h"

DESCRIBE(NewChatManagerV2::ChatInfoConf) { FIELDS(hasNewChatInfo); }

DESCRIBE(NewChatManagerV2, Component) {
  PARTS(GSendPanelObject, WSendPanelObject, WInputPanelObject, RSendPanelObject, NoGuildObject,
        NoGuildInfo, ipMsg, WipMsg, btnArrow, SoldierSelect, VisitSelect, ConfirmSelect,
        ProvokeSelect, ChatTip, ChatTipNumber, GuildTip, WorldTip, RecruitTip, EmpireBtn, PopRoot,
        StaticPoint, pfbPopSelect, pfbMessage, pfbRecruitCondition, txtActivePlayers, btnHornGift,
        btnPlayerPreview, recruitPreviewContainer, btnRedPacket);
  HANDLERS(OnClickMove, OnClickEmpireHandler, OnClickWorldHandler, OnClickRecruitHandler,
           OnClickTempHandler, OnClickSendMessage, OnUseWorldHorn, OnUseAskHorn, OnUseInviteHorn,
           OnClickRecruit, OnHornGiftsClick, OnHornPlayerViewClick, OnClickBuyHorn, OnSneerClick,
           OnUnionHelpClick, OnRedPacketClick);
}

Ref<NewChatManagerV2> NewChatManagerV2::instance() {
  return Scene::first<NewChatManagerV2>();
}

void NewChatManagerV2::onWake() { NOT_BUILT(); }

void NewChatManagerV2::onStart() { NOT_BUILT(); }

void NewChatManagerV2::onFrame() { NOT_BUILT(); }

void NewChatManagerV2::onDestroy() { NOT_BUILT(); }

bool NewChatManagerV2::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

void NewChatManagerV2::GetNewGuildMsgRecord() { NOT_BUILT(); }

void NewChatManagerV2::AddMessage(const Message& /*message*/) { NOT_BUILT(); }

void NewChatManagerV2::Open() { NOT_BUILT(); }

void NewChatManagerV2::Close() { NOT_BUILT(); }

void NewChatManagerV2::UpdateMessageTips() { NOT_BUILT(); }

void NewChatManagerV2::SetGuildStatus(bool /*isOpen*/) { NOT_BUILT(); }

void NewChatManagerV2::ExitGuild() { NOT_BUILT(); }

void NewChatManagerV2::VisitPlayerOpen(const Message& /*message*/, float /*x*/, float /*y*/,
                                       float /*z*/) {
  NOT_BUILT();
}

void NewChatManagerV2::VisitPlayerClose() { NOT_BUILT(); }

void NewChatManagerV2::OnClickMove() { NOT_BUILT(); }

void NewChatManagerV2::updateActivePlayers(const protocol::s2c::Scmd11114& /*command*/) {
  NOT_BUILT();
}

void NewChatManagerV2::SCMRecieveSoldier(const std::string& /*name*/, int /*armyId*/,
                                         int /*level*/) {
  NOT_BUILT();
}

void NewChatManagerV2::OnClickEmpireHandler() { NOT_BUILT(); }

void NewChatManagerV2::OnClickWorldHandler() { NOT_BUILT(); }

void NewChatManagerV2::OnClickRecruitHandler() { NOT_BUILT(); }

void NewChatManagerV2::OnClickTempHandler() { NOT_BUILT(); }

void NewChatManagerV2::OnClickSendMessage() { NOT_BUILT(); }

void NewChatManagerV2::OnUseWorldHorn() { NOT_BUILT(); }

void NewChatManagerV2::OnUseAskHorn() { NOT_BUILT(); }

void NewChatManagerV2::OnUseInviteHorn() { NOT_BUILT(); }

void NewChatManagerV2::OnClickRecruit() { NOT_BUILT(); }

void NewChatManagerV2::OnHornGiftsClick() { NOT_BUILT(); }

void NewChatManagerV2::OnHornPlayerViewClick() { NOT_BUILT(); }

void NewChatManagerV2::goShopUI() { NOT_BUILT(); }

void NewChatManagerV2::OnClickBuyHorn() { NOT_BUILT(); }

void NewChatManagerV2::infoClick() { NOT_BUILT(); }

void NewChatManagerV2::ComfirmProhibit() { NOT_BUILT(); }

void NewChatManagerV2::ProvokePerson(const std::string& /*name*/) { NOT_BUILT(); }

void NewChatManagerV2::ProvokeGuild(const std::string& /*name*/) { NOT_BUILT(); }

void NewChatManagerV2::ConfirmSendProvokePerson(const std::string& /*name*/) { NOT_BUILT(); }

void NewChatManagerV2::ConfirmSendProvokeGuild(const std::string& /*name*/) { NOT_BUILT(); }

void NewChatManagerV2::ConfirmShield(const std::string& /*name*/) { NOT_BUILT(); }

void NewChatManagerV2::ConfirmInvitation(const std::string& /*name*/) { NOT_BUILT(); }

void NewChatManagerV2::OnSneerClick(const std::shared_ptr<QuvLua::SneerClderData>& /*data*/) {
  NOT_BUILT();
}

void NewChatManagerV2::SelectSendSoldierPanel(const std::string& /*messageId*/,
                                              const std::string& /*playerId*/, Vec3 /*position*/,
                                              float /*height*/, float /*offset*/) {
  NOT_BUILT();
}

void NewChatManagerV2::UpdateSendSoldierNumber(const std::string& /*messageId*/) { NOT_BUILT(); }

void NewChatManagerV2::NeedUpdateSoldierPanel() { NOT_BUILT(); }

void NewChatManagerV2::CloseSoldierPanel() { NOT_BUILT(); }

int NewChatManagerV2::GetLeftStorage(const std::string& /*messageId*/) const { NOT_BUILT(); }

void NewChatManagerV2::SendSoldier(int /*armyId*/, const std::string& /*playerId*/,
                                   const std::string& /*messageId*/) {
  NOT_BUILT();
}

void NewChatManagerV2::OnUnionHelpClick(const Message& /*message*/) { NOT_BUILT(); }

void NewChatManagerV2::LoadLocalHelpData() { NOT_BUILT(); }

void NewChatManagerV2::SaveLocalHelpData() { NOT_BUILT(); }

void NewChatManagerV2::CheckRedPacketSystem() { NOT_BUILT(); }

void NewChatManagerV2::OnRedPacketClick() { NOT_BUILT(); }

void NewChatManagerV2::RefreshChannel() { NOT_BUILT(); }

void NewChatManagerV2::RefreshRow(const std::string& /*messageId*/) { NOT_BUILT(); }

void NewChatManagerV2::ChangeChannel(ChatType /*channel*/) { NOT_BUILT(); }

DESCRIBE_ENUM(NewChatManagerV2::ChatType) {
  MEMBERS(EMPTY, EMPIRE_CHANNEL, WORLD_CHANNEL, RECRUIT_CHANNEL, TEMP_CHANNEL);
}

#include "scripting/Player2PlayerProxy.h"

#include "net/Scmd30010.h"

namespace QuvLua {

DESCRIBE(AvatarData) { FIELDS(uid, nickName, icon, frame); }

DESCRIBE(SneerClderData) { FIELDS(Owner, Opponent, items, data); }

DESCRIBE(Player2PlayerProxy, Object) {
  FUNCTIONS(Instance, GetResNum, CheckResNum, GetAchievement, GetReachievement, AvatarInt2Name,
            FrameInt2Name, GetLocalization, ConvertJob, GetElapseLogTime, NewAvatarFrame,
            NewGuildData, SetAchievement, SetAchievementStep, SetReachievement, SetHeroFashion,
            SetFightOwnerData, BuildToFriend, InviteFriend, JoinGuild, ProvokePlayer, ShieldPlayer,
            JmpeachPlayer, SendPersonalRedPacket, ApplyHornGiftRequest, AcceptHornGiftPlayer,
            RecruitGuild, EnterFightShop, OpenFightPanel, SetHeroDecorations, OpenChatInfoPanel,
            CloseChatInfoPanel, OnChatMessageReceived, FixedBuildingPLIXAtlas, FixedAtlasSprites,
            AttachSpriteEvent, DetachSpriteEvent, RedPacket2Player, Init);
  FUNCTION(GetBuildingCount, int(int));
  FUNCTION(GetBuildingCount, int(int, int));
  FUNCTION(VisitGuildMembers, void(const std::shared_ptr<GuildInfoData>&));
  FUNCTION(VisitGuildMembers, void(const std::string&));
  FUNCTION(VisitGuildMembers, void(const protocol::s2c::Scmd30010_NewMsgUnionInfo&));
}

int Player2PlayerProxy::GetResNum(Resource /*kind*/) { NOT_BUILT(); }

bool Player2PlayerProxy::CheckResNum(Resource /*kind*/, int /*num*/) { NOT_BUILT(); }

int Player2PlayerProxy::GetBuildingCount(int /*oid*/) { NOT_BUILT(); }

int Player2PlayerProxy::GetBuildingCount(int /*oid*/, int /*level*/) { NOT_BUILT(); }

std::shared_ptr<QELAchievementData> Player2PlayerProxy::GetAchievement(int /*id*/) { NOT_BUILT(); }

std::shared_ptr<QELAchievementData> Player2PlayerProxy::GetReachievement(int /*id*/) {
  NOT_BUILT();
}

std::string Player2PlayerProxy::AvatarInt2Name(int /*id*/) { NOT_BUILT(); }

std::string Player2PlayerProxy::FrameInt2Name(int /*id*/) { NOT_BUILT(); }

std::string Player2PlayerProxy::GetLocalization(const std::string& /*key*/) { NOT_BUILT(); }

std::string Player2PlayerProxy::ConvertJob(int /*job*/) { NOT_BUILT(); }

std::string Player2PlayerProxy::GetElapseLogTime(int /*timestamp*/) { NOT_BUILT(); }

Ref<Node> Player2PlayerProxy::NewAvatarFrame() { NOT_BUILT(); }

std::shared_ptr<GuildInfoData> Player2PlayerProxy::NewGuildData(const std::string& /*json*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::SetAchievement(int /*id*/, int /*value*/) { NOT_BUILT(); }

void Player2PlayerProxy::SetAchievementStep(int /*id*/, int /*step*/) { NOT_BUILT(); }

void Player2PlayerProxy::SetReachievement(int /*id*/, int /*value*/) { NOT_BUILT(); }

void Player2PlayerProxy::SetHeroFashion(int /*hid*/, int /*index*/) { NOT_BUILT(); }

void Player2PlayerProxy::SetFightOwnerData(const std::shared_ptr<AvatarData>& /*data*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::BuildToFriend(const std::string& /*uid*/, const Action& /*dlg*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::InviteFriend(const std::string& /*uid*/, const std::string& /*nickName*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::JoinGuild(const std::string& /*guildId*/) { NOT_BUILT(); }

void Player2PlayerProxy::VisitGuildMembers(const std::shared_ptr<GuildInfoData>& /*guild*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::VisitGuildMembers(const std::string& /*json*/) { NOT_BUILT(); }

void Player2PlayerProxy::VisitGuildMembers(
    const protocol::s2c::Scmd30010_NewMsgUnionInfo& /*info*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::ProvokePlayer(const std::string& /*nickName*/) { NOT_BUILT(); }

void Player2PlayerProxy::ShieldPlayer(const std::string& /*uid*/, const std::string& /*nickName*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::JmpeachPlayer(const std::string& /*uid*/, const std::string& /*messageId*/,
                                       const std::string& /*message*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::SendPersonalRedPacket(const std::string& /*uid*/) { NOT_BUILT(); }

void Player2PlayerProxy::ApplyHornGiftRequest(
    const std::shared_ptr<protocol::s2c::Scmd30010_HornGiftMessage>& /*message*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::AcceptHornGiftPlayer(
    const std::shared_ptr<QuvData::HornGiftPlayerDataMessage>& /*player*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::RecruitGuild(
    const std::shared_ptr<protocol::s2c::Scmd30010_UnionRecruitNotifyMessage>& /*notice*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::EnterFightShop() { NOT_BUILT(); }

void Player2PlayerProxy::OpenFightPanel(const std::shared_ptr<SneerClderData>& /*data*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::SetHeroDecorations(bool /*own*/) { NOT_BUILT(); }

void Player2PlayerProxy::OpenChatInfoPanel(const Value& /*message*/, Vec3 /*position*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::CloseChatInfoPanel() { NOT_BUILT(); }

void Player2PlayerProxy::OnChatMessageReceived(Node* /*go*/, const Value& /*message*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::FixedBuildingPLIXAtlas(int /*oid*/, const std::string& /*json*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::FixedAtlasSprites(Atlas* /*atlas*/, const std::string& /*json*/) {
  NOT_BUILT();
}

void Player2PlayerProxy::AttachSpriteEvent() { NOT_BUILT(); }

void Player2PlayerProxy::DetachSpriteEvent() { NOT_BUILT(); }

}  // namespace QuvLua

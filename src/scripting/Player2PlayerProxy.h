// What one player does towards another, for scripts and for the game's chat and alliance screens:
// visits, invitations, provocations, blocks, reports, red packets and horn gifts. Scripts also ask
// it for counts, texts and pictures. The scripts' own half is their module of the same name.
#pragma once

#include "core/patterns/Singleton.h"

class Atlas;
class Image;
class Node;
class ScriptTable;
enum Resource : int;
struct GuildInfoData;
struct QELAchievementData;
namespace Inv {
struct Item;
}
namespace QuvData {
struct HornGiftPlayerDataMessage;
}
namespace protocol::s2c {
struct Scmd30010_HornGiftMessage;
struct Scmd30010_NewMsgUnionInfo;
struct Scmd30010_UnionRecruitNotifyMessage;
}  // namespace protocol::s2c

namespace QuvLua {

// A player as scripts see one.
struct AvatarData {
  std::string uid, nickName;
  std::string icon, frame;  // pictures
  DESCRIBED(AvatarData)
};

// What the panel shows in which players provoke each other. The caller fills in the opponent.
struct SneerClderData {
  std::shared_ptr<AvatarData> Owner = std::make_shared<AvatarData>();
  std::shared_ptr<AvatarData> Opponent = std::make_shared<AvatarData>();
  std::shared_ptr<ScriptTable> items;            // of the owner
  std::vector<std::shared_ptr<Inv::Item>> data;  // the same ones
  DESCRIBED(SneerClderData)
};

class Player2PlayerProxy : public Gof::Singleton<Player2PlayerProxy> {
 public:
  int GetResNum(Resource kind);
  bool CheckResNum(Resource kind, int num);
  int GetBuildingCount(int oid);
  int GetBuildingCount(int oid, int level);  // of that level or above
  std::shared_ptr<QELAchievementData> GetAchievement(int id);
  std::shared_ptr<QELAchievementData> GetReachievement(int id);  // a recommended one
  std::string AvatarInt2Name(int id);                            // its picture
  std::string FrameInt2Name(int id);
  std::string GetLocalization(const std::string& key);
  std::string ConvertJob(int job);  // in an alliance
  std::string GetElapseLogTime(int timestamp);
  Ref<Node> NewAvatarFrame();  // none while its template is not loaded
  std::shared_ptr<GuildInfoData> NewGuildData(const std::string& json);

  void SetAchievement(int id, int value);
  void SetAchievementStep(int id, int step);
  void SetReachievement(int id, int value);
  void SetHeroFashion(int hid, int index);
  void SetFightOwnerData(const std::shared_ptr<AvatarData>& data);  // fills in the player

  void BuildToFriend(const std::string& uid,
                     const Action& dlg);  // called once the clouds are closed
  void InviteFriend(const std::string& uid, const std::string& nickName = "");
  void JoinGuild(const std::string& guildId);
  void VisitGuildMembers(const std::shared_ptr<GuildInfoData>& guild);
  void VisitGuildMembers(const std::string& json);
  void VisitGuildMembers(const protocol::s2c::Scmd30010_NewMsgUnionInfo& info);
  void ProvokePlayer(const std::string& nickName);
  void ShieldPlayer(const std::string& uid, const std::string& nickName);  // for an hour
  void JmpeachPlayer(const std::string& uid, const std::string& messageId,
                     const std::string& message);
  void SendPersonalRedPacket(const std::string& uid);
  void RedPacket2Player(const std::string& uid) { SendPersonalRedPacket(uid); }
  void ApplyHornGiftRequest(
      const std::shared_ptr<protocol::s2c::Scmd30010_HornGiftMessage>& message);
  void AcceptHornGiftPlayer(const std::shared_ptr<QuvData::HornGiftPlayerDataMessage>& player);
  void RecruitGuild(
      const std::shared_ptr<protocol::s2c::Scmd30010_UnionRecruitNotifyMessage>& notice);
  void EnterFightShop();
  void OpenFightPanel(const std::shared_ptr<SneerClderData>& data);

  // Tell the scripts. The message belongs to the chat, or is the record of someone who applied for
  // a horn gift.
  void SetHeroDecorations(bool own);  // heroes have been read, the player's own or others
  void OpenChatInfoPanel(const Value& message, Vec3 position);
  void CloseChatInfoPanel();
  void OnChatMessageReceived(Node* go, const Value& message);

  // The atlas of a building, or any, gets its frames from a sprite sheet's description.
  void FixedBuildingPLIXAtlas(int oid, const std::string& json);
  void FixedAtlasSprites(Atlas* atlas, const std::string& json);

  // Images that allow it change to the atlas that has their picture.
  void Init() { AttachSpriteEvent(); }
  void AttachSpriteEvent();
  void DetachSpriteEvent();

 private:
  struct VisitArgs {
    std::string uid;
    Action dlg;
  };
  DESCRIBED(Player2PlayerProxy)
};

}  // namespace QuvLua

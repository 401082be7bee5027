// The small menu beside a tapped row of the alliance screens: what the player may do with that
// player or alliance. The rights follow from the jobs of both. It sends nothing itself.
#pragma once

#include "alliance/guild/GuildInfoData.h"
#include "engine/object/Component.h"

class EmpireAndRankUI;
class Grid;
class Image;
class Label;
class Node;
struct BattleLogData;
struct GuildMemberDetailData;
struct InvitePlayerData;
struct LadderRankData;
struct PlayerRankData;
struct QELMailData_Invite;
namespace QelPet {
struct PlayerInfo;
}
namespace QuvLua {
struct AvatarData;
}

class EmpirePopupUI : public Component {
 public:
  static constexpr const char* cKeyHasPersonalRedpack = "hasPersonalRedpack";
  static constexpr float cBtnSideSpace = 52, cBtnHeight = 56;
  static constexpr float cHalfUIHeight = 320;  // the menu stays within this above and below

  // World place of the tapped row, which sets it before it opens the menu.
  static inline Static<Vec3> sClickPosition;

  Ref<Node> m_TsfRoot, m_BackgroundRoot;
  Ref<Image> m_BackgroundSprite;
  Ref<Label> m_MainName;
  Ref<Grid> m_Grid;
  Ref<Node> m_BtnVisit, m_BtnKick, m_BtnView;
  Ref<Node> m_BtnPromote;
  Ref<Label> m_PromoteText;
  Ref<Node> m_BtnPromoteGoddess;
  Ref<Label> m_PromoteGoddessText;
  Ref<Node> m_BtnDemote, m_BtnInvite, m_BtnProvoke, m_BtnRedPacket, m_BtnFight, m_BtnWonder;
  Ref<EmpireAndRankUI> m_MessageReceiver;

  // Opened for the player for whom it is open already, it closes.
  void Init(const std::shared_ptr<GuildMemberDetailData>& member, const GuildInfoData& empire);
  void Init(const std::shared_ptr<PlayerRankData>& player);
  void Init(const std::shared_ptr<BattleLogData>& log);
  void Init(const std::shared_ptr<QELMailData_Invite>& invite);
  void Init(const std::shared_ptr<InvitePlayerData>& player);
  void Init(const std::shared_ptr<LadderRankData>& player);
  void Init(const std::shared_ptr<QelPet::PlayerInfo>& player);

  void OnVisitClick();
  void OnKickClick();
  void OnViewClick();
  void OnPromoteClick();
  void OnPromoteGoddessClick();
  void OnDemoteClick();
  void OnInviteClick();
  void OnProvokeClick();
  void OnRedPacketClick();
  void OnFightClick();
  void OnWonderClick();
  void OnHideClick();

 private:
  void Init(const std::string& name, const std::string& promoteText, int buttons);
  bool IsToggledOff(const std::string& uid);
  void Select(const std::string& uid, const std::string& name, int avatar, int frame);
  void SetEmpire(const std::string& id, const std::string& name, int banner);
  int ButtonsForMember(int job, std::string& promotion);
  void Place();
  void ShowCatcher();
  void Hide();
  void ChangeJob(int job);

  std::string mPlayerUID;
  int mPromoteJob = 0;                           // what the promotion makes of the player
  GuildInfoData mEmpireInfo;                     // which alliance can be viewed
  std::shared_ptr<QuvLua::AvatarData> mSelData;  // whom to fight, whose wonder to visit
  Ref<Node> mGoClder;                            // closes the menu at a tap beside it
  DESCRIBED(EmpirePopupUI)
};

// Offers an alliance to a new player: once in each run, some time after a long build has begun. It
// also shows the invitations of other players, and keeps what help the player has asked for.
#pragma once

#include "alliance/guild/QelJoinInviteDialogUI.h"
#include "core/patterns/Singleton.h"

class Routine;
namespace protocol::s2c {
struct Scmd30010_UnionInviteNotifyMessage;
}

namespace QelTut {

class QelGetNewbieUnionEvent;
struct HelpItemData;
struct UnionHelpStatusData;

// From the gameplay table.
struct QelJoinUnionManager_NewbieConf {
  int HasNewbieSystem = 0;             // above 0: on
  int NewbieUnionDelayTime = 0;        // seconds from the build to the offer
  int NewbieUnionMinBuildingTime = 0;  // shorter builds do not count
  DESCRIBED(QelJoinUnionManager_NewbieConf)
};

class QelJoinUnionManager : public Gof::Singleton<QelJoinUnionManager> {
 public:
  using NewbieConf = QelJoinUnionManager_NewbieConf;

  static constexpr const char* cHelpStatusKey = "getHelpStatus";  // in the reply of the login

  bool HasNewbieSystem();
  void ShowJoinUnion(int buildTime);  // a build of so many seconds has begun
  bool CheckJionUnion() const;        // the player has no alliance
  void OpenJoinUnionDialog(const std::string& union_id, int flag, const std::string& msg);
  void OpenJoinUnionDialog(const protocol::s2c::Scmd30010_UnionInviteNotifyMessage& msg,
                           const std::optional<std::string>& words = {});  // instead of who invites

  void SetHelpStatus(const std::shared_ptr<UnionHelpStatusData>& status) { mStatusData = status; }
  std::shared_ptr<HelpItemData> GetHelpItem(int buildID) const;
  void SendUnionHelp(int buildID);
  void UpdateHelpItemData(const std::shared_ptr<HelpItemData>& item);

 private:
  Routine OfferLater(float delay);
  void OnDialogButtonClick(int button);
  void OnConfirmJoinUnion(bool ret);
  void Offer(QelGetNewbieUnionEvent& offered);

  bool mShowDialog = false;  // the offer was made
  std::string m_union_id;    // of the open dialog
  std::shared_ptr<UnionHelpStatusData> mStatusData;
  std::shared_ptr<NewbieConf> mCfg;
  DESCRIBED(QelJoinUnionManager)
};

}  // namespace QelTut

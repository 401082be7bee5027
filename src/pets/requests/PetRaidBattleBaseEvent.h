// The requests of a pet raid: state, line-up, entry, progress, end. All answer with the state.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace QelPet {

struct ServerPetRaidModel;

// Has no api_name, so it is a base to derive from rather than a request to send. The classes below
// inherit Data and the delegate from it.
class PetRaidBattleBaseEvent : public ZVSnsEvent {
 public:
  using UiDlg = Delegate<void(const std::shared_ptr<ServerPetRaidModel>&)>;

  // There is room for one delegate: a second call replaces the first.
  void SetUiDelegate(const UiDlg& callback) { mUiDlg = callback; }
  void NotifyUi(const std::shared_ptr<ServerPetRaidModel>& model);
  std::shared_ptr<ServerPetRaidModel> Data();

 private:
  // Private, so the derived constructors have to go through SetUiDelegate.
  UiDlg mUiDlg;
  DESCRIBED(PetRaidBattleBaseEvent)
};

class GetPetRaidBattleStatusEvent : public PetRaidBattleBaseEvent {
 public:
  GetPetRaidBattleStatusEvent() = default;
  // Being explicit, it keeps a bare delegate from being turned into a request unnoticed.
  explicit GetPetRaidBattleStatusEvent(const UiDlg& dlg) { SetUiDelegate(dlg); }

 private:
  static constexpr const char* api_name = "petraid.getStatus";
  DESCRIBED(GetPetRaidBattleStatusEvent)
};

// The one raid request without a constructor for a delegate; a caller that wants one uses
// SetUiDelegate.
class SendPetRaidBattleCmdCallsEvent : public PetRaidBattleBaseEvent {
 public:
  void SetData(int remain_hp);

 private:
  static constexpr const char* api_name = "petraid.cmdCalls";
  DESCRIBED(SendPetRaidBattleCmdCallsEvent)
};

class SendPetRaidBattleEndEvent : public PetRaidBattleBaseEvent {
 public:
  SendPetRaidBattleEndEvent() = default;
  explicit SendPetRaidBattleEndEvent(const UiDlg& dlg) { SetUiDelegate(dlg); }
  // The constructors set only the delegate, so this call is what puts remain_hp and is_giveup into
  // the request.
  void SetData(int remain_hp, bool giveUp);

 private:
  static constexpr const char* api_name = "petraid.battleEnd";
  DESCRIBED(SendPetRaidBattleEndEvent)
};

// Takes no data: there is no SetData, and the constructors differ only in the delegate.
class SendPetRaidBattleEnterEvent : public PetRaidBattleBaseEvent {
 public:
  SendPetRaidBattleEnterEvent() = default;
  explicit SendPetRaidBattleEnterEvent(const UiDlg& dlg) { SetUiDelegate(dlg); }

 private:
  static constexpr const char* api_name = "petraid.battleEnter";
  DESCRIBED(SendPetRaidBattleEnterEvent)
};

class SendPetRaidBattleReadyEvent : public PetRaidBattleBaseEvent {
 public:
  SendPetRaidBattleReadyEvent() = default;
  explicit SendPetRaidBattleReadyEvent(const UiDlg& dlg) { SetUiDelegate(dlg); }
  // Needed after either constructor, as neither of them adds current_level.
  void SetData(int current_level);

 private:
  static constexpr const char* api_name = "petraid.battleready";
  DESCRIBED(SendPetRaidBattleReadyEvent)
};

}  // namespace QelPet

// The chat command of the TCP link. Its text is JSON, read into the message class of its type. The
// histories that the backend keeps have the same form.
#pragma once

#include "core/json/JsonDataReflector.h"
#include "core/patterns/QelObserverProxy.h"
#include "net/link/ZVMessage.h"

// Declared only, since the bodies below hold these types through shared pointers. Code that looks
// into the elements must include the full definitions.
struct BuildingData;
namespace EWarData {
struct EWarArmy;
}

// These numbers travel in a_type of the command, so an existing entry must keep its value when
// others are added. They have gaps and are no index into a table.
enum class ChatType : int {
  None = 0,
  MESSAGE_TYPE_SOLIDER = 1,
  MESSAGE_TYPE_NOTIFY = 3,
  MESSAGE_TYPE_CHAT = 4,
  MESSAGE_TYPE_REDPACK = 5,
  MESSAGE_TYPE_WORLD = 7,
  MESSAGE_TYPE_SYSTEM = 8,
  MESSAGE_TYPE_UNION_SYSTEM = 9,
  MESSAGE_TYPE_EWAR_SOLIDER = 10,
  MESSAGE_TYPE_Union_Help = 11,
  MESSAGE_TYPE_Union_AccBuild = 12,
  MESSAGE_TYPE_FIGHT_Data = 71,
  MESSAGE_TYPE_SYSTEM_Fight = 81,
  MESSAGE_TYPE_UNION_INVITE = 101,
  MESSAGE_TYPE_PLAYER_INVITE = 102,
  MESSAGE_TYPE_Union_Invite_Notiy = 103,
  Msg_Type_Horn_Gift_Notiy = 104,
  Msg_Type_Union_Recruit_Notiy = 105
};

namespace protocol::s2c {

// The message classes hold bodies nested in Scmd30010 by value and so must follow it, while
// Scmd30010 names them in its aliases. Declaring them first breaks that circle.
struct Scmd30010_FightDataMessage;
struct Scmd30010_HornGiftMessage;
struct Scmd30010_NewEWarSendArmyMessage;
struct Scmd30010_NewGeneralMessage;
struct Scmd30010_NewGuildMessage;
struct Scmd30010_NewGuildNotifyMessage;
struct Scmd30010_NewInviteMessage;
struct Scmd30010_NewRedPackMessage;
struct Scmd30010_NewSendArmyMessage;
struct Scmd30010_NewSystemMessage;
struct Scmd30010_NewSystemUnionMessage;
struct Scmd30010_NewWorldMessage;
struct Scmd30010_SystemFightMessage;
struct Scmd30010_UnionAccBuildMessage;
struct Scmd30010_UnionHelpMessage;
struct Scmd30010_UnionInviteNotifyMessage;
struct Scmd30010_UnionRecruitNotifyMessage;

// Defined in full ahead of the command, unlike the other parts of a message, which are nested in
// it.
struct Scmd30010_NewMsgUnionInfo {
  std::string union_id, union_name;
  int union_flag = 0, job = 0;
  DESCRIBED(Scmd30010_NewMsgUnionInfo)
};

// Carries a type number and an undecoded text. The aliases let callers write
// Scmd30010::NewWorldMessage and the like, though those classes stand at namespace level; a new
// message class needs a declaration above, an alias here and a description in the source file.
struct Scmd30010 : ZVMessage {
  using NewGeneralMessage = Scmd30010_NewGeneralMessage;
  using NewWorldMessage = Scmd30010_NewWorldMessage;
  using NewGuildMessage = Scmd30010_NewGuildMessage;
  using NewSystemMessage = Scmd30010_NewSystemMessage;
  using NewSystemUnionMessage = Scmd30010_NewSystemUnionMessage;
  using SystemFightMessage = Scmd30010_SystemFightMessage;
  using NewSendArmyMessage = Scmd30010_NewSendArmyMessage;
  using NewGuildNotifyMessage = Scmd30010_NewGuildNotifyMessage;
  using NewRedPackMessage = Scmd30010_NewRedPackMessage;
  using NewEWarSendArmyMessage = Scmd30010_NewEWarSendArmyMessage;
  using UnionHelpMessage = Scmd30010_UnionHelpMessage;
  using UnionAccBuildMessage = Scmd30010_UnionAccBuildMessage;
  using FightDataMessage = Scmd30010_FightDataMessage;
  using NewInviteMessage = Scmd30010_NewInviteMessage;
  using UnionInviteNotifyMessage = Scmd30010_UnionInviteNotifyMessage;
  using HornGiftMessage = Scmd30010_HornGiftMessage;
  using UnionRecruitNotifyMessage = Scmd30010_UnionRecruitNotifyMessage;
  using NewMsgUnionInfo = Scmd30010_NewMsgUnionInfo;

  struct NewMsgPlayerInfo {
    std::string uid, nickname, avatar_title;
    int avatar = 0, avatar_frame = 0, curr_upward_level = 0;
    std::string special_icon;
    DESCRIBED(NewMsgPlayerInfo)
  };
  // The destructor is virtual because HornGiftBody derives from this.
  struct NewMsgChatBody {
    std::string message;
    virtual ~NewMsgChatBody() = default;
    DESCRIBED(NewMsgChatBody)
  };
  struct NewMsgArmyBody {
    int current = 0, max = 0;
    DESCRIBED(NewMsgArmyBody)
  };
  struct NewMsgNotifyBody {
    std::string op_id, op_name, target_id, target_name;
    int op_type = 0;
    DESCRIBED(NewMsgNotifyBody)
  };
  struct NewMsgRedpackBody {
    int current = 0, max = 0;
    std::string message;
    DESCRIBED(NewMsgRedpackBody)
  };
  struct NewEWarSendArmyBody {
    std::string uid;
    std::vector<std::shared_ptr<EWarData::EWarArmy>> castle_soldiers;
    DESCRIBED(NewEWarSendArmyBody)
  };
  struct UnionHelpBody {
    int current = 0, max = 0, build_id = 0;
    std::string message;
    DESCRIBED(UnionHelpBody)
  };
  struct UnionAccBuildData {
    std::string s;
    std::vector<std::shared_ptr<BuildingData>> b;
    DESCRIBED(UnionAccBuildData)
  };
  struct NewMsgInviteBody {
    int bugle_remain = 0;
    std::string message;
    DESCRIBED(NewMsgInviteBody)
  };
  // A chat text with the state of a gift added, so it can be passed wherever a NewMsgChatBody is
  // expected.
  struct HornGiftBody : Scmd30010::NewMsgChatBody {
    int current = 0, max = 0, is_accept = 0;
    std::string itemcode;
    // With 3 of 5 this is false, with 5 of 5 true. A body left at its defaults has 0 of 0 and
    // counts as full.
    bool IsFull() const { return current >= max; }
    DESCRIBED(HornGiftBody)
  };

  Scmd30010() : ZVMessage(30010) {}
  std::int16_t a_type = 0;  // a ChatType
  std::string b_message;

  // None for an unknown type. A broken text gives an empty message of the type.
  std::shared_ptr<Scmd30010_NewGeneralMessage> GetMessageData() const;
  // The caller picks the class and a_type is not consulted, so T must fit the type of the command.
  // GetMessageData is the way when the class is not known beforehand.
  template <class T>
  std::shared_ptr<T> GetNewMessageData() const {
    return VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<T>(Content());
  }
  JsonValue Content() const;
  DESCRIBED(Scmd30010)
};

// The part that the message classes share, plus the hooks through which a list can handle them
// without knowing the class. It is polymorphic, so a pointer to it can be cast down to the actual
// message.
struct Scmd30010_NewGeneralMessage {
  std::string id;
  // The type is a plain int here, filled from the message's own JSON and separate from a_type of
  // the command.
  int type = 0, send_ts = 0;
  std::string charm;
  Scmd30010::NewMsgPlayerInfo player_info;
  Scmd30010::NewMsgUnionInfo union_info;

  virtual ~Scmd30010_NewGeneralMessage() = default;
  // Does nothing by default. A message whose content changes after it was shown overrides it, as
  // the help message does.
  virtual void UpdateMessage(const std::shared_ptr<Scmd30010_NewGeneralMessage>& /*other*/) {}
  // Zero lies between the -1 of a full gift and the 1 or more of an open gift whose code ends in
  // digits. It is not const because the gift stores its result.
  virtual int DisplayOrder() { return 0; }

  const std::shared_ptr<Gof::QelObserverProxy>& Observer();
  void Notify();

 private:
  // Null until Observer is first called, so use that instead of the member. A copy of the message
  // made after that shares the same proxy.
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  DESCRIBED(Scmd30010_NewGeneralMessage)
};

// Base of the messages whose body is a plain chat text. A cast to this class also accepts the
// guild, system, system union and system fight messages derived from it.
struct Scmd30010_NewWorldMessage : Scmd30010_NewGeneralMessage {
  Scmd30010::NewMsgChatBody message_body;
  DESCRIBED(Scmd30010_NewWorldMessage)
};

// This class and the three after it add no data; they exist as types of their own so that a cast
// can tell them apart. Test for them before testing for the world message, which matches them too.
struct Scmd30010_NewGuildMessage : Scmd30010_NewWorldMessage {
  DESCRIBED(Scmd30010_NewGuildMessage)
};

struct Scmd30010_NewSystemMessage : Scmd30010_NewWorldMessage {
  DESCRIBED(Scmd30010_NewSystemMessage)
};

struct Scmd30010_NewSystemUnionMessage : Scmd30010_NewWorldMessage {
  DESCRIBED(Scmd30010_NewSystemUnionMessage)
};

struct Scmd30010_SystemFightMessage : Scmd30010_NewWorldMessage {
  DESCRIBED(Scmd30010_SystemFightMessage)
};

// From here on message_body has a type of its own in each class that has one. The base does not
// declare it, so code with a base pointer must cast before it can read the body.
struct Scmd30010_NewSendArmyMessage : Scmd30010_NewGeneralMessage {
  Scmd30010::NewMsgArmyBody message_body;
  DESCRIBED(Scmd30010_NewSendArmyMessage)
};

struct Scmd30010_NewGuildNotifyMessage : Scmd30010_NewGeneralMessage {
  Scmd30010::NewMsgNotifyBody message_body;
  DESCRIBED(Scmd30010_NewGuildNotifyMessage)
};

struct Scmd30010_NewRedPackMessage : Scmd30010_NewGeneralMessage {
  Scmd30010::NewMsgRedpackBody message_body;
  DESCRIBED(Scmd30010_NewRedPackMessage)
};

struct Scmd30010_NewEWarSendArmyMessage : Scmd30010_NewGeneralMessage {
  Scmd30010::NewEWarSendArmyBody message_body;
  DESCRIBED(Scmd30010_NewEWarSendArmyMessage)
};

struct Scmd30010_UnionHelpMessage : Scmd30010_NewGeneralMessage {
  Scmd30010::UnionHelpBody message_body;

  // Takes over how much help has come.
  void UpdateMessage(const std::shared_ptr<Scmd30010_NewGeneralMessage>& other) override;
  DESCRIBED(Scmd30010_UnionHelpMessage)
};

struct Scmd30010_UnionAccBuildMessage : Scmd30010_NewGeneralMessage {
  Scmd30010::UnionAccBuildData message_body;
  DESCRIBED(Scmd30010_UnionAccBuildMessage)
};

// It has a chat body but derives from the general message, so a cast to the world message fails.
// The target and its hp stand beside the body, not in it.
struct Scmd30010_FightDataMessage : Scmd30010_NewGeneralMessage {
  std::string target_uid;
  int current_hp = 0;
  Scmd30010::NewMsgChatBody message_body;
  DESCRIBED(Scmd30010_FightDataMessage)
};

// The body has a text, yet it is no NewMsgChatBody; code for chat bodies does not take it.
struct Scmd30010_NewInviteMessage : Scmd30010_NewGeneralMessage {
  Scmd30010::NewMsgInviteBody message_body;
  DESCRIBED(Scmd30010_NewInviteMessage)
};

// There is no message_body here: the fields belong to the message itself. The recruit message
// below is built the same way.
struct Scmd30010_UnionInviteNotifyMessage : Scmd30010_NewGeneralMessage {
  std::string union_id, union_name;
  int flag = 0;
  std::string target_id, op_id, op_name;
  int op_exp = 0;
  std::string caesar_name;
  int member_count = 0;
  DESCRIBED(Scmd30010_UnionInviteNotifyMessage)
};

struct Scmd30010_HornGiftMessage : Scmd30010_NewGeneralMessage {
  Scmd30010::HornGiftBody message_body;

  int DisplayOrder() override;  // -1 once the gift has all its takers

 private:
  // Here -1 means that no order has been worked out yet; it is not the -1 that DisplayOrder
  // returns for a full gift. It is left out of the described fields.
  int mOrder = -1;
  DESCRIBED(Scmd30010_HornGiftMessage)
};

struct Scmd30010_UnionRecruitNotifyMessage : Scmd30010_NewGeneralMessage {
  std::string union_id, union_name;
  int flag = 0;
  std::string op_name;
  DESCRIBED(Scmd30010_UnionRecruitNotifyMessage)
};

}  // namespace protocol::s2c

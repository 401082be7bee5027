/*
 * Lays out the type tree of one server message: Scmd30010 itself, the body structs nested in it,
 * and a family of message structs rooted at Scmd30010_NewGeneralMessage. The message structs are
 * defined at namespace scope and surface again inside Scmd30010 as aliases, so
 * Scmd30010::NewGuildMessage and Scmd30010_NewGuildMessage are the same type. Order matters:
 * forward declarations come first, then the aliases that use them, then each base ahead of the
 * structs that derive from it.
 */
#pragma once

#include "net/ZVMessage.h"

namespace protocol::s2c {

// These declarations let Scmd30010 alias the structs before they are defined. An alias accepts an
// incomplete type, but inheriting from one or creating an object needs the full definition further
// down.
struct Scmd30010_FightDataMessage;
struct Scmd30010_HornGiftMessage;
struct Scmd30010_NewEWarSendArmyMessage;
struct Scmd30010_NewGeneralMessage;
struct Scmd30010_NewGuildMessage;
struct Scmd30010_NewGuildNotifyMessage;
struct Scmd30010_NewInviteMessage;
struct Scmd30010_NewMsgUnionInfo;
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

}  // namespace protocol::s2c

// protocol::s2c is closed and reopened around this enum so that it lands in the global namespace.
// With int fixed as the underlying type, a static_cast from any int gives a valid ChatType even
// though no enumerator is named.
enum class ChatType : int {};

namespace protocol::s2c {

struct Scmd30010 : ZVMessage {
  using NewGeneralMessage = Scmd30010_NewGeneralMessage;
  using FightDataMessage = Scmd30010_FightDataMessage;
  // Polymorphic because HornGiftBody derives from it: the virtual destructor makes it valid to
  // delete a HornGiftBody through a NewMsgChatBody pointer.
  struct NewMsgChatBody {
    virtual ~NewMsgChatBody() = default;
    DESCRIBED(NewMsgChatBody)
  };
  struct HornGiftBody : Scmd30010::NewMsgChatBody {
    DESCRIBED(HornGiftBody)
  };
  using HornGiftMessage = Scmd30010_HornGiftMessage;
  // Unlike NewMsgChatBody, this body is neither a base nor derived here, and it declares no
  // virtual destructor of its own.
  struct NewEWarSendArmyBody {
    DESCRIBED(NewEWarSendArmyBody)
  };
  using NewEWarSendArmyMessage = Scmd30010_NewEWarSendArmyMessage;
  using NewWorldMessage = Scmd30010_NewWorldMessage;
  using NewGuildMessage = Scmd30010_NewGuildMessage;
  using NewGuildNotifyMessage = Scmd30010_NewGuildNotifyMessage;
  using NewInviteMessage = Scmd30010_NewInviteMessage;
  struct NewMsgArmyBody {
    DESCRIBED(NewMsgArmyBody)
  };
  struct NewMsgInviteBody {
    DESCRIBED(NewMsgInviteBody)
  };
  struct NewMsgNotifyBody {
    DESCRIBED(NewMsgNotifyBody)
  };
  struct NewMsgPlayerInfo {
    DESCRIBED(NewMsgPlayerInfo)
  };
  struct NewMsgRedpackBody {
    DESCRIBED(NewMsgRedpackBody)
  };
  using NewMsgUnionInfo = Scmd30010_NewMsgUnionInfo;
  using NewRedPackMessage = Scmd30010_NewRedPackMessage;
  using NewSendArmyMessage = Scmd30010_NewSendArmyMessage;
  using NewSystemMessage = Scmd30010_NewSystemMessage;
  using NewSystemUnionMessage = Scmd30010_NewSystemUnionMessage;
  using SystemFightMessage = Scmd30010_SystemFightMessage;
  struct UnionAccBuildData {
    DESCRIBED(UnionAccBuildData)
  };
  using UnionAccBuildMessage = Scmd30010_UnionAccBuildMessage;
  struct UnionHelpBody {
    DESCRIBED(UnionHelpBody)
  };
  using UnionHelpMessage = Scmd30010_UnionHelpMessage;
  using UnionInviteNotifyMessage = Scmd30010_UnionInviteNotifyMessage;
  using UnionRecruitNotifyMessage = Scmd30010_UnionRecruitNotifyMessage;
  DESCRIBED(Scmd30010)
};

// Root of the message family. The virtual destructor is inherited by each derived message, so one
// held through a pointer to this type is destroyed completely, and dynamic_cast can recover its
// concrete type.
struct Scmd30010_NewGeneralMessage {
  virtual ~Scmd30010_NewGeneralMessage() = default;
  DESCRIBED(Scmd30010_NewGeneralMessage)
};

struct Scmd30010_FightDataMessage : Scmd30010_NewGeneralMessage {
  DESCRIBED(Scmd30010_FightDataMessage)
};

struct Scmd30010_HornGiftMessage : Scmd30010_NewGeneralMessage {
  DESCRIBED(Scmd30010_HornGiftMessage)
};

struct Scmd30010_NewEWarSendArmyMessage : Scmd30010_NewGeneralMessage {
  DESCRIBED(Scmd30010_NewEWarSendArmyMessage)
};

// Second-level base: the guild, system, system-union and system-fight messages derive from this
// struct, so code that accepts a NewWorldMessage accepts those four as well. It must stay defined
// above them.
struct Scmd30010_NewWorldMessage : Scmd30010_NewGeneralMessage {
  DESCRIBED(Scmd30010_NewWorldMessage)
};

struct Scmd30010_NewGuildMessage : Scmd30010_NewWorldMessage {
  DESCRIBED(Scmd30010_NewGuildMessage)
};

struct Scmd30010_NewGuildNotifyMessage : Scmd30010_NewGeneralMessage {
  DESCRIBED(Scmd30010_NewGuildNotifyMessage)
};

struct Scmd30010_NewInviteMessage : Scmd30010_NewGeneralMessage {
  DESCRIBED(Scmd30010_NewInviteMessage)
};

// Not part of the NewGeneralMessage tree, so a pointer to that base can't refer to it.
struct Scmd30010_NewMsgUnionInfo {
  DESCRIBED(Scmd30010_NewMsgUnionInfo)
};

struct Scmd30010_NewRedPackMessage : Scmd30010_NewGeneralMessage {
  DESCRIBED(Scmd30010_NewRedPackMessage)
};

struct Scmd30010_NewSendArmyMessage : Scmd30010_NewGeneralMessage {
  DESCRIBED(Scmd30010_NewSendArmyMessage)
};

struct Scmd30010_NewSystemMessage : Scmd30010_NewWorldMessage {
  DESCRIBED(Scmd30010_NewSystemMessage)
};

struct Scmd30010_NewSystemUnionMessage : Scmd30010_NewWorldMessage {
  DESCRIBED(Scmd30010_NewSystemUnionMessage)
};

// Derives from NewWorldMessage, whereas FightDataMessage derives straight from NewGeneralMessage,
// so a cast to NewWorldMessage separates the two.
struct Scmd30010_SystemFightMessage : Scmd30010_NewWorldMessage {
  DESCRIBED(Scmd30010_SystemFightMessage)
};

struct Scmd30010_UnionAccBuildMessage : Scmd30010_NewGeneralMessage {
  DESCRIBED(Scmd30010_UnionAccBuildMessage)
};

struct Scmd30010_UnionHelpMessage : Scmd30010_NewGeneralMessage {
  DESCRIBED(Scmd30010_UnionHelpMessage)
};

struct Scmd30010_UnionInviteNotifyMessage : Scmd30010_NewGeneralMessage {
  DESCRIBED(Scmd30010_UnionInviteNotifyMessage)
};

struct Scmd30010_UnionRecruitNotifyMessage : Scmd30010_NewGeneralMessage {
  DESCRIBED(Scmd30010_UnionRecruitNotifyMessage)
};

}  // namespace protocol::s2c

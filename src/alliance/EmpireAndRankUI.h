/*
 * Declares the EmpireAndRankUI panel with the enums for its pages, tab groups and popup buttons,
 * and the two small structs for its tabs.
 */
#pragma once

#include "ui/QuvUIBase.h"

enum class EmpireAndRankUI_PopupButton : int;
/* Names only: the aliases in the class work with these incomplete types, but creating an object
   needs the full definition. */
struct EmpireAndRankUI_CConfirmCreateEmpire;
struct EmpireAndRankUI_CConfirmDonate;
struct EmpireAndRankUI_CConfirmLevelUp;
struct EmpireAndRankUI_CConfirmLevelUpByRes;

/* Each value is one bit, so a set of buttons fits into one int: Visit, View and Provoke give 1 + 4
   + 128 = 133, and all eleven give 2047. A new button takes the next free bit, 2048. As a scoped
   enum it needs a cast to int before it can be combined. */
enum class EmpireAndRankUI_PopupButton : int {
  Visit = 1,
  Kick = 2,
  View = 4,
  Promote = 8,
  PromoteGoddess = 16,
  Demote = 32,
  Invite = 64,
  Provoke = 128,
  RedPacket = 256,
  Fight = 512,
  Wonder = 1024
};

class EmpireAndRankUI : public QuvUIBase {
 public:
  /* The values run from 0 to 21 in the same order as the name list in EmpireAndRankUI.cpp. */
  enum class Page : int {
    Empty = 0,
    TopEmpires = 1,
    TopPlayers = 2,
    TopCaesars = 3,
    TopWorld = 4,
    JoinEmpire = 5,
    CreateEmpire = 6,
    SearchEmpires = 7,
    MyEmpire = 8,
    EmpireChallenge = 9,
    InvitePlayer = 10,
    EmpireDetail = 11,
    EditEmpire = 12,
    BannerSelection = 13,
    BattleLog = 14,
    Inbox = 15,
    Achievement = 16,
    DailyTask = 17,
    EmpireAwardsDetail = 18,
    PlayerAwardsDetail = 19,
    TopPetLadder = 20,
    TopPetRaid = 21
  };
  enum class PetRankViewState : int {};
  using PopupButton = EmpireAndRankUI_PopupButton;
  /* Numbers the groups of tabs, not single tabs; a tab within a group is given by a separate int
     index. */
  enum class TabGroup : int { Rank = 0, Joined = 1, NoEmpire = 2, Mail = 3, Achievement = 4 };
  using CConfirmCreateEmpire = EmpireAndRankUI_CConfirmCreateEmpire;
  using CConfirmDonate = EmpireAndRankUI_CConfirmDonate;
  using CConfirmLevelUp = EmpireAndRankUI_CConfirmLevelUp;
  using CConfirmLevelUpByRes = EmpireAndRankUI_CConfirmLevelUpByRes;
  struct CTab {
    DESCRIBED(CTab)
  };
  struct CTabGroup {
    DESCRIBED(CTabGroup)
  };
  DESCRIBED(EmpireAndRankUI)
};

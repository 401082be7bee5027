#include "alliance/EmpireAndRankUI.h"

DESCRIBE_ENUM(EmpireAndRankUI_PopupButton) {
  MEMBERS(Visit, Kick, View, Promote, PromoteGoddess, Demote, Invite, Provoke, RedPacket, Fight,
          Wonder);
}

DESCRIBE(EmpireAndRankUI, QuvUIBase) {}

DESCRIBE_ENUM(EmpireAndRankUI::Page) {
  MEMBERS(Empty, TopEmpires, TopPlayers, TopCaesars, TopWorld, JoinEmpire, CreateEmpire,
          SearchEmpires, MyEmpire, EmpireChallenge, InvitePlayer, EmpireDetail, EditEmpire,
          BannerSelection, BattleLog, Inbox, Achievement, DailyTask, EmpireAwardsDetail,
          PlayerAwardsDetail, TopPetLadder, TopPetRaid);
}

DESCRIBE_ENUM(EmpireAndRankUI::PetRankViewState) { MEMBERS(); }

DESCRIBE_ENUM(EmpireAndRankUI::TabGroup) { MEMBERS(Rank, Joined, NoEmpire, Mail, Achievement); }

DESCRIBE(EmpireAndRankUI::CTab) {}

DESCRIBE(EmpireAndRankUI::CTabGroup) {}

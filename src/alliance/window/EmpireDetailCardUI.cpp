/*
 * Fills what the rows for alliances and players have in common, and offers helpers for rank
 * changes, medals and placing things behind a label. EmpireJoinCardUI and EmpireMemberCardUI call
 * this Init first and then write their own parts.
 */
#include "alliance/window/EmpireDetailCardUI.h"

#include "alliance/window/EmpireAndRankUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "social/profile/PlayerAvatar.h"

DESCRIBE(EmpireDetailCardUI, Component) {
  PARTS(m_EmpirePoint, m_LblLevel, m_EmpireIcon, m_MainName, AvatarPanel);
}

void EmpireDetailCardUI::Init(const std::string& name, const std::string& banner, int level,
                              int point, EmpireAndRankUI* hub) {
  m_EmpirePoint->text(std::to_string(point));
  m_LblLevel->text(std::to_string(level));
  if (m_EmpireIcon) {
    m_EmpireIcon->node().active(!banner.empty());
    if (!banner.empty()) m_EmpireIcon->picture(banner);
  }
  m_MainName->markup = false;  // players choose them
  m_MainName->text(name);
  mMessageReceiver = hub;
  // The search for the scroll panel starts two levels up, above the row's direct parent. A row
  // that is not nested that deep gets no drag target.
  Node* const list = node().parent() ? node().parent()->parent() : nullptr;
  if (auto* const drag = get<DragForwarder>()) {
    drag->target = list ? list->nearestAbove<ScrollPanel>() : nullptr;
  }
}

void EmpireDetailCardUI::SetPlayerAvatar(int avatar, int frame) {
  PlayerAvatar::NewInstance(AvatarPanel, avatar, frame);
}

// One of the three: up, down or where it was.
void EmpireDetailCardUI::ShowMove(int rank, int oldRank, const Moves& moves) {
  // An old rank of -1 counts as no move. From 5 to 3, lost is -2 and the rise label shows 2; from
  // 3 to 5 the fall label shows 2.
  const bool stays = rank == oldRank || oldRank == -1;
  const int lost = rank - oldRank;
  const bool rises = !stays && lost < 1;
  const bool falls = !stays && !rises;
  moves.keep->node().active(stays);
  moves.rise->node().active(rises);
  moves.riseBy->node().active(rises);
  moves.riseBy->text(std::to_string(-lost));
  moves.fall->node().active(falls);
  moves.fallBy->node().active(falls);
  moves.fallBy->text(std::to_string(lost));
}

void EmpireDetailCardUI::ShowMedal(Image& medal, int rank) {
  // Ranks 1 to 3 have a picture, IconMedal1 to IconMedal3; from 4 on the medal hides.
  medal.node().active(rank < 4);
  if (rank < 4) medal.picture("IconMedal" + std::to_string(rank));
}

// Behind the label, wherever its text ends.
float EmpireDetailCardUI::EndOf(const Label& line) {
  return line.node().localPosition().x + line.printedSize().x + 10;
}

/*
 * Fills a leaderboard card for one player and ties it to the popup menu. Init sets the texts,
 * icons and background from the record and keeps it; InitPlayerAvatar adds the portrait later from
 * that same record, so it must follow Init. A tap stores the card's place and asks the hub for the
 * menu, and a drag hides it.
 */
#include "alliance/window/PlayerTopCardUI.h"

#include "alliance/guild/GuildRankData.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "alliance/window/EmpirePopupUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "modes/player_challenges/UIOperation.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(PlayerTopCardUI, EmpireDetailCardUI) {
  PARTS(m_Rank, m_RankRiseIcon, m_RankRiseLabel, m_RankFallIcon, m_RankFallLabel, m_RankKeepIcon,
        m_MenuIcon, m_EmpireName, m_Medal, m_CaesaresIcon, m_ExploiteIcon, m_Background,
        m_MyBackground, pvpUI, sprLadderBg, sprLadderLv);
  HANDLERS(OnClick, OnDrag);
}

void PlayerTopCardUI::Init(EmpireAndRankUI* hub, const std::shared_ptr<PlayerRankData>& data) {
  Init(data->NickName, data->GuildID ? "ES" + std::to_string(data->BannerId) : "",
       QELUtility::PlayerExp2Level(data->Exp), data->ReputationPoint, hub);
  mData = data;
  m_Rank->text(std::to_string(data->Rank));
  ShowMedal(*m_Medal, data->Rank);
  ShowMove(data->Rank, data->OldRank,
           {m_RankKeepIcon, m_RankRiseIcon, m_RankRiseLabel, m_RankFallIcon, m_RankFallLabel});
  m_EmpireName->markup = false;
  m_EmpireName->text(data->GuildID ? data->GuildName : "");
  // Both names must be set by now, as the icon goes behind the longer one: with ends at 120 and
  // 150 it stands at 150.
  const Vec3 menu = m_MenuIcon->node().localPosition();
  m_MenuIcon->node().localPosition(
      {std::max(EndOf(*m_MainName), EndOf(*m_EmpireName)), menu.y, menu.z});
  const bool own = data->UID == player().GUID;
  m_MyBackground->node().active(own);
  m_Background->node().active(!own);
  // Without a hub the card counts as not on the world page.
  const bool isWorld = hub && hub->CurrentPage() == EmpireAndRankUI::Page::TopWorld;
  m_ExploiteIcon->node().active(isWorld);
  m_CaesaresIcon->node().active(!isWorld);
  if (pvpUI) pvpUI->Init(hub, data);
  QuvUIUtility::SetLadderIcons(sprLadderBg, sprLadderLv, data->upward_level);
}

void PlayerTopCardUI::InitPlayerAvatar() {
  SetPlayerAvatar(mData->PlayerAvatar, mData->PlayerAvatarFrame);
}

void PlayerTopCardUI::OnClick() {
  *EmpirePopupUI::sClickPosition = node().position();
  // The place has to be stored before this call, because EmpirePopupUI reads it when it positions
  // itself.
  if (mMessageReceiver) mMessageReceiver->OnShowPopup(mData);
}

void PlayerTopCardUI::OnDrag() {
  if (mMessageReceiver) mMessageReceiver->HidePopup();
}

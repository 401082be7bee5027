/*
 * Runs the forms around alliances: create, edit, search, join, invite and choose a banner. Each
 * InitPage method closes the other pages and prepares its own; for lists, a matching FillPage
 * method draws the cards from PlayerManager, at once when no request is due. Create and edit share
 * mCurrRequirement, an index into the list of entry requirements, which is converted to the stored
 * form when an alliance is saved. The banner page goes back to whichever form opened it. Creating
 * also waits for the union status, which decides whether the button or a countdown appears.
 */
#include "alliance/window/EmpireAndRankUI.h"

#include "alliance/guild/EmpireDataCache.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/guild/GuildRankData.h"
#include "alliance/window/CConfirmCreateEmpire.h"
#include "alliance/window/EmpireJoinCardUI.h"
#include "api/alliance/UnionOpEvent.h"
#include "base/scene/BuildSceneManager.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownCenterConf.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/TextInput.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "social/alliance_social/InvitePlayerCardUI.h"
#include "ui/dialogs/GemPromptBox.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

// Must equal the number of keys in GetRequirementString, as both the wrap-around and the range
// check there depend on it.
static constexpr int requirements = 7;  // who may join

// The row can be null, so callers test it before they read a price.
static std::shared_ptr<Conf::EmpireCastleConf> castleRow() {
  return Conf::BuildingConfManager::Instance()->empireCastle;
}

// Two pages share the list: only leaders can invite.
static void tellWhyEmpty(const Node& list, bool mayNotInvite) {
  if (Node* const words = list.find("MayNotInvite")) words->active(mayNotInvite);
}

void EmpireAndRankUI::ChangeRequirement(int step) {
  // The count is added first because % keeps the sign of a negative number in C++. From 0 a step
  // of -1 gives (0 - 1 + 7) % 7 = 6, and from 6 a step of 1 gives 14 % 7 = 0. A step of 0 only
  // writes the label again.
  mCurrRequirement = (mCurrRequirement + step + requirements) % requirements;
  const Ref<Label>& line =
      mCurrPage == Page::CreateEmpire ? m_CreateRequirement : m_EditRequirement;
  line->text(GetRequirementString(mCurrRequirement));
}

void EmpireAndRankUI::OnPreviousReqClick() { ChangeRequirement(-1); }

void EmpireAndRankUI::OnNextReqClick() { ChangeRequirement(1); }

void EmpireAndRankUI::OnCreateEmpireClick() {
  if (m_CreateEmpireName->text().empty()) {
    return showTip(LangMappingKeys::SCM_INPUTNAME());
  }
  const auto castle = castleRow();
  const Ref<BuildSceneManager> home = ownCity();
  if (mCurrPage != Page::CreateEmpire || !castle || !home) return;
  // On a shortage this attempt ends here. EventCreateEmpire is handed over as the way back, and it
  // runs the whole method again, with every check.
  if (!home->HasEnoughResourceEx({castle->CreateRes, castle->CreatePrice},
                                 {this, &EmpireAndRankUI::EventCreateEmpire}, {}))
    return;
  if (castle->CreateRes == RESOURCE_Diamond) {
    // The form's values are copied into the confirmation, because the window closes below before
    // the player has answered.
    QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(
        std::make_shared<CConfirmCreateEmpire>(
            castle->CreatePrice, m_CreateEmpireName->text(), m_CreateEmpireDescription->text(),
            m_CreateEmpireSelectedBanner->picture(), mCurrRequirement));
  } else {
    // This reads the input fields, so it has to come before the window is closed.
    CreateEmpire();
  }
  OnCloseClick();
}

void EmpireAndRankUI::OnSearchClick() {
  if (mCurrPage != Page::SearchEmpires) return;
  const std::string name = m_InputSearchEmpiresName->text();
  // Names already in the cache are answered at once, without a request and without regard to the
  // search interval.
  const auto known = EmpireDataCache::SearchData(name);
  if (!known.empty()) {
    PlayerManager::instance()->guildSearch = known;
    return FillPageSearchEmpires();
  }
  Ask(mLastTimeSearch, m_SearchInterval,
      [name] { return GuildManager::instance()->SearchGuild(name, 10); });
}

void EmpireAndRankUI::OnSaveEmpireClick() {
  if (mCurrPage != Page::EditEmpire) return;
  GuildManager::instance()->SetGuildInfo(
      SnsGlobal::instance()->CheckBanString(m_EditEmpireDescription->text()),
      QuvUIUtility::ConvertJoinEmpireRequirement(mCurrRequirement),
      CConfirmCreateEmpire::BannerId(m_EditEmpireSelectedBanner->picture()));
  OnCloseClick();
}

void EmpireAndRankUI::OnDismissEmpireClick() {
  if (mCurrPage != Page::EditEmpire && mCurrPage != Page::MyEmpire) return;
  askPlayer({this, &EmpireAndRankUI::OnDismissDialogResult}, LangMappingKeys::IET_DISMISS_MSG());
}

void EmpireAndRankUI::OnMemberInfoClick() {
  if (mCurrPage != Page::EditEmpire) return;
  tellPlayer(LangMappingKeys::IET_DLG_MEMBERINFO());
}

void EmpireAndRankUI::OnBannerBrowseClick() {
  // The current page is passed along so that OnBannerClick knows which form to return to.
  if (mCurrPage == Page::CreateEmpire || mCurrPage == Page::EditEmpire) {
    SwitchPage(Page::BannerSelection, mCurrPage);
  }
}

void EmpireAndRankUI::OnBannerClick(Node* banner) {
  if (mCurrPage != Page::BannerSelection) return;
  const Image* const picture = banner->firstBelow<Image>(true);
  // The node's own name wins if it has the form of a banner, such as "ES3"; next comes the picture
  // below it, and "ES0" if there is none.
  const std::string name = banner->name.starts_with("ES") ? banner->name
                           : picture                      ? picture->picture()
                                                          : "ES0";
  // Taken before the switch, since InitPageEditEmpire overwrites both with the alliance's saved
  // values. The create form needs no such care: its page does not touch the name, the description
  // or the requirement.
  const std::string description = m_EditEmpireDescription->text();
  const int requirement = mCurrRequirement;
  SwitchPage(std::exchange(mLastPage, Page::Empty), Page::Empty, name);
  if (mCurrPage != Page::EditEmpire) return;
  m_EditEmpireDescription->text(description);  // what was changed before the banner
  mCurrRequirement = requirement;
  // Writes the label for the restored requirement, without a step.
  ChangeRequirement(0);
}

void EmpireAndRankUI::OnDismissDialogResult(bool result) {
  // Checked again because the player may have moved to another page while the question was open.
  if ((mCurrPage != Page::EditEmpire && mCurrPage != Page::MyEmpire) || !result) return;
  GuildManager::instance()->LeaveGuild();
  EmpireDataCache::RemoveGuildDetailData(player().GuildInfo->GuildID);
  OnCloseClick();
}

// Unless the form was left: then the gems have bought resources and no more.
void EmpireAndRankUI::EventCreateEmpire(const Value& /*argument*/) {
  if (mCurrPage == Page::CreateEmpire && node().activeInScene()) OnCreateEmpireClick();
}

void EmpireAndRankUI::EnableCreateButton(const std::shared_ptr<ZVSnsEvent>& reply) {
  const auto status = std::dynamic_pointer_cast<GetUnionStatusEvent>(reply);
  stopRoutines("create");  // it counts down what is replaced here
  mUnionData = status ? status->Data() : nullptr;
  // With no usable data the create button stays hidden, as GetCurrentUnionStatus left it.
  if (!mUnionData) return;
  if (mUnionData->allow > 0) {
    m_BtnCreateEmpire->active(true);
  } else {
    run(RefreshCreateUI().named("create"));
  }
}

std::string EmpireAndRankUI::GetRequirementString(int selection) {
  static constexpr const char* keys[] = {"IET_REQ_ANYONE", "IET_REQ_INVITE", "IET_REQ_EP_Val",
                                         "IET_REQ_EP_Val", "IET_REQ_EP_Val", "IET_REQ_EP_Val",
                                         "IET_REQ_CLOSED"};
  // A selection outside the list reads as closed: both -1 and 7 become 6.
  const int shown = selection < 0 || selection >= requirements ? requirements - 1 : selection;
  // Selections 2 to 5 share one text and differ only in the points put into it.
  const int points = QuvUIUtility::CalculateJoinEmpireRequirement(
      QuvUIUtility::ConvertJoinEmpireRequirement(shown));
  return text::format(LangMappingKeys::GetString(keys[shown]), {std::to_string(points)});
}

void EmpireAndRankUI::InitPageJoinEmpire() {
  CloseAll();
  m_JoinEmpireRoot->active(true);
  // The invite page uses the same root and may have left its notice on.
  tellWhyEmpty(*m_JoinEmpireRoot, false);
  ClearCards(mListJoinEmpireCards);
  const bool asked = Ask(mLastTimeGetJoinEmpire, m_GetDataInterval,
                         [] { return GuildManager::instance()->GetCanJoinGuildList(); });
  // When the last request is too recent, the cards are drawn from the list that is already there.
  if (!asked) FillPageJoinEmpire();
}

void EmpireAndRankUI::FillPageJoinEmpire() {
  // Joining and inviting share the grid and the card list, so a late call must not replace the
  // cards of the other page.
  if (mCurrPage != Page::JoinEmpire) return;
  ClearCards(mListJoinEmpireCards);
  for (const auto& empire : PlayerManager::instance()->guildJoin) {
    NewCard(m_JoinCardPrefab, m_JoinEmpireGrid, mListJoinEmpireCards)->Init(this, empire);
  }
  m_JoinEmpireGrid->layout();
  m_JoinEmpireClipRoot->reset();
}

void EmpireAndRankUI::InitPageCreateEmpire(const std::string& banner) {
  CloseAll();
  m_CreateEmpireUIRoot->active(true);
  const auto castle = castleRow();
  // Without a castle row the form shows a price of 0 and the gold icon. OnCreateEmpireClick
  // refuses to go on in that case.
  m_CreateEmpireRequirement->text(text::format(LangMappingKeys::IET_CREATEEMPIRE(),
                                               {std::to_string(castle ? castle->CreatePrice : 0)}));
  const Resource paidWith = castle ? castle->CreateRes : RESOURCE_Gold;
  m_CreateIconGold->active(paidWith == RESOURCE_Gold);
  m_CreateIconFood->active(paidWith == RESOURCE_Food);
  m_CreateIconDiamond->active(paidWith == RESOURCE_Diamond);
  m_CreateIconIron->active(paidWith == RESOURCE_Iron);
  m_CreateRequirement->text(GetRequirementString(mCurrRequirement));
  m_CreateEmpireSelectedBanner->picture(banner.empty() ? "ES0" : banner);
  GetCurrentUnionStatus();
}

void EmpireAndRankUI::GetCurrentUnionStatus() {
  // A countdown from an earlier visit would bring the button back by itself. It is stopped, and
  // both label and button stay hidden until EnableCreateButton gets the new status.
  stopRoutines("create");
  m_TxtCreatedCd->node().active(false);
  m_BtnCreateEmpire->active(false);
  SnsGameManager::instance()->GetCurrentUnionStatus();
}

Routine EmpireAndRankUI::RefreshCreateUI() {
  // The value is shown before it is tested and lowered. Starting at 2, the label reads 2, 1 and 0,
  // each after a wait of one second, and the button returns after the third. A negative start is
  // shown as 0 and ends after one round.
  do {
    co_await seconds(1);
    m_TxtCreatedCd->node().active(true);
    m_TxtCreatedCd->text(
        text::format(LangMappingKeys::WM_CreatedUnionHint(),
                     {QELUtility::ConvertToString(std::max(mUnionData->next_time, 0))}));
  } while (mUnionData->next_time-- >= 1);
  m_TxtCreatedCd->node().active(false);
  m_BtnCreateEmpire->active(true);
}

void EmpireAndRankUI::CreateEmpire() {
  // Called only once OnCreateEmpireClick has found a castle row, which the callback below reads
  // without a test. The callback belongs to Owner::always() and not to this window, which is
  // closed right after this call.
  CConfirmCreateEmpire(0, m_CreateEmpireName->text(), m_CreateEmpireDescription->text(),
                       m_CreateEmpireSelectedBanner->picture(), mCurrRequirement)
      .Create({Owner::always(), [castle = castleRow()] {
                 if (!Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) return;
                 SnsGlobal::instance()->CreateEmpireCost(castle->CreateRes, castle->CreatePrice);
               }});
}

void EmpireAndRankUI::InitPageSearchEmpires() {
  CloseAll();
  m_SearchEmpiresRoot->active(true);
}

void EmpireAndRankUI::FillPageSearchEmpires() {
  // OnSearchClick calls this directly for cached names; the check matters for calls that come
  // after the player has left the page.
  if (mCurrPage != Page::SearchEmpires) return;
  ClearCards(mListSearchEmpireCards);
  for (const auto& empire : PlayerManager::instance()->guildSearch) {
    NewCard(m_JoinCardPrefab, m_SearchEmpiresGrid, mListSearchEmpireCards)->Init(this, empire);
  }
  m_SearchEmpiresGrid->layout();
  m_SearchEmpiresClipRoot->reset();
}

void EmpireAndRankUI::InitPageInvitePlayer() {
  CloseAll();
  m_JoinEmpireRoot->active(true);
  ClearCards(mListJoinEmpireCards);
  const GuildInfoData& own = *player().GuildInfo;
  // The comparison relies on job numbers that rise with rank: an elder or any job above may
  // invite, provided that the alliance is not closed to new members.
  const bool may = !own.GuildID.empty() && own.Job >= PlayerManager::cJobElder &&
                   own.RequirementId != PlayerManager::cJoinReqClosed;
  tellWhyEmpty(*m_JoinEmpireRoot, !may);
  // The cards were cleared above, so a player who may not invite sees the notice and not the list
  // of alliances from the join page.
  if (!may) {
    return showTip("[FF0000]" + LangMappingKeys::MSG_CANNOTINVITEPLAYER());
  }
  const bool asked = Ask(mLastTimeGetInvitePlayer, m_GetDataInterval,
                         [] { return GuildManager::instance()->GetInvitePlayerList(10); });
  if (!asked) FillPageInvitePlayer();
}

void EmpireAndRankUI::FillPageInvitePlayer() {
  // Guards the shared grid in the same way as FillPageJoinEmpire does.
  if (mCurrPage != Page::InvitePlayer) return;
  ClearCards(mListJoinEmpireCards);
  for (const auto& player : PlayerManager::instance()->invitePlayers) {
    NewCard(m_InvitePlayerCardPrefab, m_JoinEmpireGrid, mListJoinEmpireCards)->Init(this, player);
  }
  m_JoinEmpireGrid->layout();
  m_JoinEmpireClipRoot->reset();
}

void EmpireAndRankUI::InitPageEditEmpire(const std::string& banner) {
  CloseAll();
  m_EditEmpireUIRoot->active(true);
  const GuildInfoData& own = *player().GuildInfo;
  m_EditEmpireName->markup = false;
  m_EditEmpireName->text(own.GuildName);
  // This replaces whatever was typed before, which is why OnBannerClick saves the text and puts it
  // back.
  m_EditEmpireDescription->text(own.Description);
  // Must be set before the label below, which is made from it.
  mCurrRequirement = QuvUIUtility::ConvertJoinEmpireRequirementInv(own.RequirementId);
  m_EditRequirement->text(GetRequirementString(mCurrRequirement));
  m_EditEmpireSelectedBanner->picture(banner.empty() ? "ES0" : banner);
  // Stars, members and level come from guildDetail, not from the player's own record used above.
  RefrushEmpireDetail();
}

void EmpireAndRankUI::InitPageBannerSelection() {
  CloseAll();
  m_SelectEmpireBannerRoot->active(true);
}

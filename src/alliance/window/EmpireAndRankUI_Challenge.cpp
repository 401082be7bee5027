/*
 * Builds the alliance challenge page: a card for each challenge, the counts above them, and the
 * button that donates for more. InitPageEmpireChallenge is the centre. It resets the counts on a
 * new day, draws the cards, and starts ChallengeCountdown while a cooldown runs, which draws the
 * page again when the time is up. The limit and the donation price are computed from the
 * alliance's donation count whenever they are needed, so no copy of them has to be kept in step. A
 * sweep event refreshes the counts through OnSweepChanged without a full redraw.
 */
#include "alliance/window/EmpireAndRankUI.h"

#include "alliance/guild/GuildManager.h"
#include "alliance/window/CConfirmCreateEmpire.h"
#include "config/modes/DungeonConfManager.h"
#include "config/modes/FormulaConfManager.h"
#include "config/modes/StageConf.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/layouts/LevelSaveData.h"
#include "game/player/PlayerData.h"
#include "game/rules/Prices.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/alliance_challenges/EmpireChallengeCard.h"
#include "modes/alliance_challenges/GetChallengeData.h"
#include "modes/campaign/SweepUI.h"
#include "shop/vip/VipAssets.h"
#include "shop/vip/VipData.h"
#include "ui/dialogs/GemPromptBox.h"

using Conf::LangMappingKeys;

// Challenges of a day: those that each member has, and those that the alliance has bought.
static int challengeLimit() {
  // With a base of 3 and 2 bought, the limit is 5.
  return LevelSaveData::Instance()->m_PlayerChallengeMinCount +
         player().GuildInfo->EmpireChallengeDonateCount;
}

// It grows with each donation. None when the alliance has bought all of the day.
static std::optional<int> donationPrice() {
  return rules::priceOfChallenge(LevelSaveData::Instance()->m_ChallengeDonateValue,
                                 player().GuildInfo->EmpireChallengeDonateCount,
                                 Conf::FormulaConfManager::Instance()->GemFactor());
}

void EmpireAndRankUI::OnDonateClick() {
  if (player().GuildInfo->Job < 0) {
    return tellPlayer(LangMappingKeys::IET_EMPIRECHALL_JOBERR());
  }
  // The price is worked out again at the click, as the count may have changed since the button was
  // shown.
  const std::optional<int> price = donationPrice();
  if (!price) return showTip(LangMappingKeys::GetString("IET_EMPIRECHALL_DONATE_FULL"));
  QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(
      std::make_shared<CConfirmDonate>(*price, player().GuildInfo->EmpireChallengeDonateCount),
      LangMappingKeys::IET_EMPIRECHALL_Juanxiantishi(), false);
}

void EmpireAndRankUI::OnSweepChanged(VipAssets_PrivilegeType type) {
  if (type != VipAssets_PrivilegeType::EmpireOfRaids) return;
  ShowChallengeCounts();
  // At the limit, say 5 of 5, the cards already drawn must be disabled here, because this path
  // does not rebuild the page.
  if (player().EmpireChallengeCount >= challengeLimit()) {
    DisableAllCards();
  }
}

void EmpireAndRankUI::ChallengesRefreshed() {
  // Drawing starts with CloseAll, so doing it on another page would close what the player is
  // looking at.
  if (mCurrPage == Page::EmpireChallenge && node().active()) InitPageEmpireChallenge();
}

void EmpireAndRankUI::InitPageEmpireChallenge() {
  CloseAll();
  m_EmpireChallengeRoot->active(true);
  ClearCards(mListEmpireChallengeCards);
  PlayerData& player = ::player();
  // They begin anew each day, and others may have bought some since.
  constexpr int day = 86400;
  // Whole days are compared, not elapsed time: a stamp of 172799 and a clock of 172800 are one
  // second apart, yet fall in days 1 and 2, so the counts are reset.
  if (serverNow() / day > player.EmpireChallengeUpdateTimestamp / day) {
    player.EmpireChallengeCount = 0;
    player.GuildInfo->EmpireChallengeDonateCount = 0;
    player.EmpireChallengeUpdateTimestamp = serverNow();
    CommonSnsEvent::Send<EmpireChallengeEvents::GetChallengeData>();
  }
  const std::string id = player.GuildInfo->GuildID;
  // The time stamp is shared with the details page, so a recent request from one page also holds
  // back the other.
  Ask(mLastTimeGetEmpireDetail, m_GetDataInterval,
      [id] { return GuildManager::instance()->GetGuildMembers(id); });
  const bool waits = player.EmpireChallengeCooldown > 0;
  m_EmpireChallengeDonateButton->active(!waits && donationPrice());
  ShowChallengeCounts();

  const bool open = player.EmpireChallengeCount < challengeLimit() && !waits;
  int number = 0;
  // The number runs on through both sources below: after 4 challenges of the stage, the first from
  // the dungeon list gets 5.
  const auto add = [&](const auto& challenge) {
    auto* const card =
        NewCard(m_EmpireChallengeCardPrefab, m_EmpireChallengeGrid, mListEmpireChallengeCards);
    const std::string order = card->Init(this, challenge, ++number, open);
    card->node().name = m_EmpireChallengeCardPrefab->node().name + "_" + order;
  };
  if (const auto stage = LevelSaveData::Instance()->FindStage(LevelSaveData::kStageIdChallenge)) {
    // A copy is sorted, so the list held by the shared stage keeps its own order.
    auto challenges = stage->mChallenges;
    std::ranges::stable_sort(challenges, [](const auto& a, const auto& b) {
      return LevelSaveData::ChallengeUniqueIdComparer(*a, *b) < 0;
    });
    for (const auto& challenge : challenges) add(challenge);
  }
  const int kind = static_cast<int>(Conf::DungeonSK::Empire);
  for (const auto& stage : Conf::DungeonConfManager::Instance()->GetStages(kind)) {
    for (const auto& challenge : stage->challenges) add(challenge);
  }
  m_EmpireChallengeClipRoot->reset();
  m_EmpireChallengeGrid->layout();
  // The flag keeps it to one countdown however often the page is drawn. Without a cooldown the
  // exchange is skipped, and the flag stays as it was.
  if (waits && !std::exchange(mInCountdown, true)) run(ChallengeCountdown());
  if (SweepUI* const sweeps = SweepUI::sInstance()) {
    // Removed before it is added, so that opening the page again does not subscribe twice.
    sweeps->evtComplete -= {this, &EmpireAndRankUI::OnSweepChanged};
    sweeps->evtComplete += {this, &EmpireAndRankUI::OnSweepChanged};
  }
}

void EmpireAndRankUI::ShowChallengeCounts() {
  const PlayerData& player = ::player();
  const int count = player.EmpireChallengeCount, limit = challengeLimit();
  // Only a count above the limit turns red: 6/5 does, 5/5 does not.
  m_EmpireChallengeCount->text(
      LangMappingKeys::IET_EMPIRECHALL_COUNT() +
      fmt::format("{}{}/{}", count > limit ? "[FF0000]" : "", count, limit));
  m_EmpireChallengeStars->text(text::format(LangMappingKeys::IET_EMPIRECHALL_STARS(),
                                            {std::to_string(player.EmpireChallengeStars)}));
  const int tickets =
      player.vip ? player.vip->GetNumber(VipAssets_PrivilegeType::EmpireOfRaids) : 0;
  m_EmpireChallegeSweepTickets->text(
      text::format(LangMappingKeys::VIP_LeftEmpireOfRand(), {std::to_string(tickets)}));
}

Routine EmpireAndRankUI::ChallengeCountdown() {
  PlayerData& player = ::player();
  while (player.EmpireChallengeCooldown > 0) {
    // The cooldown runs from the update time: 600 seconds from 1000 leave 300 at 1300.
    const int left =
        player.EmpireChallengeCooldown + player.EmpireChallengeUpdateTimestamp - serverNow();
    if (left <= 0) {
      player.EmpireChallengeCooldown = 0;
      break;
    }
    m_EmpireChallengeCount->text(
        "[FF0000]" +
        text::format(LangMappingKeys::IST_COOLDOWN(), {QELUtility::ConvertToStringShort(left)}));
    co_await seconds(1);
  }
  // Cleared before the redraw, so that the page can start a new countdown if there is another
  // cooldown. Usually the cooldown is 0 by now, and the cards open again.
  mInCountdown = false;
  if (mCurrPage == Page::EmpireChallenge) InitPageEmpireChallenge();
}

void EmpireAndRankUI::DisableAllCards() {
  for (const Ref<Component>& one : *mListEmpireChallengeCards) {
    auto* const card = dynamic_cast<EmpireChallengeCard*>(one.get());
    if (card) card->Disable(LangMappingKeys::IET_EMPIRECHALL_NOCOUNT());
  }
}

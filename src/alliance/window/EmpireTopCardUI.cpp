/*
 * Fills a leaderboard card for one alliance and passes a tap on it to the hub. Init hands name,
 * banner, level and points to the base class, then adds rank, medal, movement and member count
 * itself. The record is kept, since OnClick passes it on when the details are wanted.
 */
#include "alliance/window/EmpireTopCardUI.h"

#include "alliance/guild/GuildRankData.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"

DESCRIBE(EmpireTopCardUI, EmpireDetailCardUI) {
  PARTS(m_Rank, m_RankRiseIcon, m_RankRiseLabel, m_RankFallIcon, m_RankFallLabel, m_RankKeepIcon,
        m_Members, m_Medal, m_Background, m_MyBackground);
  HANDLERS(OnClick);
}

void EmpireTopCardUI::Init(EmpireAndRankUI* hub, const std::shared_ptr<GuildRankData>& data) {
  // The banner id becomes a sprite name: 7 gives "ES7".
  Init(data->GuildName, "ES" + std::to_string(data->BannerId), data->Level, data->ReputationPoint,
       hub);
  mData = data;
  m_Rank->text(std::to_string(data->Rank));
  ShowMedal(*m_Medal, data->Rank);
  // The widgets go by position, so their order must stay keep, rise, fall.
  ShowMove(data->Rank, data->OldRank,
           {m_RankKeepIcon, m_RankRiseIcon, m_RankRiseLabel, m_RankFallIcon, m_RankFallLabel});
  m_Members->text(
      text::format(Conf::LangMappingKeys::IET_MEMBERS(),
                   {std::to_string(data->MemberCount), std::to_string(data->MaxCount)}));
  // Exactly one of the two backgrounds is active.
  const bool own = data->GuildID == player().GuildInfo->GuildID;
  m_MyBackground->node().active(own);
  m_Background->node().active(!own);
}

void EmpireTopCardUI::OnClick() {
  // Without a hub the tap does nothing.
  if (mMessageReceiver) mMessageReceiver->OnViewEmpireDetail(mData);
}

/*
 * Fills a member's row: job, place in the list, days away, donations, points and ladder icons. The
 * caller passes one knight counter through all rows in list order, so the result of a row depends
 * on those filled before it. Clicks open the hub's popup for the member, and a drag closes it.
 */
#include "alliance/window/EmpireMemberCardUI.h"

#include "alliance/guild/GuildDetailData.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "alliance/window/EmpirePopupUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(EmpireMemberCardUI, EmpireDetailCardUI) {
  PARTS(m_Job, m_Index, m_MenuIcon, m_TroopsDonate, m_StarsDonate, m_Background, m_MyBackground,
        m_ActivityLevelIron, m_offLineDays, m_OriEmpirePoint, sprLadderBg, sprLadderLv);
  HANDLERS(OnClick, OnDrag);
}

void EmpireMemberCardUI::Init(EmpireAndRankUI* hub,
                              const std::shared_ptr<GuildMemberDetailData>& data, int index,
                              int& remainKnightCount) {
  // A member has no banner, so the empty name hides the icon; the portrait is set at the end.
  Init(data->NickName, "", QELUtility::PlayerExp2Level(data->Exp), data->ReputationPoint, hub);
  mData = data;
  const bool isMember = data->Job == PlayerManager::cJobMember;
  // With 2 knights left, the first two plain members are shown as knights and the third as a
  // member. The counter then runs below zero, which the test for at least 1 allows.
  m_Job->text(isMember && remainKnightCount >= 1 ? LangMappingKeys::IET_JOB_KNIGHT()
                                                 : QuvUIUtility::ConvertJob(data->Job));
  if (isMember) --remainKnightCount;
  m_Index->text(std::to_string(index + 1));

  const Vec3 menu = m_MenuIcon->node().localPosition();
  // Measured after the common Init has set the name, since the icons stand behind the end of its
  // text.
  const float end = EndOf(*m_MainName);
  m_MenuIcon->node().localPosition({end, menu.y, menu.z});
  m_ActivityLevelIron->node().localPosition({end + 25, menu.y, menu.z});
  m_offLineDays->node().localPosition({end + 52, menu.y - 6, menu.z});
  const int days = data->OffLineDays();
  // 30 days still show as 30; from 31 on it is 30+.
  m_offLineDays->text((days >= 31 ? "30+" : std::to_string(days)) + LangMappingKeys::IET_Days());
  const PlayerData& player = ::player();
  // Shown only for members of the player's own alliance, and from the third day on.
  const bool away = data->GuildId == player.GuildInfo->GuildID && days > 2;
  m_ActivityLevelIron->node().active(away);
  m_offLineDays->node().active(away);

  // Replaces the reputation that the common Init wrote here; that number moves into the brackets
  // beside it.
  m_EmpirePoint->text(std::to_string(data->UnionAchievePoint));
  m_OriEmpirePoint->text(fmt::format("({})", data->ReputationPoint));
  m_TroopsDonate->text(
      text::format(LangMappingKeys::IET_TROOPS_DONATE(), {std::to_string(data->TroopsDonated)}));
  m_StarsDonate->text(
      text::format(LangMappingKeys::IET_EMPIRECHALL_STARS(), {std::to_string(data->StarsDonated)}));
  const bool own = data->UID == player.GUID;
  m_MyBackground->node().active(own);
  m_Background->node().active(!own);
  QuvUIUtility::SetLadderIcons(sprLadderBg, sprLadderLv, data->upward_level);
  SetPlayerAvatar(data->PlayerAvatar, data->PlayerAvatarFrame);
}

// The position is stored first, so that it is already set when the hub opens the popup.
void EmpireMemberCardUI::OnClick() {
  *EmpirePopupUI::sClickPosition = node().position();
  if (mMessageReceiver) mMessageReceiver->OnShowPopup(mData);
}

void EmpireMemberCardUI::OnDrag() {
  if (mMessageReceiver) mMessageReceiver->HidePopup();
}

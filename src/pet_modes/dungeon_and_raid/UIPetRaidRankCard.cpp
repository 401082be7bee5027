/*
 * Two kinds of row for the raid's ranking lists. UIPetRaidEmpireMemberCard passes a guild member
 * on to the EmpireMemberCardUI on the same node, while UIPetRaidRankCard draws an alliance's rank,
 * banner, level and raid progress itself. Both take their data through the scroll item's Init, and
 * a row of another type or none leaves the widgets untouched.
 */
#include "pet_modes/dungeon_and_raid/UIPetRaidRankCard.h"

#include "alliance/guild/GuildDetailData.h"
#include "alliance/guild/GuildInfoData.h"
#include "alliance/window/EmpireMemberCardUI.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "config/assets/ZVControlCenterAssets.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "pets/requests/ServerPetRaidLeaderboardData.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UIPetRaidEmpireMemberCard, ZVTools::ScrollItem) {}

void UIPetRaidEmpireMemberCard::Init(const Value& data, int index) {
  ScrollItem::Init(data, index);
  // Looked up once and kept, as a scroll list may call Init on the same card again with other
  // rows.
  if (!memberCard) memberCard = get<EmpireMemberCardUI>();
  const auto row = data.as<std::shared_ptr<GuildMemberDetailData>>();
  int knights = 10;
  if (memberCard && row) memberCard->Init(nullptr, row, index, knights);
}

DESCRIBE(UIPetRaidRankCard, ZVTools::ScrollItem) {
  PARTS(goMyUnionBack, sprMedal, txtIndex, sprKeep, txtEmpireLevel, txtEmpireName, sprEmpireIcon,
        txtRaidNum, txtDate);
  HANDLERS(OnClick);
}

void UIPetRaidRankCard::Init(const Value& data, int index) {
  ScrollItem::Init(data, index);
  RefreshUI();
}

void UIPetRaidRankCard::RefreshUI() {
  // Read from the base class each time, so RefreshUI can be repeated after Init without passing
  // the row again.
  const auto row = mTgtData.as<std::shared_ptr<PetRaidUnionRankData>>();
  if (!row) return;
  sprMedal->node().active(row->rank < 4);
  // Ranks below 4 have a medal picture, so rank 2 uses "IconMedal2"; from rank 4 on the medal is
  // hidden and only the number remains.
  if (row->rank < 4) sprMedal->picture(fmt::format("IconMedal{}", row->rank));
  txtIndex->text(fmt::format("{}.", row->rank));
  txtEmpireName->text(row->name);
  txtEmpireLevel->text(std::to_string(row->level));
  sprEmpireIcon->picture(QuvUIUtility::cBannerPrefix + std::to_string(row->flag));
  sprEmpireIcon->naturalSize();
  const bool newer = QuvData::ZVControlCenterAssets::Instance()->fnPetRaidUiNew >= 1;
  // For level 12 and progress 30 the newer interface shows "12(-30)", the older one just "12".
  txtRaidNum->text(newer ? fmt::format("{}(-{})", row->current_level, row->progress)
                         : std::to_string(row->current_level));
  txtDate->text(
      QuvData::ZVGlobalDataManager::GetDateTimeString(row->last_update, "yyyy-MM-dd HH:mm"));
  // Marks the player's own alliance. The background is optional in the layout. It is switched both
  // ways, so a reused card loses the mark.
  if (goMyUnionBack) {
    goMyUnionBack->active(row->union_id == player().GuildInfo->GuildID);
  }
  // Only the older interface has its two captions set from here.
  if (newer) return;
  // The Chinese texts are lookup keys for the translation, meaning "stages passed:" and "time of
  // passing:", so they must not be edited as if they were display text.
  QuvUIUtility::AutoSetLabel(&node(), "txtStageDsc", Conf::LangMappingKeys::GetStringEx("过关数:"));
  QuvUIUtility::AutoSetLabel(&node(), "txtDateDsc",
                             Conf::LangMappingKeys::GetStringEx("过关时间:"));
}

// Hands the whole row to the list's click handler, which decides what to open.
void UIPetRaidRankCard::OnClick() { mClkDlg(mTgtData.as<std::shared_ptr<PetRaidUnionRankData>>()); }

}  // namespace QelPet

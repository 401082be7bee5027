/*
 * Adds the joining requirement and the member count to the common row, and keeps the alliance's
 * data so that a click can open its details through the hub.
 */
#include "alliance/window/EmpireJoinCardUI.h"

#include "alliance/guild/GuildRankData.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(EmpireJoinCardUI, EmpireDetailCardUI) {
  PARTS(m_Requirement, m_Members);
  HANDLERS(OnClick);
}

void EmpireJoinCardUI::Init(EmpireAndRankUI* hub, const std::shared_ptr<GuildJoinData>& data) {
  // The banner's picture is named after its id: 7 becomes ES7.
  Init(data->GuildName, "ES" + std::to_string(data->BannerId), data->Level, data->ReputationPoint,
       hub);
  // Kept for OnClick, which hands the same object to the hub.
  mData = data;
  m_Requirement->text(EmpireAndRankUI::GetRequirementString(
      QuvUIUtility::ConvertJoinEmpireRequirementInv(data->RequirementId)));
  m_Members->text(
      text::format(Conf::LangMappingKeys::IET_MEMBERS(),
                   {std::to_string(data->MemberCount), std::to_string(data->MaxCount)}));
}

void EmpireJoinCardUI::OnClick() {
  if (mMessageReceiver) mMessageReceiver->OnViewEmpireDetail(mData);
}

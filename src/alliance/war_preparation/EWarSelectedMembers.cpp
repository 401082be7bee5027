/*
 * Shows guild members as a numbered list with one card for each. Open creates the window and fills
 * it at once: InitMembers copies the card template under the template's own parent, hands each
 * copy its member and number, and arranges the grid once all are there. Closing destroys the
 * window, so each opening builds a new list.
 */
#include "alliance/war_preparation/EWarSelectedMembers.h"

#include "alliance/guild/GuildDetailData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarMemberCard, Component) { PARTS(txtOrder, txtNickname, sprLadderBg, sprLadderLv); }

void EWarMemberCard::InitData(const std::shared_ptr<GuildMemberDetailData>& dt, int order) {
  mData = dt;
  mOrder = order;
  RefreshUI();
}

void EWarMemberCard::RefreshUI() {
  if (!mData) return;
  txtOrder->text(std::to_string(mOrder));
  // Markup is turned off so that signs in a player's name are shown as they were typed.
  txtNickname->markup = false;
  txtNickname->text(mData->NickName);
  QuvUIUtility::SetLadderIcons(sprLadderBg.get(), sprLadderLv.get(), mData->upward_level);
}

DESCRIBE(EWarSelectedMembers, Component) {
  PARTS(pfbMemberCard, gridMembers);
  HANDLERS(OnClosedClick);
}

void EWarSelectedMembers::Open(Node* root,
                               const std::vector<std::shared_ptr<GuildMemberDetailData>>& members) {
  QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbSelectedMembers.get(), root)
      ->InitMembers(members);
}

void EWarSelectedMembers::OnClosedClick() { node().destroy(); }

void EWarSelectedMembers::onStart() { pfbMemberCard->node().active(false); }

void EWarSelectedMembers::InitMembers(
    const std::vector<std::shared_ptr<GuildMemberDetailData>>& members) {
  int order = 0;
  for (const auto& member : members) {
    const auto card =
        QuvUIUtility::CreateInstance(pfbMemberCard.get(), pfbMemberCard->node().parent());
    // Switched on explicitly, so it makes no difference whether onStart has already hidden the
    // template.
    card->node().active(true);
    // The number is raised before it is handed over, so three members get 1, 2 and 3.
    card->InitData(member, ++order);
  }
  gridMembers->layout();
}

}  // namespace EWar

/*
 * Describes a member card and the list of selected members. The list has a card prefab and a grid
 * as parts and takes shared GuildMemberDetailData pointers, the same type that each card's
 * InitData accepts along with an order number.
 */
#include "alliance/EWarSelectedMembers.h"

namespace EWar {

DESCRIBE(EWarMemberCard, Component) { PARTS(txtOrder, txtNickname, sprLadderBg, sprLadderLv); }

void EWarMemberCard::InitData(const std::shared_ptr<GuildMemberDetailData>& /*dt*/, int /*order*/) {
  NOT_BUILT();
}

void EWarMemberCard::RefreshUI() { NOT_BUILT(); }

DESCRIBE(EWarSelectedMembers, Component) {
  PARTS(pfbMemberCard, gridMembers);
  HANDLERS(OnClosedClick);
}

void EWarSelectedMembers::Open(
    Node* /*root*/, const std::vector<std::shared_ptr<GuildMemberDetailData>>& /*members*/) {
  NOT_BUILT();
}

void EWarSelectedMembers::OnClosedClick() { NOT_BUILT(); }

void EWarSelectedMembers::onStart() { NOT_BUILT(); }

void EWarSelectedMembers::InitMembers(
    const std::vector<std::shared_ptr<GuildMemberDetailData>>& /*members*/) {
  NOT_BUILT();
}

}  // namespace EWar

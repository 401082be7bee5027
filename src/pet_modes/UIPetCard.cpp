/*
 * Describes the pet card, a Component with eleven parts and one click handler, and the
 * IPetCardLister interface, whose description is empty. The alias setter has two overloads, so a
 * caller can start from an object id or from a configuration row.
 */
#include "pet_modes/UIPetCard.h"

namespace QelPet {

DESCRIBE(IPetCardLister) {}

DESCRIBE(UIPetCard, Component) {
  PARTS(emMode, sprAlias, sprIcon, sprOrder, txtLevel, has3dMode, sprStar, showOrder, showIcon,
        forceMoqi, forceMoshen);
  HANDLERS(OnClick);
}

// The parameter is a general Value, so the compiler can't check at the call what kind of data is
// passed.
void UIPetCard::SetData(const Value& /*data*/) { NOT_BUILT(); }

void UIPetCard::onStart() { NOT_BUILT(); }

void UIPetCard::OnClick() { NOT_BUILT(); }

void UIPetCard::ClearData() { NOT_BUILT(); }

void UIPetCard::SetModel3D() { NOT_BUILT(); }

void UIPetCard::SetIcon() { NOT_BUILT(); }

void UIPetCard::ClearIcon() { NOT_BUILT(); }

void UIPetCard::SetAliasNameEx() { NOT_BUILT(); }

void UIPetCard::SetAliasName(int /*petObjectId*/) { NOT_BUILT(); }

// Takes the row by reference, so the caller must already have one; with only an id, use the int
// overload.
void UIPetCard::SetAliasName(const PetItemConf& /*row*/) { NOT_BUILT(); }

void UIPetCard::SetOrder() { NOT_BUILT(); }

void UIPetCard::SetOrderFlag(bool /*show*/) { NOT_BUILT(); }

void UIPetCard::SetChallengeStatus() { NOT_BUILT(); }

void UIPetCard::SetMasterChallengeStatus() { NOT_BUILT(); }

int UIPetCard::Pid() const { NOT_BUILT(); }

void UIPetCard::CheckChallengeLocked() { NOT_BUILT(); }

void UIPetCard::CheckStageLocked() { NOT_BUILT(); }

}  // namespace QelPet

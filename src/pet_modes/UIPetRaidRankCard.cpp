/*
 * Describes two kinds of scroll item for raid rankings. The member card has an empty description,
 * while the rank card names its medal, texts and icons and one click handler. Both receive a row
 * as a Value with an index.
 */
#include "pet_modes/UIPetRaidRankCard.h"

namespace QelPet {

DESCRIBE(UIPetRaidEmpireMemberCard, ZVTools::ScrollItem) {}

void UIPetRaidEmpireMemberCard::Init(const Value& /*data*/, int /*index*/) { NOT_BUILT(); }

DESCRIBE(UIPetRaidRankCard, ZVTools::ScrollItem) {
  PARTS(goMyUnionBack, sprMedal, txtIndex, sprKeep, txtEmpireLevel, txtEmpireName, sprEmpireIcon,
        txtRaidNum, txtDate);
  HANDLERS(OnClick);
}

void UIPetRaidRankCard::Init(const Value& /*data*/, int /*index*/) { NOT_BUILT(); }

void UIPetRaidRankCard::RefreshUI() { NOT_BUILT(); }

void UIPetRaidRankCard::OnClick() { NOT_BUILT(); }

}  // namespace QelPet

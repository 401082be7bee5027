/*
 * Declares the parts and handlers of the summary page to the engine; the body of each method is a
 * single NOT_BUILT().
 */
#include "base_ui/training/SummaryTrainingUI.h"

namespace QuvUI {

DESCRIBE(SummaryTrainingUI, Component) {
  // The names must match the members in the header letter for letter, so renaming one means
  // changing both places.
  PARTS(pfbCampCard, pfbMagicCard, pfbHeroCard, pfbSupportCard, pfbHeroFollowCard,
        popupHeroFollowRoot, bntFollowHeroes, txtSoldider, txtMagic, txtSupport, btnRequest);
  // Lists the four methods that answer clicks and removals. InitViews and SetToBackground are
  // public too, but are plain calls and not in the list.
  HANDLERS(OnCampArmyRemoved, OnHeroUIClick, OnHeroFollowClick, OnHeroFollowCloseClick);
}

void SummaryTrainingUI::InitViews() { NOT_BUILT(); }

void SummaryTrainingUI::SetToBackground() { NOT_BUILT(); }

void SummaryTrainingUI::OnCampArmyRemoved() { NOT_BUILT(); }

void SummaryTrainingUI::OnHeroUIClick() { NOT_BUILT(); }

void SummaryTrainingUI::OnHeroFollowClick() { NOT_BUILT(); }

void SummaryTrainingUI::OnHeroFollowCloseClick() { NOT_BUILT(); }

void SummaryTrainingUI::SetHeroFollowView(bool /*show*/) { NOT_BUILT(); }

void SummaryTrainingUI::onWake() { NOT_BUILT(); }

void SummaryTrainingUI::InitCampList() { NOT_BUILT(); }

void SummaryTrainingUI::InitCampListV2() { NOT_BUILT(); }

void SummaryTrainingUI::InitCampListView(const ArmyList& /*armies*/) { NOT_BUILT(); }

// The parameter names are kept as comments, which shows their meaning without warnings about
// unused parameters.
void SummaryTrainingUI::InitSoldierList(SoldierCard_Camp* /*pfb*/, SoldierCards& /*cards*/,
                                        const ArmyList& /*armies*/, bool /*byLevel*/) {
  NOT_BUILT();
}

void SummaryTrainingUI::InitSupportList() { NOT_BUILT(); }

void SummaryTrainingUI::InitMagicList() { NOT_BUILT(); }

void SummaryTrainingUI::InitHeroList() { NOT_BUILT(); }

void SummaryTrainingUI::InitHeroFollowList() { NOT_BUILT(); }

void SummaryTrainingUI::InitFollowView() { NOT_BUILT(); }

// There is no return after NOT_BUILT(), here and in the getters below. Running off the end of a
// function with a result is undefined behaviour, so the macro must not let control pass.
Ref<HeroIcon> SummaryTrainingUI::NewHeroCard(HeroCards& /*cards*/, HeroIcon* /*pfb*/,
                                             int /*heroId*/, int /*index*/) {
  NOT_BUILT();
}

void SummaryTrainingUI::ClearSoldierCards(SoldierCards& /*cards*/) { NOT_BUILT(); }

void SummaryTrainingUI::HideSoldierCards(const SoldierCards& /*cards*/) { NOT_BUILT(); }

// Shares its name with the overload for troops; the element type of the vector selects between
// them.
void SummaryTrainingUI::HideSoldierCards(const MagicCards& /*cards*/) { NOT_BUILT(); }

void SummaryTrainingUI::SetGridReposition(Node* /*grid*/) { NOT_BUILT(); }

Ref<SoldierCard_Camp> SummaryTrainingUI::GetSoldierCard(const SoldierCards& /*cards*/, int /*id*/) {
  NOT_BUILT();
}

// The extra level selects this overload; the one above takes the id alone.
Ref<SoldierCard_Camp> SummaryTrainingUI::GetSoldierCard(const SoldierCards& /*cards*/, int /*id*/,
                                                        int /*level*/) {
  NOT_BUILT();
}

Ref<MagicCard_Complete> SummaryTrainingUI::GetMagicCardForUis(const MagicCards& /*cards*/,
                                                              int /*id*/) {
  NOT_BUILT();
}

Ref<HeroIcon> SummaryTrainingUI::GetHeroCardFromUis(const HeroCards& /*cards*/, int /*heroId*/) {
  NOT_BUILT();
}

}  // namespace QuvUI

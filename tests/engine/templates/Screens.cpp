/*
 * Tells the engine which members of the sample screens are parts and which methods are handlers,
 * so that both can be reached by name. A part is listed by its member name alone or together with
 * a path below the component's node. Apart from one click handler there is no behaviour here.
 */
#include "tests/engine/templates/Screens.h"

#include "engine/widgets/DerivedTemplate.h"

namespace screens {

// Defined here because the header only declares HeroPanel before SkillCard. The panel has to be
// set before a click arrives.
void SkillCard::OnClick() { ++panel->clicks; }

DESCRIBE(Notice, Component) {
  PARTS(txtMessage);
  HANDLERS(OnCloseClick, onClickConfirm, OnDataReceived);
}
DESCRIBE(SkillCard, Component) {
  PARTS(sprIcon, txtName, txtLevel, panel);
  HANDLERS(OnClick);
}
DESCRIBE(HeroPanel, Component) {
  PARTS(txtTitle, sprPortrait, txtName, txtLevel, txtAttack, txtLeftTime, sldExperience, ckAuto,
        inputName);
  // The path leads to a node inside "Panel", which is itself the part grpShown; renaming a node on
  // the way breaks both this and lblUpgrade.
  PART(btnUpgrade, "Panel/btnUpgrade");
  PARTS(goNewHint);
  PART(grpShown, "Panel");
  PART(lblUpgrade, "Panel/btnUpgrade/lblName");
  // clicks is a plain int among references, so PARTS also has to cope with a number.
  PARTS(gdSkills, pfbSkill, txtStars, clicks);
  HANDLERS(OnUpgradeClick, OnCloseClick);
}
DESCRIBE(ShopItem, Component) {
  PARTS(sprIcon, txtName, txtPrice);
  HANDLERS(OnBuyClick);
}
DESCRIBE(Tab, Component) {
  PARTS(mark);
  HANDLERS(OnClick);
}
// Price is no Component, hence FIELDS without a base class.
DESCRIBE(Price) { FIELDS(txtAmount, sprKind); }
DESCRIBE(Shop, Component) {
  PARTS(sprGold, sprFood, sprDiamond, txtGold, txtFood, txtDiamond, grid, pfbItem, ckTabs, prices);
  HANDLERS(OnCloseClick, OnRefreshClick, OnGoShopClick);
}
DESCRIBE(Everything, Component) {
  PARTS(sprFlag, sprAvatar, sprMedal, sprEmpireIcon);
  PARTS(txtName, txtLevel, txtRank, txtScore, txtMembers, txtLeader, txtGold, txtFood, txtIron,
        txtWins, txtLosses, txtDefense, txtAttack, txtHp, txtSpeed, txtRange, txtLeftTime,
        txtNextTime, txtIntro, txtRuleDesc);
  PARTS(sldProgress, sldExp, ckAccept, ckMusic, ckSound, listLanguage, goLock, goArrow, goSelected,
        rootHero, cards, gdMembers, gdGifts);
  HANDLERS(OnCloseClick, OnJoinClick, OnLeaveClick, OnRankClick, OnBattleLogClick, OnInviteClick,
           OnChatClick);
}

DESCRIBE(Building, Component) {
  PART(buildingRoot, "BuildingRoot");
  PART(movePlane, "Extras/MovePlane");
  PARTS(ruin);
  CLASS_MARK(StandsInScene());
}
// Tower lists no parts of its own and names Building as its base; its mark carries a model path
// where that of Building is left at its defaults.
DESCRIBE(Tower, Building) { CLASS_MARK(StandsInScene{"Models/Tower"}); }

}  // namespace screens

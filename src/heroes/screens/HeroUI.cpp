#include "heroes/screens/HeroUI.h"

#include "engine/time/Routine.h"

DESCRIBE(HeroUI, QuvUIBase, ZVTools::IEventMessage) {
  PARTS(heroMain, heroAndBag, returnBtn, slotRoot, pfbSlot, heroRoot, pfbIcon, equipLabel,
        propLabel, unselectColor, equipRoot, propRoot, titleLbl, countLbl, explain2Lbl, explain3Lbl,
        hero3dRoot, infoUI, skillUI, bagRoot, pfbBag, levelLbl, expCurLbl, expNeedLbl, expProgress,
        skill1Icon, skill2Icon, txtTitle2, vipItemNumLbl, pageNavigator, cfxHeroUpgrade, btnGoShop,
        ckAvatar, ckSkins, btnFollowHero, goStarRoot, txtPropStar);
  HANDLERS(OnTabAvatarClick, OnTabPropertyClick, OnTabSkinClick, OnReturnClick, OnHero1Click,
           OnHero2Click, OnHero3Click, OnClickSkill, OnGoShopClick, OnOpenFollowView, OnCloseClick,
           OnCloseImmediately);
}

void HeroUI::onWake() { NOT_BUILT(); }

void HeroUI::onDestroy() { NOT_BUILT(); }

void HeroUI::OnEventReceived(const std::string& /*evtName*/, const Value& /*args*/) { NOT_BUILT(); }

void HeroUI::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void HeroUI::GoToSub(int /*objectID*/) { NOT_BUILT(); }

void HeroUI::LaterSetAvatarUi() { NOT_BUILT(); }

void HeroUI::ShowPetItems() { NOT_BUILT(); }

void HeroUI::ShowPetSouls() { NOT_BUILT(); }

void HeroUI::RefreshHeroCds() { NOT_BUILT(); }

void HeroUI::RefreshMasterCds() { NOT_BUILT(); }

void HeroUI::RefreshVipAlchemyNum() { NOT_BUILT(); }

void HeroUI::SetSkinsUis() { NOT_BUILT(); }

void HeroUI::SetGoWingsShop(bool /*show*/) { NOT_BUILT(); }

void HeroUI::SelectEquipLabel() { NOT_BUILT(); }

void HeroUI::OnTabAvatarClick() { NOT_BUILT(); }

void HeroUI::OnTabPropertyClick() { NOT_BUILT(); }

void HeroUI::OnTabSkinClick() { NOT_BUILT(); }

void HeroUI::OnReturnClick() { NOT_BUILT(); }

void HeroUI::OnHero1Click() { NOT_BUILT(); }

void HeroUI::OnHero2Click() { NOT_BUILT(); }

void HeroUI::OnHero3Click() { NOT_BUILT(); }

void HeroUI::OnClickSkill() { NOT_BUILT(); }

void HeroUI::OnGoShopClick() { NOT_BUILT(); }

void HeroUI::OnOpenFollowView() { NOT_BUILT(); }

void HeroUI::OnCloseClick() { NOT_BUILT(); }

void HeroUI::OnCloseImmediately() { NOT_BUILT(); }

void HeroUI::Hire(int /*objectID*/) { NOT_BUILT(); }

void HeroUI::Fire(int /*objectID*/) { NOT_BUILT(); }

void HeroUI::Defence(int /*objectID*/) { NOT_BUILT(); }

void HeroUI::CancelDefence(int /*objectID*/) { NOT_BUILT(); }

std::shared_ptr<HeroData> HeroUI::HeroOf(int /*objectID*/) const { NOT_BUILT(); }

void HeroUI::GoToMain() { NOT_BUILT(); }

void HeroUI::CreateSlots() { NOT_BUILT(); }

void HeroUI::CreateIcons() { NOT_BUILT(); }

void HeroUI::ClearMain() { NOT_BUILT(); }

void HeroUI::SetSkillIcon() { NOT_BUILT(); }

void HeroUI::OpenBag() { NOT_BUILT(); }

void HeroUI::SelectEquipLabel(bool /*clear*/) { NOT_BUILT(); }

void HeroUI::SelectPropLabel() { NOT_BUILT(); }

void HeroUI::CreateModel() { NOT_BUILT(); }

void HeroUI::ClearHeroTrans() { NOT_BUILT(); }

void HeroUI::InitExp(int /*objectID*/) { NOT_BUILT(); }

void HeroUI::ShowHeroStar() { NOT_BUILT(); }

void HeroUI::onPageChanged(int /*page*/) { NOT_BUILT(); }

void HeroUI::HireComplete(int /*objectID*/) { NOT_BUILT(); }

void HeroUI::OnAddHeroExp(const std::shared_ptr<InvUseItemEvent>& /*evt*/) { NOT_BUILT(); }

void HeroUI::OnFollowDataReceived(const std::shared_ptr<QuvData::ServerFollowData>& /*data*/) {
  NOT_BUILT();
}

void HeroUI::OnCloseSkill() { NOT_BUILT(); }

void HeroUI::ResetEffects() { NOT_BUILT(); }

Routine HeroUI::HideUpgradeCfx() { NOT_BUILT(); }

Routine HeroUI::ResetExpTween() { NOT_BUILT(); }

Routine HeroUI::ClickLater(Ref<Node> /*tab*/) { NOT_BUILT(); }

DESCRIBE_ENUM(HeroUI::SubLabelType) { MEMBERS(None, Equip, Prop); }

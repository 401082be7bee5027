/*
 * Lists the prefabs, panels, spaces and handlers of the HoroscopeUIRoot window. Next to the window
 * stand the enum of model types, which its init overloads take as their first argument, and a
 * settings type with a list of army types.
 */
#include "inventory/HoroscopeUIRoot.h"

// None is listed beside the three real models, so a switch over the type has four cases to think
// of.
DESCRIBE_ENUM(HoroscopeUIRoot_ModelType) { MEMBERS(None, Hero, Army, Building); }

// ArmyIgnoreConf is an alias in the window class for HoroscopeUIRoot_ArmyIgnoreConf, so this
// description and BarrackIds below belong to the same type.
DESCRIBE(HoroscopeUIRoot::ArmyIgnoreConf) { FIELDS(blessing_ignore_army_types); }

const std::vector<QELObjectID>& HoroscopeUIRoot_ArmyIgnoreConf::BarrackIds() { NOT_BUILT(); }

DESCRIBE(HoroscopeUIRoot, NewBaseUI) {
  PARTS(HoroscopePrefab, SpacePrefab, SelectPrefab, ArmyPrefab, SettingPrefab, ComposeTipPrefab,
        Space_1, Space_2, info_1, PopHoroscopeInfo, SpacePanel, SpaceGird, SelectPanel, ViewPanel,
        PopPanel, EditPanel, ScreenMask);
  // Unlike the parts above, which are listed by name alone, this one comes with a path; a node
  // moved or renamed along it needs a change here.
  PART(Btn_Desc, "Panel/ATopRight/Btn_Desc");
  HANDLERS(OnCloseClick, OnClickSelectHandler, OnClickCompound, OnClickSetting, OnClickGoBless,
           OnBlessLimitDescClick);
}

void HoroscopeUIRoot::init(ModelType /*type*/) { NOT_BUILT(); }

void HoroscopeUIRoot::init(ModelType /*type*/, QELBuilding* /*building*/) { NOT_BUILT(); }

// Only the second argument tells this overload from the building one: a literal 0 picks the army
// id, while nullptr picks the building.
void HoroscopeUIRoot::init(ModelType /*type*/, int /*armyId*/) { NOT_BUILT(); }

void HoroscopeUIRoot::Close() { NOT_BUILT(); }

void HoroscopeUIRoot::onDestroy() { NOT_BUILT(); }

void HoroscopeUIRoot::onStep() { NOT_BUILT(); }

void HoroscopeUIRoot::OnCloseClick() { NOT_BUILT(); }

void HoroscopeUIRoot::OnClickSelectHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NOT_BUILT();
}

void HoroscopeUIRoot::OnClickCompound() { NOT_BUILT(); }

void HoroscopeUIRoot::OnClickSetting() { NOT_BUILT(); }

void HoroscopeUIRoot::OnClickGoBless() { NOT_BUILT(); }

void HoroscopeUIRoot::InitBlessLimitView() { NOT_BUILT(); }

void HoroscopeUIRoot::OnBlessLimitDescClick() { NOT_BUILT(); }

void HoroscopeUIRoot::OnBlessLimitCloseClick() { NOT_BUILT(); }

void HoroscopeUIRoot::ForceDelectBlessing(const std::shared_ptr<BlessingItemData>& /*data*/) {
  NOT_BUILT();
}

bool HoroscopeUIRoot::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

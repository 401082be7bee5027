/*
 * Describes the view of a pet's level as nested pieces: a property row with a name and a
 * description, a group that holds rows and their names, and the view that lists the parts. Rows
 * can be set directly or, through a group, by property name. Two enums name the properties, four
 * for the title and nine for the description. The view is also a Gof::IQelObserver.
 */
#include "pet_modes/UIPetCultivateLevelDescView.h"

namespace QelPet {

// UIMoshenPropertyRef in UICultivateMoshen builds on this row, so a change to these fields reaches
// that page too.
DESCRIBE(UIPetCultivateLevelDescView::UIPropertyRef) { FIELDS(txtName, txtDesc); }

// Takes the label to write as an argument, while the setters below take only text. Search for the
// name as spelled here.
void UIPetCultivateLevelDescView_UIPropertyRef::SetPorperty(Label* /*label*/,
                                                            const std::string& /*text*/,
                                                            bool /*same*/) {
  NOT_BUILT();
}

void UIPetCultivateLevelDescView_UIPropertyRef::SetPropertyName(const std::string& /*text*/) {
  NOT_BUILT();
}

void UIPetCultivateLevelDescView_UIPropertyRef::SetPropertyDesc(const std::string& /*text*/,
                                                                bool /*same*/) {
  NOT_BUILT();
}

void UIPetCultivateLevelDescView_UIPropertyRef::SetPropertyEx(const std::string& /*text*/,
                                                              const std::string& /*description*/) {
  NOT_BUILT();
}

// Has the same parameters as SetPropertyEx, so the compiler won't notice if one is called in place
// of the other.
void UIPetCultivateLevelDescView_UIPropertyRef::SetTimePropertyEx(
    const std::string& /*text*/, const std::string& /*description*/) {
  NOT_BUILT();
}

void UIPetCultivateLevelDescView_UIPropertyRef::SetDesc(const std::string& /*text*/,
                                                        const std::string& /*description*/) {
  NOT_BUILT();
}

// Two ints select this overload and two strings the one above. Swapped arguments would still
// compile, so keep the number first and the change second.
void UIPetCultivateLevelDescView_UIPropertyRef::SetDesc(int /*number*/, int /*change*/) {
  NOT_BUILT();
}

void UIPetCultivateLevelDescView_UIPropertyRef::SetTimeDesc(const std::string& /*text*/,
                                                            const std::string& /*description*/) {
  NOT_BUILT();
}

DESCRIBE(UIPetCultivateLevelDescView::UIUnitGroup) { FIELDS(gname, ui); }

DESCRIBE(UIPetCultivateLevelDescView::UIGroupPropertyRef) {
  FIELDS(uiRoot, propertyNames, uiProperties);
}

// The result is a pointer, which leaves room for null, so check it before use.
UIPetCultivateLevelDescView_UIPropertyRef*
UIPetCultivateLevelDescView_UIGroupPropertyRef::GetProperty(const std::string& /*name*/) {
  NOT_BUILT();
}

// Three strings in a row: the name that picks the property comes first, then the text and the
// description. A wrong order compiles without complaint.
void UIPetCultivateLevelDescView_UIGroupPropertyRef::SetProperty(
    const std::string& /*name*/, const std::string& /*text*/, const std::string& /*description*/) {
  NOT_BUILT();
}

void UIPetCultivateLevelDescView_UIGroupPropertyRef::SetTimeProperty(
    const std::string& /*name*/, const std::string& /*text*/, const std::string& /*description*/) {
  NOT_BUILT();
}

DESCRIBE(UIPetCultivateLevelDescView, Component, Gof::IQelObserver) {
  PARTS(groupTitle, groupDesc, uiRoot, txtExpBar, txtLv, sprBg, sprSkill, txtSkill, txtAtkVal,
        txtSkillDesc);
}

void UIPetCultivateLevelDescView::onDestroy() { NOT_BUILT(); }

void UIPetCultivateLevelDescView::SetData(const std::shared_ptr<PetItem>& /*pet*/) { NOT_BUILT(); }

void UIPetCultivateLevelDescView::OnDataChanged() { NOT_BUILT(); }

void UIPetCultivateLevelDescView::RefreshUI() { NOT_BUILT(); }

void UIPetCultivateLevelDescView::SetTitleProperties() { NOT_BUILT(); }

void UIPetCultivateLevelDescView::SetDescProperties() { NOT_BUILT(); }

// rtSkill is also a member of TitlePrtSk. Both enums are scoped, so the names don't clash, but the
// values can't be mixed without a cast.
DESCRIBE_ENUM(UIPetCultivateLevelDescView::DescPrtSk) {
  MEMBERS(rtAtk, rtHp, rtArmor, rtHeroAttack, rtDuration, rtSkill, rtCd, rtAtkHp, rtAtkCd);
}

DESCRIBE_ENUM(UIPetCultivateLevelDescView::TitlePrtSk) {
  MEMBERS(rtAt, rtDt, rtSkill, rtFavorHero);
}

}  // namespace QelPet

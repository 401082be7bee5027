/*
 * Shows a pet's level, values and skill in rows and redraws them when the pet reports a change.
 * SetData moves the observer registration to the new pet and calls RefreshUI, which writes the
 * title group first and then the description group. Rows are found by their string name, and a
 * name that the group lacks is passed over silently. A row's second text is white when it equals
 * the first and green when it differs, so callers choose the colour through the two strings they
 * pass. The private setters read mData unchecked and rely on the test in RefreshUI.
 */
#include "pet_modes/cultivation/UIPetCultivateLevelDescView.h"

#include "config/pets/PetConf.h"
#include "config/pets/PetRepressConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/QELUtility.h"
#include "l10n/LangMappingKeys.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetItemConf.h"
#include "pets/collection/UpgradeItemConf.h"
#include "pets/skills/PetSkillConf.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

using Conf::LangMappingKeys;

DESCRIBE(UIPetCultivateLevelDescView::UIPropertyRef) { FIELDS(txtName, txtDesc); }

// Empty text switches the whole label node off, which is how a row shows one column only. A null
// label is accepted, so a row may leave either label unbound.
void UIPetCultivateLevelDescView_UIPropertyRef::SetPorperty(Label* label, const std::string& text,
                                                            bool same) {
  if (!label) return;
  label->node().active(!text.empty());
  label->text(text);
  label->color = same ? Color::white() : Color{0, 1, 0, 1};
}

void UIPetCultivateLevelDescView_UIPropertyRef::SetPropertyName(const std::string& text) {
  SetPorperty(txtName, text, true);
}

void UIPetCultivateLevelDescView_UIPropertyRef::SetPropertyDesc(const std::string& text,
                                                                bool same) {
  SetPorperty(txtDesc, text, same);
}

// An empty value leaves the row exactly as it was, so a caller that wants to show "nothing" has to
// pass a word for it.
void UIPetCultivateLevelDescView_UIPropertyRef::SetPropertyEx(const std::string& text,
                                                              const std::string& description) {
  if (!text.empty()) SetDesc(text, description);
}

// The empty test and the comparison use the bare values, because once the unit is attached the
// text would no longer count as empty. "8" and "8" give a white second label, "8" and "7.5" a
// green one.
void UIPetCultivateLevelDescView_UIPropertyRef::SetTimePropertyEx(const std::string& text,
                                                                  const std::string& description) {
  if (text.empty()) return;
  const std::string unit = LangMappingKeys::HM_SECOND();
  SetPropertyName(text + unit);
  SetPropertyDesc(description + unit, text == description);
}

// Unlike SetPropertyEx this writes even an empty text, which hides the label, so old content
// cannot stay behind.
void UIPetCultivateLevelDescView_UIPropertyRef::SetDesc(const std::string& text,
                                                        const std::string& description) {
  SetPropertyName(text);
  SetPropertyDesc(description, text == description);
}

// The second number is a difference and not a new total: SetDesc(120, 15) shows 120 and a green
// 15. A change of 0 becomes empty text, which hides the second label.
void UIPetCultivateLevelDescView_UIPropertyRef::SetDesc(int number, int change) {
  SetDesc(std::to_string(number), change == 0 ? "" : std::to_string(change));
}

void UIPetCultivateLevelDescView_UIPropertyRef::SetTimeDesc(const std::string& text,
                                                            const std::string& description) {
  const std::string unit = LangMappingKeys::HM_SECOND();
  SetPropertyName(text + unit);
  SetPropertyDesc(description + unit, true);
}

DESCRIBE(UIPetCultivateLevelDescView::UIUnitGroup) { FIELDS(gname, ui); }

DESCRIBE(UIPetCultivateLevelDescView::UIGroupPropertyRef) {
  FIELDS(uiRoot, propertyNames, uiProperties);
}

// Returns null for an unknown name and the first match for a duplicate one. The pointer leads into
// the uiProperties vector, so use it at once and do not keep it across a change of that vector.
UIPetCultivateLevelDescView_UIPropertyRef*
UIPetCultivateLevelDescView_UIGroupPropertyRef::GetProperty(const std::string& name) {
  const auto row =
      std::ranges::find(uiProperties, name, &UIPetCultivateLevelDescView_UIUnitGroup::gname);
  return row == uiProperties.end() ? nullptr : &row->ui;
}

void UIPetCultivateLevelDescView_UIGroupPropertyRef::SetProperty(const std::string& name,
                                                                 const std::string& text,
                                                                 const std::string& description) {
  if (auto* const row = GetProperty(name)) row->SetPropertyEx(text, description);
}

void UIPetCultivateLevelDescView_UIGroupPropertyRef::SetTimeProperty(
    const std::string& name, const std::string& text, const std::string& description) {
  if (auto* const row = GetProperty(name)) row->SetTimePropertyEx(text, description);
}

DESCRIBE(UIPetCultivateLevelDescView, Component, Gof::IQelObserver) {
  PARTS(groupTitle, groupDesc, uiRoot, txtExpBar, txtLv, sprBg, sprSkill, txtSkill, txtAtkVal,
        txtSkillDesc);
}

// The view leaves the former pet before it takes the new one, otherwise a pet no longer shown
// would go on triggering redraws. Passing the same pet again ends with one registration, not two.
// Passing null only detaches: RefreshUI then returns early and the last texts stay.
void UIPetCultivateLevelDescView::SetData(const std::shared_ptr<PetItem>& pet) {
  if (mData) mData->Observer()->RemoveObserver(this);
  mData = pet;
  if (mData) mData->Observer()->AddObserver(this);
  RefreshUI();
}

void UIPetCultivateLevelDescView::OnDataChanged() { RefreshUI(); }

void UIPetCultivateLevelDescView::RefreshUI() {
  if (!mData) return;
  SetTitleProperties();
  SetDescProperties();
}

void UIPetCultivateLevelDescView::SetTitleProperties() {
  const auto level = mData->LevelUpCf();
  const int needed = level ? level->upgrade_exp : 0;
  // With 50 of 200 experience the bar stands at 0.25. A missing level row or a need of 0 gives a
  // full bar, which also avoids dividing by zero.
  txtExpBar->value(needed > 0 ? float(mData->pet_exp) / float(needed) : 1);
  if (const auto pet = mData->Cnf()) {
    // The empty last argument hides the second label, since title rows have nothing to compare.
    groupTitle.SetProperty("rtAt", QuvUIUtility::GetArmyTypeName(pet->profession_type), "");
    groupTitle.SetProperty("rtDt", QuvUIUtility::GetDamageTypeName(pet->attack_type), "");
    groupTitle.SetProperty("rtFavorHero", QuvUIUtility::GetHeroName(pet->favor_hero), "");
  }
  if (const auto skill = mData->SkillCnf()) {
    groupTitle.SetProperty("rtSkill", LangMappingKeys::GetString(skill->name), "");
  }
}

void UIPetCultivateLevelDescView::SetDescProperties() {
  SetBattleDesc();
  SetSkillDesc();
  SetAtkExtraDesc();
  if (txtLv) txtLv->text(fmt::format("Lv.{}", mData->pet_level));
}

// Attack and hero attack pass one string twice and therefore stay white. Hit points and armor set
// the figure from the level row against the one computed by the pet, and turn green where the two
// differ. Without a row for the level, these four keep their former content.
void UIPetCultivateLevelDescView::SetBattleDesc() {
  const auto pet = mData->Cnf();
  const auto row = pet ? pet->GetUpgradeConf(mData->pet_level) : nullptr;
  if (!row) return;
  const std::string attack = std::to_string(row->attackValue);
  const std::string heroAttack = std::to_string(mData->MagHeroAtk());
  groupDesc.SetProperty("rtAtk", attack, attack);
  groupDesc.SetProperty("rtHp", std::to_string(row->hitPoints),
                        std::to_string(mData->HeroBaseHitPoints()));
  groupDesc.SetProperty("rtArmor", fmt::format("{}%", row->hero_ratio),
                        fmt::format("{}%", mData->PetHeroRatio()));
  groupDesc.SetProperty("rtHeroAttack", heroAttack, heroAttack);
}

void UIPetCultivateLevelDescView::SetSkillDesc() {
  const auto skill = mData->SkillCnf();
  if (!skill) return;
  // The cast yields null when the item's configuration is of another kind. Icon and skill texts
  // are then left alone, while the number rows below are still filled.
  if (const auto row = std::dynamic_pointer_cast<PetItemConf>(mData->ItCf())) {
    if (sprSkill) {
      sprSkill->picture(row->sprite);
      if (sprBg) QELUtility::SetSpritePerfectScale(sprSkill, sprBg->size());
    }
    txtSkill->text(LangMappingKeys::GetString(skill->name));
    txtAtkVal->text(skill->ui_atk_val);
    txtSkillDesc->text(LangMappingKeys::GetString(skill->desc));
  }
  const std::string none = LangMappingKeys::EWAR_NONE();
  // A negative figure stands for "none". Both columns then get the same word, which keeps the
  // second one white; 0 is still printed as a number.
  const int damage = mData->CustomSkillDamage();
  groupDesc.SetProperty("rtSkill", damage < 0 ? none : std::to_string(damage),
                        damage < 0 ? none : std::to_string(mData->CustomUpSkillDamage()));
  const float duration = mData->CustomSkillDuration();
  groupDesc.SetProperty("rtDuration", duration < 0 ? none : text::shown(duration),
                        duration < 0 ? none : text::shown(mData->CustomUpSkillDuration()));
  // SetTimeProperty adds the unit itself, so bare numbers are passed here.
  groupDesc.SetTimeProperty("rtCd", text::shown(skill->interval),
                            text::shown(mData->SkillMagInterval()));
}

// Each figure prefers its "other" value and falls back to "self" when that is not positive:
// hp_other_val 0 with hp_self_val 30 shows 30. If neither is positive, the word for none stays.
void UIPetCultivateLevelDescView::SetAtkExtraDesc() {
  const auto extra = mData->AtkExtraUpConf();
  // The order of the two declarations matters, because coolDown copies the finished hitPoints.
  std::string hitPoints = LangMappingKeys::ITEM_None(), coolDown = hitPoints;
  if (extra) {
    const int hp = extra->hp_other_val > 0 ? extra->hp_other_val : extra->hp_self_val;
    const float cd = extra->cd_other_val > 0 ? extra->cd_other_val : extra->cd_self_val;
    if (hp > 0) hitPoints = std::to_string(hp);
    // The unit is added here and not through SetTimeProperty, which would append it to the word
    // for none as well.
    if (cd > 0) coolDown = text::shown(cd) + LangMappingKeys::HM_SECOND();
  }
  groupDesc.SetProperty("rtAtkHp", hitPoints, hitPoints);
  groupDesc.SetProperty("rtAtkCd", coolDown, coolDown);
}

// These names are spelled like the strings passed to groupDesc, but nothing ties the two together,
// so a rename has to be made in both places and in the gname of the row.
DESCRIBE_ENUM(UIPetCultivateLevelDescView::DescPrtSk) {
  MEMBERS(rtAtk, rtHp, rtArmor, rtHeroAttack, rtDuration, rtSkill, rtCd, rtAtkHp, rtAtkCd);
}

DESCRIBE_ENUM(UIPetCultivateLevelDescView::TitlePrtSk) {
  MEMBERS(rtAt, rtDt, rtSkill, rtFavorHero);
}

}  // namespace QelPet

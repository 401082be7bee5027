/*
 * Shows the details of a clicked pet or pet soul in one reusable dialog. Open makes or finds the
 * box and hands the item to Show, which works out from the item's type and its configuration row
 * which of the two it is and refuses the rest. One of two icons is then lit, the property rows are
 * filled for a pet or blanked for a soul, and the box is made visible last. Closing only hides it,
 * so the next Open meets the same instance.
 */
#include "pet_modes/cards/UIPetDialogBox.h"

#include "config/pets/PetConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "heroes/bag/UIItemDialogBox.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/cards/UIPetSoulRef.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetItemConf.h"
#include "pets/skills/PetSkillConf.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

using Conf::LangMappingKeys;

DESCRIBE(UIPetDialogBox, Component) {
  PARTS(pfbItemRef, pfbSoulRef, txtName, txtDesc, uiPrtAt, uiPrtDt, uiPrtSkill, uiPrtHero);
  HANDLERS(OnCloseClick);
}

// The item goes in before refresh, because both icon classes draw from itRef.
static void showIcon(UIItemRef& icon, const std::shared_ptr<Inv::Item>& item) {
  icon.itRef = item;
  icon.node().active(true);
  icon.refresh();
}

// Empty words also hide the label, which is how a property that does not apply disappears; a label
// that is not bound is skipped.
static void write(const Ref<Label>& label, const std::string& words) {
  if (!label) return;
  label->text(words);
  label->node().active(!words.empty());
}

Ref<UIPetDialogBox> UIPetDialogBox::Instance() { return *live<UIPetDialogBox>; }

bool UIPetDialogBox::Open(const std::shared_ptr<Inv::Item>& item) {
  if (!item || !UIItemDialogBox::sInstance()) return false;
  // Has to be read before openScreen, after which an instance exists in either case.
  const bool isNew = !*live<UIPetDialogBox>;
  const auto box = openScreen<UIPetDialogBox>("pets/atlasuis", UIResName,
                                              UIItemDialogBox::sInstance()->node().parent());
  if (!box) return false;
  // A box just made is hidden first, so that nothing unfilled stays on screen if Show refuses the
  // item.
  if (isNew) box->OnCloseClick();
  return box->Show(item);
}

bool UIPetDialogBox::Show(const std::shared_ptr<Inv::Item>& item) {
  mTgtItem = item;
  const auto row = item->ItCf();
  const auto pet = std::dynamic_pointer_cast<PetItem>(item);
  // A pet needs both the item class and the row type to match; otherwise the row alone decides
  // whether it is a soul.
  const bool isPet = pet && std::dynamic_pointer_cast<PetItemConf>(row);
  if (!isPet && !std::dynamic_pointer_cast<PetSoulConf>(row)) return false;
  // The box is reused, so the icon of the other kind may still be lit from the last item.
  pfbItemRef->node().active(false);
  pfbSoulRef->node().active(false);
  isPet ? showIcon(*pfbItemRef, item) : showIcon(*pfbSoulRef, item);
  ShowProperties(isPet ? pet.get() : nullptr);
  txtName->text(QELUtility::GetItemName(item.get()));
  txtDesc->text(LangMappingKeys::GetStringEx(row->desc) + "\n" + item->PropertyDesc(":", "\n"));
  node().active(true);
  return true;
}

// Null stands for a soul: kind and skill are then null too, each name becomes empty and write
// hides it.
void UIPetDialogBox::ShowProperties(const PetItem* pet) {
  const auto kind = pet ? pet->Cnf() : nullptr;
  const auto skill = pet ? pet->SkillCnf() : nullptr;
  write(uiPrtAt.txtName, kind ? QuvUIUtility::GetArmyTypeName(kind->profession_type) : "");
  write(uiPrtDt.txtName, kind ? QuvUIUtility::GetDamageTypeName(kind->attack_type) : "");
  write(uiPrtSkill.txtName, skill ? LangMappingKeys::GetString(skill->name) : "");
  write(uiPrtHero.txtName, kind ? QuvUIUtility::GetHeroName(kind->favor_hero) : "");
  for (const auto* row : {&uiPrtAt, &uiPrtDt, &uiPrtSkill, &uiPrtHero}) write(row->txtDesc, "");
}

void UIPetDialogBox::OnCloseClick() {
  pfbItemRef->node().active(false);
  pfbSoulRef->node().active(false);
  node().active(false);
}

}  // namespace QelPet

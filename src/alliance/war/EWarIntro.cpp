/*
 * Shows the rules of the war in tabs and picks the tab of the running phase by itself. The start
 * hides every text and sets a flag; the first frame uses it up and checks a tab. From then on a
 * checked tab reports back, which moves the arrow, shows its text and fits the background. The
 * tabs call into this object, so the end of the window unbinds them.
 */
#include "alliance/war/EWarIntro.h"

#include "alliance/war/EWarDataManager.h"
#include "alliance/war/UnionWarData.h"
#include "engine/object/Node.h"
#include "engine/widgets/CheckBox.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/ScrollPanel.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarIntro, Component) {
  PARTS(checkboxes, sprArrow, clrBg, dgPanel);
  HANDLERS(OnCheckboxStateChanged, OnClosedClick);
}

void EWarIntro::Open(Node* root, float uiZ) {
  QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbIntro.get(), root,
                               {0, 0, uiZ});
}

void EWarIntro::onStart() {
  // Bound by name, so this string, the method and the entry in HANDLERS have to change together.
  for (const CheckboxCom& tab : checkboxes) tab.ckbox->change = {this, "OnCheckboxStateChanged"};
  // Null matches no tab, so all texts are hidden until one is chosen.
  SetActiveContexts(nullptr);
  mNeedResetTab = true;
}

void EWarIntro::onFrame() {
  // The exchange clears the flag before anything else is checked, so the choice is tried once,
  // even if no phase is known yet.
  if (!std::exchange(mNeedResetTab, false) || checkboxes.empty()) return;
  const auto phase = EWarDataManager::Instance()->ActiveCalendar();
  int place = 0;
  if (!phase || !enumOf<EWarData::EWarStateSk>().parse(phase->state, place)) return;
  // The place of the state in its enum wraps round the tabs: with 4 tabs, place 5 opens tab 1. The
  // absolute value keeps a negative place from indexing outside the list.
  const CheckboxCom& tab = checkboxes[std::size_t(std::abs(place)) % checkboxes.size()];
  // A tab that is already checked gets its text directly; otherwise checking it leads to
  // OnCheckboxStateChanged.
  if (tab.ckbox->checked()) return SetActiveContexts(&tab);
  tab.ckbox->checked(true);
}

void EWarIntro::onDestroy() {
  for (const CheckboxCom& tab : checkboxes) {
    if (tab.ckbox) tab.ckbox->change = {};
  }
}

EWarIntro::CheckboxCom* EWarIntro::GetSelectedCheckboxCom(const CheckBox* ck) {
  const auto found =
      std::ranges::find_if(checkboxes, [&](const CheckboxCom& tab) { return tab.ckbox == ck; });
  return found == checkboxes.end() ? nullptr : &*found;
}

void EWarIntro::OnCheckboxStateChanged(bool state) {
  const CheckboxCom* const tab = GetSelectedCheckboxCom(CheckBox::current());
  // The tab that loses its check reports too; acting on that would bring back the text being left.
  if (!tab || !state) return;
  Vec3 place = sprArrow->node().localPosition();
  place.x = tab->ckbox->node().localPosition().x;
  sprArrow->node().localPosition(place);
  SetActiveContexts(tab);
}

void EWarIntro::SetActiveContexts(const CheckboxCom* tab) {
  for (const CheckboxCom& one : checkboxes) one.goContexts->active(&one == tab);
  Vec3 scale = clrBg->localScale();
  // Flattened before measuring, so that the old height does not count in the new one. Content 400
  // high then gives a y scale of 400.
  clrBg->localScale({scale.x, 0, scale.z});  // as high as the text alone
  dgPanel->measure();
  dgPanel->reset();
  scale.y = dgPanel->content().size().y;
  clrBg->localScale(scale);
}

void EWarIntro::OnClosedClick() { node().destroy(); }

DESCRIBE(EWarIntro::CheckboxCom) { FIELDS(ckbox, goContexts); }

}  // namespace EWar

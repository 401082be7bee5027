/*
 * Fills a box with what one offer pays and hands the player's choice to a callback. New copies the
 * prefab once for its owner, Open may then be called for offer after offer, and either button
 * answers the callback with true or false and hides the box.
 */
#include "channels/adverts/TessaroPromptBox.h"

#include "channels/adverts/AndroidAdManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "ui/dialogs/GemPromptBox.h"
#include "ui/grids/UICenterGrid.h"

namespace Tessaro {

DESCRIBE(TessaroPromptBox, Component) {
  PARTS(mGrid, txtMsg, uiAwards);
  HANDLERS(OnConfirmClick, OnCancelClick);
}

TessaroPromptBox* TessaroPromptBox::New(const Ref<TessaroPromptBox>& original) {
  Node* const prompts = QuvGameManager::instance()->gemPrompUI->node().parent();
  TessaroPromptBox* const made = Node::instantiate(original.get(), prompts);
  // The copy is set to the origin and full size of its new parent.
  made->node().localPosition({});
  made->node().localScale(Vec3::one());
  return made;
}

void TessaroPromptBox::Open(const std::shared_ptr<MobAd::MobAdData>& offer,
                            const Delegate<void(bool ok)>& callback) {
  mDlg = callback;
  node().active(true);
  txtMsg->text(text::format(Conf::LangMappingKeys::Tessaro_Desc(), {offer->award_vip_lv}));
  for (const ResRef& place : uiAwards) {
    // With 5 "gem" and 0 "gold" on offer, the gem label reads 5, while gold and types that are
    // absent are hidden.
    const auto paid = std::ranges::find_if(
        offer->award, [&](const auto& award) { return award->type == place.resName; });
    const bool shown = paid != offer->award.end() && (*paid)->num > 0;
    if (shown) place.txtNum->text(std::to_string((*paid)->num));
    place.txtNum->node().parent()->active(shown);
  }
  // Comes last, when it is settled which awards are visible.
  mGrid->Reposition();
}

void TessaroPromptBox::Close() { node().active(false); }

// A second click must not claim the same offer again.
void TessaroPromptBox::OnConfirmClick() {
  std::exchange(mDlg, nullptr)(true);
  Close();
}

void TessaroPromptBox::OnCancelClick() {
  std::exchange(mDlg, nullptr)(false);
  Close();
}

DESCRIBE(TessaroPromptBox::ResRef) { FIELDS(resName, txtNum); }

}  // namespace Tessaro

/*
 * Describes a prompt with a message and a grid of awards, and defines how it opens, closes and
 * answers.
 */
#include "channels/TessaroPromptBox.h"

namespace Tessaro {

DESCRIBE(TessaroPromptBox, Component) {
  PARTS(mGrid, txtMsg, uiAwards);
  HANDLERS(OnConfirmClick, OnCancelClick);
}

// The one callback serves both buttons; its bool tells confirm from cancel.
void TessaroPromptBox::Open(const std::shared_ptr<MobAd::MobAdData>& /*offer*/,
                            const Delegate<void(bool ok)>& /*callback*/) {
  NOT_BUILT();
}

void TessaroPromptBox::Close() { NOT_BUILT(); }

void TessaroPromptBox::OnConfirmClick() { NOT_BUILT(); }

void TessaroPromptBox::OnCancelClick() { NOT_BUILT(); }

DESCRIBE(TessaroPromptBox::ResRef) { FIELDS(resName, txtNum); }

}  // namespace Tessaro

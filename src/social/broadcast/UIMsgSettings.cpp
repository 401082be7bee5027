/*
 * Drives two popups: one chooses the horn to speak with, the other shows all four counts and lets
 * the player pick the colour of his name. Both read the PlayerMsgData of the broadcast bar and
 * leave it unchanged. A choice goes out through a delegate; the bar stores it and calls refreshUI
 * to bring the texts up to date. Asking to open either popup while it is visible closes it.
 */
#include "social/broadcast/UIMsgSettings.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "l10n/LangMappingKeys.h"
#include "social/broadcast/GlobalMessageAsset.h"
#include "social/broadcast/UIGlobalMsgProxy.h"
#include "social/broadcast/UIMsgSelector.h"
#include "ui/texts_and_pictures/UILabelEx.h"
#include "ui/windows/QuvUIUtility.h"

static std::string hornsLeft(int count) {
  return text::format(Conf::LangMappingKeys::IET_LEFT_MESSAGE(), {count});
}

DESCRIBE(UIMsgSettings, AUiPop) {
  PARTS(commonSelector, empireSelector, colorfulSelector, dynamicSelector, txtType, txtLeftTimes);
  HANDLERS(OnUpdateLanguage);
}

Ref<UIMsgSettings> UIMsgSettings::Instance() { return *live<UIMsgSettings>; }

void UIMsgSettings::onWake() { *live<UIMsgSettings> = this; }

std::vector<Ref<UIMsgSelector>> UIMsgSettings::Selectors() const {
  return {commonSelector, empireSelector, colorfulSelector, dynamicSelector};
}

void UIMsgSettings::initPlayerData(const std::shared_ptr<PlayerMsgData>& data) {
  mPlayerData = data;
}

void UIMsgSettings::initMsgEvents(const Delegate<void(UIMsgSelector*)>& handler) {
  // All four share one handler, which tells them apart by the selector it is given.
  for (const Ref<UIMsgSelector>& selector : Selectors()) selector->evtOnMsgTypeChanged = handler;
}

void UIMsgSettings::openWithType(UIMsgSelector_GlobalMsgType kind) {
  if (IsVisible()) return close();
  for (const Ref<UIMsgSelector>& selector : Selectors()) {
    // Runs over all four, so the mark of an earlier choice is cleared as the new one is set.
    selector->setMark(selector->msgType == kind);
  }
  open();
}

void UIMsgSettings::refreshUI() {
  // Without data, or with an unknown kind, the texts stay as they are. That allows a call before
  // initPlayerData, for instance on a change of language.
  const int* const horns = mPlayerData ? mPlayerData->Horns(mPlayerData->mSelType) : nullptr;
  if (!horns) return;
  for (const Ref<UIMsgSelector>& selector : Selectors()) {
    if (selector->msgType == mPlayerData->mSelType) txtType->localizationId(selector->TextKey());
  }
  txtLeftTimes->text(hornsLeft(*horns));
}

// The count is a sentence already formatted in the former language, so it has to be written anew.
void UIMsgSettings::OnUpdateLanguage() { refreshUI(); }

DESCRIBE(UIPlayerMsgSettings, AUiPop) {
  PARTS(rootColorSetting, txtPlayerName, btnChangedColor, txtCommonBugles, txtEmpireBugles,
        txtColorfulBugles, txtDynamicBugles, colorBoxes);
  HANDLERS(onOpenColorClick, onColorBoxClick, onColorBack, onClosePlayerDialog);
}

Ref<UIPlayerMsgSettings> UIPlayerMsgSettings::Instance() { return *live<UIPlayerMsgSettings>; }

void UIPlayerMsgSettings::onWake() { *live<UIPlayerMsgSettings> = this; }

void UIPlayerMsgSettings::onStart() {
  const auto& colors = GlobalMessageHelper::Instance()->GlobalMessageDefs()->predefinedNameColors;
  // Stops at the shorter list: with 8 boxes and 6 colours the last two boxes keep the colour they
  // had.
  for (std::size_t i = 0; i < std::min(colorBoxes.size(), colors.size()); ++i) {
    colorBoxes[i]->color = colors[i];
  }
}

void UIPlayerMsgSettings::openWithPlayerData(const std::shared_ptr<PlayerMsgData>& data) {
  if (IsVisible()) return close();
  open();
  refreshUI(*data);
}

void UIPlayerMsgSettings::refreshUI(const PlayerMsgData& data) {
  const bool canChoose = data.mPlayerVip > 0;
  // Greying alone changes the look; switching off the collider is what keeps a player without a
  // VIP level from opening the colours. If there is no collider, only the look changes.
  if (auto* const touch = btnChangedColor->get<BoxCollider>()) touch->enabled(canChoose);
  QuvUIUtility::SetGray(btnChangedColor.get(), canChoose ? 0 : 1, true);
  txtPlayerName->color =
      GlobalMessageHelper::Instance()->GlobalMessageDefs()->NameColor(data.mPlayerColor);
  txtCommonBugles->text(hornsLeft(data.mCommonBugles));
  txtEmpireBugles->text(hornsLeft(data.mEmpireBugles));
  txtColorfulBugles->text(hornsLeft(data.mColorfulBugles));
  txtDynamicBugles->text(hornsLeft(data.mDynamicBugles));
}

void UIPlayerMsgSettings::onOpenColorClick() { rootColorSetting->active(true); }

void UIPlayerMsgSettings::onColorBoxClick(Node* box) {
  const auto chosen =
      std::ranges::find_if(colorBoxes, [&](const auto& one) { return &one->node() == box; });
  // The place in colorBoxes is the colour's index, in the same order in which onStart painted
  // them: the third box gives 2.
  evtColorChanged(static_cast<int>(chosen - colorBoxes.begin()));
  onColorBack();
}

void UIPlayerMsgSettings::onColorBack() { rootColorSetting->active(false); }

void UIPlayerMsgSettings::close() {
  // Puts the colour boxes away too, so they do not stand open when the dialog is next shown.
  onColorBack();
  AUiPop::close();
}

void UIPlayerMsgSettings::onClosePlayerDialog() { close(); }

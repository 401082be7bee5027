/*
 * A click has the channel ask for a text, and the answer is put into the input on this node and
 * submitted at once.
 */
#include "channels/aggregation/YijieRuyouText.h"

#include "channels/aggregation/YiJieChannelId.h"
#include "channels/aggregation/YijieAdapter.h"
#include "channels/platform/CurrentPlatform.h"
#include "engine/widgets/TextInput.h"

namespace QuvSP {

DESCRIBE(YijieRuyouText, Component) { HANDLERS(OnClick, OnRuyouInputReceived); }

// The keyboard of the device stays closed.
void YijieRuyouText::onStart() {
  txtInput = get<TextInput>();
  if (txtInput) txtInput->enabled(false);
}

void YijieRuyouText::OnClick() {
  YijieAdapter* const channel = currentPlatform<YijieAdapter>();
  // On another adapter or another channel the click does nothing, though the input has been
  // disabled there as well.
  if (channel && channel->IsSupportChannelId(YiJieChannelId::Ruyou)) {
    channel->RuyouInput({this, &YijieRuyouText::OnRuyouInputReceived});
  }
}

void YijieRuyouText::OnRuyouInputReceived(const std::string& text) {
  if (!txtInput) return;
  txtInput->text(text);
  txtInput->submit.call(text);
}

}  // namespace QuvSP

// Lets the system ask for the text of the input on its node, on the one channel that wants it so.
#pragma once

#include "engine/object/Component.h"

class TextInput;

namespace QuvSP {

class YijieRuyouText : public Component {
 public:
  void OnClick();
  void OnRuyouInputReceived(const std::string& text);
  void onStart() override;

 private:
  Ref<TextInput> txtInput;
  DESCRIBED(YijieRuyouText)
};

}  // namespace QuvSP

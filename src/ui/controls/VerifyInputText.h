// Keep banned words out of what players type, and letters out of names.
#pragma once

#include "engine/object/Component.h"

class TextInput;

class VerifyInputText : public Component {
 public:
  void OnInputChanged(const std::string& text);
  void OnSubmit(const std::string& text);
  void onStart() override;

 private:
  Ref<TextInput> txtInput;
  DESCRIBED(VerifyInputText)
};

class NameInputText : public Component {
 public:
  void OnInputChanged(const std::string& text);
  void OnSubmit(const std::string& text);
  void onStart() override;

 private:
  Ref<TextInput> txtInput;
  DESCRIBED(NameInputText)
};

// Keep banned words out of what players type: in an input, on a label, and letters out of names.
#pragma once

#include "engine/object/Component.h"

class Label;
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

// Nothing makes one here.
class VerifyInputText2 : public Component {
 public:
  void onStart() override;
  void onFrame() override;

 private:
  Ref<Label> txtInput;
  float timeCount = 0;
  DESCRIBED(VerifyInputText2)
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

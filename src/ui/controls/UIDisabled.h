// Greys one widget, or several. Neither keeps touches away: the screen asks IsEnable.
#pragma once

#include "engine/object/Component.h"

class Widget;

class UIDisabled : public Component {
 public:
  Ref<Widget> m_Target;

  void Enable();
  void Disable();
  bool IsEnable() const { return mIsEnable; }

 private:
  bool mIsEnable = true;
  DESCRIBED(UIDisabled)
};

class UIDisabled2 : public Component {
 public:
  std::vector<Ref<Widget>> m_Targets;  // none stands for all below

  virtual void Enable();
  virtual void Disable();
  bool IsEnable() const { return mIsEnable; }

 protected:
  void Grey(float share);

  bool mIsEnable = true;
  DESCRIBED(UIDisabled2)
};

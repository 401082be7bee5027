// The pop-up where the player says up to which quality blessings compose themselves.
#pragma once

#include "ui/events/NewEventDispatcher.h"

class Image;
class Label;

// The numbers are compared as plain ints with the quality limit of the window and also give the
// order of the lines.
enum class HoroscopeComposeSetting_SettingType : int {
  Eat = 0,
  White = 1,
  Green = 2,
  Blue = 3,
  Purple = 4,
  Yellow = 5
};

class HoroscopeComposeSelect : public NewEventDispatcher {
 public:
  Ref<Node> Btn_Clicked;  // the check mark
  Ref<::Label> Label;

  void init(HoroscopeComposeSetting_SettingType type);
  void SetClick(bool clicked);
  void OnClick();
  // Gives 0 for an unticked line, which is also the number of Eat. Use Quality() to learn what a
  // line stands for, ticked or not.
  int Quilty() const { return isClicked ? quilty : 0; }
  int Quality() const { return quilty; }

 private:
  bool isClicked = false;
  int quilty = 0;
  DESCRIBED(HoroscopeComposeSelect)
};

class HoroscopeComposeSetting : public NewEventDispatcher {
 public:
  using SettingType = HoroscopeComposeSetting_SettingType;

  Ref<Label> Title;
  Ref<Image> TitleBG;
  Ref<Node> SelectPrefab;  // template of a line
  Ref<Node> SelectPanel;

  void init(int maxQuality);
  void SetQuality(int quality);
  int MaxQuality() const { return maxQuality; }
  void OnCloseClick();
  void Clear();

 private:
  void addLine(SettingType type, int maxQuality);
  void onSettingClick(const std::shared_ptr<NewBaseEvent>& evt);

  std::vector<Ref<HoroscopeComposeSelect>> listSelects;
  // Set by SetQuality alone. The parameter of the same name in init does not reach it, so it stays
  // 0 until then.
  int maxQuality = 0;
  DESCRIBED(HoroscopeComposeSetting)
};

// A speaker who slides in from the side; then a box with the text pops up beside the figure. A new
// text closes the box and opens it again, without a speaker who comes and goes.
#pragma once

#include "engine/anim/Curve.h"
#include "engine/object/Component.h"

class Label;

class TutDialog : public Component {
 public:
  enum class Mode : int { Left = 0, Right = 1 };  // where the speaker comes from
  // Of the speaker and of the box: out, on the way in, on the way out, in.
  enum class Status : int { Begin = 0, Forward = 1, Backward = 2, End = 3 };

  Mode m_Mode = Mode::Left;
  Ref<Node> m_People;
  Ref<Node> m_PeopleBackground;  // shown and hidden with the speaker
  Ref<Node> m_Dialog;
  Ref<Node> m_DialogBackground;  // grows with the text
  Ref<Label> m_DialogLabel;
  Curve m_PeopleAnimationCurve = Curve::line();
  float m_PeopleAnimationDuration = 0;  // seconds
  Curve m_DialogAnimationCurve = Curve::line();
  float m_DialogAnimationDuration = 0;

  void ShowText(const std::string& text);
  void HideAll();
  bool IsEnd() const { return mDialogStatus == Status::End; }      // the text can be read
  bool IsBegin() const { return mPeopleStatus == Status::Begin; }  // the speaker has left

  void onStart() override;
  void onFrame() override;

 private:
  void ShowBox();

  Status mPeopleStatus = Status::Begin, mDialogStatus = Status::Begin;
  float mPeopleAnimationTime = 0, mDialogAnimationTime = 0;
  std::optional<std::string> mReadyString;  // waits to be shown
  // Measured from the template's layout.
  float mPeopleBeginPositionX = 0, mPeopleDeltaPositionX = 0;
  float mDialogTextSize = 0, mDialogTextLowerInterval = 0, mDialogTextUpperInterval = 0;
  float mDialogBackgroundWidth = 0;
  DESCRIBED(TutDialog)
};

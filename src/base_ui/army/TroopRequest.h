// Asking the members of the alliance for troops: how a view of it looks and what a press does. The
// alliance castle has such a button, and the summary of the army such a card.
#pragma once

class EmpireCastle;
class Image;
class UILabelEx;

struct TroopRequest {
  enum class State : int { Request = 0, Full = 1, InInterval = 2 };

  Ref<Image> bg;
  Ref<UILabelEx> lblInfo, lblNext, lblTime;
  Ref<EmpireCastle> castle;
  State state = State::Request;

  void Init(EmpireCastle* of, const Action& whenFull);
  void Show(State shown);
  void CountDown();  // each frame
  void Ask();
};

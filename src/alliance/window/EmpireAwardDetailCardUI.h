// What the alliance of one rank wins, for each job of its members.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;

class EmpireAwardDetailCardUI : public Component {
 public:
  static constexpr Color kOddColor{1, 0.675f, 0.408f, 1}, kEvenColor{1, 0.816f, 0.667f, 1};

  Ref<Label> m_Index;
  Ref<Label> m_CaeserAward, m_PraetorAward, m_GoddessAward, m_ElderAward, m_KnightAward;
  Ref<Image> m_Background;

  // Five numbers of the table from `start` on, in the order of the labels.
  void Init(const Array<int>& awards, int start, int rank);
  DESCRIBED(EmpireAwardDetailCardUI)
};

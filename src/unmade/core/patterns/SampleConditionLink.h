// Conditions that follow each other, such as the choices of a screen where each one opens the next.
// Every link tells its observer when it is entered, asked, left and cleared.
#pragma once

namespace Gof {

class SampleConditionLink;

enum class EConditionSK : int { None = 0, Enter = 1, Stay = 2, Exit = 3, Clear = 4 };

struct ILinkCondition {
  virtual ~ILinkCondition() = default;
  // Asked with Stay, true moves on to the next link; other results are ignored.
  virtual bool OnConditionChanged(EConditionSK cdSk, SampleConditionLink* cdt) = 0;
  DESCRIBED(ILinkCondition)
};

class SampleConditionLink {
 public:
  virtual ~SampleConditionLink() = default;

  ILinkCondition* mObserver = nullptr;  // without one the link does nothing

  static void InitConditionViewLinks(
      const std::vector<std::shared_ptr<SampleConditionLink>>& srcLst, ILinkCondition* iObv);
  void SetObserver(ILinkCondition* iObv) { mObserver = iObv; }

  const Value& Data() const { return mData; }
  // Clears the chain from here on and enters this link; gives the link that is active then.
  SampleConditionLink* SetCondition(const Value& dt);
  void ClearCondition();  // this link and all after it

 protected:
  SampleConditionLink() = default;

  Value mData;
  std::shared_ptr<SampleConditionLink> nextConditionLink;
  DESCRIBED(SampleConditionLink)
};

}  // namespace Gof
